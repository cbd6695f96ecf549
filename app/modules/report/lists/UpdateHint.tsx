import { StyleSheet, Text } from 'react-native';
import { CORAL, fonts, PURE_WHITE, radii } from '@/components/tokens';

interface Props {
  hasNewUpdate?: unknown;
  undetected?: unknown;
}

/** Says behind an item's name what has happened since it was last opened. */
export const UpdateHint = ({ hasNewUpdate, undetected }: Props) => {
  const label = undetected === -1 ? '补测完成' : hasNewUpdate ? '有更新' : undefined;
  return label ? <Text style={styles.badge}>{label}</Text> : null;
};

const styles = StyleSheet.create({
  badge: {
    ...fonts.semibold,
    flexShrink: 0,
    paddingHorizontal: 6,
    overflow: 'hidden',
    borderRadius: radii.tag,
    fontSize: 11,
    lineHeight: 18,
    color: PURE_WHITE,
    backgroundColor: CORAL,
  },
});
