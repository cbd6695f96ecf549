import { Pressable, StyleSheet } from 'react-native';
import { Tips } from '@/components/Tips';
import { appConstants } from '@/core/constants';

/** Points at the menu. */
export const PersonHomeEntryTips = ({ onPress }: { onPress: () => void }) => (
  <Pressable accessibilityRole="button" onPress={onPress} style={styles.place}>
    <Tips text="点击查看 TA 的个人主页" position={styles.tips} trianglePosition={styles.triangle} />
  </Pressable>
);

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    top: appConstants.secondaryHeaderHeight - 8,
    right: 0,
    zIndex: 100,
  },
  tips: { position: 'relative', top: 0, right: 0 },
  triangle: { right: 18 },
});
