import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { createIconTable } from '../icons/iconTable';
import * as offline from './drawings/offline';

export type DrawingName = keyof typeof import('./drawings');

const { useIcon: useDrawing } = createIconTable<ComponentType>(offline, () => import('./drawings'));

/** Keeps its place while the drawing is on its way. */
export const Drawing = ({ name }: { name: DrawingName }) => {
  const Picture = useDrawing(name);
  return <View style={styles.place}>{Picture && <Picture />}</View>;
};

const styles = StyleSheet.create({ place: { width: 240, height: 180 } });
