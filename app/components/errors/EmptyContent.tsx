import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { FullButton } from '../FullButton';
import { spacing, textStyles } from '../tokens';
import { Drawing, type DrawingName } from './Drawing';

export interface EmptyContentProps {
  drawing: DrawingName;
  message: ReactNode;
  detail?: string;
  buttonText?: string;
  /** Without it there is no button. */
  onPress?: () => void;
}

/** In place of a page's or a list's content: a drawing, a few words and at most one button. */
export const EmptyContent = ({
  drawing,
  message,
  detail,
  buttonText,
  onPress,
}: EmptyContentProps) => (
  <View style={styles.content}>
    <Drawing name={drawing} />
    <Text style={styles.message}>{message}</Text>
    {detail && <Text style={styles.detail}>{detail}</Text>}
    {onPress && (
      <FullButton handlePress={onPress} style={styles.button}>
        {buttonText}
      </FullButton>
    )}
  </View>
);

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingTop: 80, paddingHorizontal: 32 },
  message: { ...textStyles.body, marginTop: spacing.md, textAlign: 'center' },
  detail: { ...textStyles.secondary, maxWidth: 272, marginTop: spacing.sm, textAlign: 'center' },
  button: { minWidth: 168, marginTop: spacing.xl, paddingHorizontal: spacing.xl },
});
