import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { spacing } from '../tokens';
import { useFieldInSight } from './useFieldInSight';

interface Props {
  style?: StyleProp<ViewStyle>;
  /** The buttons, which stay at the lower edge. */
  foot?: ReactNode;
  footStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The fields and buttons of a form, for `FormPage` and for sheets. */
export const FormBody = ({ style, foot, footStyle, children }: Props) => {
  const scroller = useFieldInSight();
  return (
    <>
      <ScrollView
        {...scroller}
        keyboardShouldPersistTaps="handled"
        style={styles.scroll}
        contentContainerStyle={[styles.content, style]}
      >
        {children}
      </ScrollView>
      {foot && <View style={[styles.foot, footStyle]}>{foot}</View>}
    </>
  );
};

const styles = StyleSheet.create({
  scroll: { flex: 1 },
  content: { flexGrow: 1, paddingHorizontal: spacing.xl, paddingVertical: spacing.xl },
  foot: {
    gap: spacing.md,
    paddingHorizontal: spacing.xl,
    paddingTop: spacing.md,
    paddingBottom: spacing.lg,
  },
});
