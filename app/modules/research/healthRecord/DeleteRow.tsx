import { Pressable, StyleSheet, Text } from 'react-native';
import { FONT_RED, textStyles } from '@/components/tokens';
import { alertService } from '@/core/overlays/alertService';

interface Props {
  text: string;
  question: string;
  onConfirm: () => void;
}

/** Deletes the entry that the page shows, after a question. */
export const DeleteRow = ({ text, question, onConfirm }: Props) => (
  <Pressable
    accessibilityRole="button"
    onPress={() =>
      alertService.alert('删除确认', question, [
        { text: '取消', isCancel: true },
        { text: '确认', onPress: onConfirm },
      ])
    }
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <Text style={styles.text}>{text}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  row: { justifyContent: 'center', minHeight: 56 },
  pressed: { opacity: 0.4 },
  text: { ...textStyles.body, color: FONT_RED },
});
