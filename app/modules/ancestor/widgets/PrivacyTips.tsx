import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ACTION_BLUE, fonts, PAGE_GROUND, radii, spacing, textStyles } from '@/components/tokens';

interface Props {
  showTips: boolean;
  tipsContent: string;
  handleClose: () => void;
}

/** What others see of a person, until the user has taken note of it. */
export const PrivacyTips = ({ showTips, tipsContent, handleClose }: Props) => {
  if (!showTips || !tipsContent) return null;
  return (
    <View style={styles.block}>
      <Text style={textStyles.secondary}>{tipsContent}</Text>
      <Pressable
        accessibilityRole="button"
        hitSlop={{ top: 8, bottom: 8, left: 16, right: 16 }}
        onPress={handleClose}
        style={styles.button}
      >
        <Text style={styles.buttonText}>知道了</Text>
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  block: {
    gap: spacing.sm,
    marginTop: spacing.md,
    padding: spacing.md,
    borderRadius: radii.card,
    backgroundColor: PAGE_GROUND,
  },
  button: { alignSelf: 'flex-end' },
  buttonText: { ...fonts.medium, fontSize: 14, lineHeight: 20, color: ACTION_BLUE },
});
