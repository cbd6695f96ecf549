import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { IconFont } from '@/components/IconFont';
import { ARROW_GREY } from '@/components/tokens';

interface Props {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The right end of a row that can be pressed. */
export const RightWithArrow = ({ style, children }: Props) => (
  <View style={[styles.row, style]}>
    {children}
    <IconFont name="ic_20_arrow" size={20} color={ARROW_GREY} />
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
