import { Pressable, StyleSheet, Text } from 'react-native';
import { IconFont } from '@/components/IconFont';
import { ACTION_BLUE, textStyles } from '@/components/tokens';

/** Leads to an explanation. */
export const ExplainLink = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    hitSlop={10}
    onPress={onPress}
    style={({ pressed }) => [styles.link, pressed && styles.pressed]}
  >
    <IconFont name="ic_16_alert_circle_tiny" size={16} color={ACTION_BLUE} />
    <Text style={styles.text}> {text}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center' },
  pressed: { opacity: 0.5 },
  text: { ...textStyles.secondary, color: ACTION_BLUE },
});
