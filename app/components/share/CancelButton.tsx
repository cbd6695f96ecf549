import { Pressable, StyleSheet, Text } from 'react-native';
import { appConstants } from '@/core/constants';
import { ACTION_BLUE, fonts, PAGE_GROUND, PURE_WHITE } from '../tokens';

/** Closes a sheet, at whose foot it stands. */
export const CancelButton = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    <Text style={styles.text}>取消</Text>
  </Pressable>
);

const { touchBarHeight } = appConstants;

const styles = StyleSheet.create({
  button: {
    minHeight: 50 + touchBarHeight,
    paddingBottom: touchBarHeight,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: PURE_WHITE,
  },
  pressed: { backgroundColor: PAGE_GROUND },
  text: { ...fonts.regular, fontSize: 16, color: ACTION_BLUE },
});
