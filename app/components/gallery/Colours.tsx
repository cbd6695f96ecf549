import { StyleSheet, View } from 'react-native';
import * as tokens from '../tokens';
import { Sample, Samples } from './Samples';

const colours = Object.entries(tokens).filter(
  (entry): entry is [string, string] => typeof entry[1] === 'string',
);

export const Colours = () => (
  <Samples>
    {colours.map(([name, backgroundColor]) => (
      <Sample key={name} name={`${name}\n${backgroundColor}`}>
        <View style={[styles.patch, { backgroundColor }]} />
      </Sample>
    ))}
  </Samples>
);

const styles = StyleSheet.create({
  patch: {
    width: 72,
    height: 40,
    borderRadius: 8,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: tokens.BORDER_LINE,
  },
});
