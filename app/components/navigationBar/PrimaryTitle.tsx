import { StyleSheet, Text } from 'react-native';
import { FONT_BLACK, fonts } from '../tokens';

export const PrimaryTitle = ({ content = '' }: { content?: string }) => (
  <Text accessibilityRole="header" allowFontScaling={false} numberOfLines={1} style={styles.text}>
    {content}
  </Text>
);

const styles = StyleSheet.create({
  text: {
    ...fonts.semibold,
    marginLeft: 4,
    fontSize: 20,
    letterSpacing: 0.5,
    color: FONT_BLACK,
  },
});
