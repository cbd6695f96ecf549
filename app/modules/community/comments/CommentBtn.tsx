import { Pressable, StyleSheet, Text } from 'react-native';
import { Blur } from '@/components/Blur';
import { FONT_LIGHT_BLACK, LINE, PAGE_GROUND, spacing, textStyles } from '@/components/tokens';
import { appConstants } from '@/core/constants';
import { screenMetrics } from '@/core/screenMetrics';

/** How much of the list above it the bar covers. */
export const COMMENT_BAR_HEIGHT = 60 + appConstants.touchBarHeight;

/** Looks like a field at the lower edge and opens the form, where one writes. */
export const CommentBtn = ({ handlePress }: { handlePress: () => void }) => (
  <Blur style={styles.bar}>
    <Pressable
      accessibilityRole="button"
      onPress={handlePress}
      style={({ pressed }) => [styles.field, pressed && styles.pressed]}
    >
      <Text style={styles.text}>说说你的看法...</Text>
    </Pressable>
  </Blur>
);

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: COMMENT_BAR_HEIGHT,
    paddingTop: 10,
    paddingHorizontal: spacing.lg,
    borderTopWidth: screenMetrics.onePt,
    borderTopColor: LINE,
    backgroundColor: 'rgba(255, 255, 255, 0.96)',
  },
  field: {
    justifyContent: 'center',
    height: 40,
    paddingHorizontal: spacing.lg,
    borderRadius: 20,
    backgroundColor: PAGE_GROUND,
  },
  pressed: { opacity: 0.6 },
  text: { ...textStyles.secondary, color: FONT_LIGHT_BLACK },
});
