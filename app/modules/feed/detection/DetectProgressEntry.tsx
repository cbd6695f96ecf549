import { Pressable, StyleSheet, Text } from 'react-native';
import { IconFont } from '@/components/IconFont';
import { LINE, radii, spacing, textStyles } from '@/components/tokens';
import { navigator } from '@/navigation/navigator';
import type { WaitingDetectionStatus } from './types';

/** Leads from the home to the kits that have no report yet. */
export const DetectProgressEntry = ({ statusList }: { statusList: WaitingDetectionStatus[] }) => {
  if (statusList.every(({ currentStatus }) => currentStatus?.extras?.hasReport)) return null;

  const open = () => {
    if (statusList.length > 1) navigator.push('feed/detection', { statusList });
    else navigator.push('sct/detail/sct-status', { barcode: statusList[0].barcode });
  };

  return (
    <Pressable
      accessibilityRole="button"
      onPress={open}
      style={({ pressed }) => [styles.bar, pressed && styles.pressed]}
    >
      <Text style={styles.title}>检测进度</Text>
      <IconFont name="ic_20_arrow_small" size={20} color="rgba(40, 40, 42, 0.4)" />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    marginTop: spacing.sm,
    marginHorizontal: 20,
    paddingLeft: spacing.lg,
    paddingRight: spacing.sm,
    borderWidth: 1,
    borderColor: LINE,
    borderRadius: radii.card,
  },
  pressed: { opacity: 0.6 },
  title: { ...textStyles.body, flex: 1 },
});
