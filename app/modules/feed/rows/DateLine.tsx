import { StyleSheet, Text, View } from 'react-native';
import { FONT_LIGHT_BLACK, fonts, RED } from '@/components/tokens';

export interface DateLineProps {
  /** Absent while the item has not been read. */
  readDate?: number | null;
  articleDate?: string;
  from?: string;
}

/** When and by whom an item was published, after a dot while it is unread. */
export const DateLine = ({ readDate, articleDate, from }: DateLineProps) => (
  <View style={styles.line}>
    {readDate === undefined && (
      <View accessibilityRole="image" accessibilityLabel="未读" style={styles.dot} />
    )}
    <Text numberOfLines={1} style={styles.text}>
      {[articleDate, from].filter(Boolean).join(' · ')}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 16 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: RED },
  text: {
    ...fonts.regular,
    flexShrink: 1,
    fontSize: 11,
    lineHeight: 16,
    color: FONT_LIGHT_BLACK,
  },
});
