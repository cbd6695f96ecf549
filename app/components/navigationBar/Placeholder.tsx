import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

/** An empty end of a bar, so that the title stays in the middle. */
export const Placeholder = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.space, style]} />
);

const styles = StyleSheet.create({ space: { width: 20, height: 20 } });
