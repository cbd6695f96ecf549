import { StyleSheet, View } from 'react-native';
import * as tokens from '../tokens';
import { radii } from '../tokens';
import { Sample, Samples } from './Samples';

const colors = Object.entries(tokens).flatMap(([name, value]) =>
  typeof value === 'string' ? [{ name, value }] : [],
);

export const Colors = () => (
  <Samples>
    {colors.map(({ name, value }) => (
      <Sample key={name} name={`${name}\n${value}`}>
        <View style={[styles.patch, { backgroundColor: value }]} />
      </Sample>
    ))}
  </Samples>
);

const styles = StyleSheet.create({
  patch: {
    width: 72,
    height: 40,
    borderRadius: radii.button,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: tokens.BORDER_LINE,
  },
});
