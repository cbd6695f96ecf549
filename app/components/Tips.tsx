import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { appConstants } from '@/core/constants';
import { IconFont } from './IconFont';
import { FONT_BLACK, fonts, PURE_WHITE } from './tokens';

interface Props {
  text?: string;
  position?: StyleProp<ViewStyle>;
  trianglePosition?: StyleProp<ViewStyle>;
}

/** A speech bubble that points up at a button of the navigation bar. */
export const Tips = ({ text, position, trianglePosition }: Props) => (
  <View style={[styles.place, position]}>
    <View style={styles.bubble}>
      <Text style={styles.text}>{text}</Text>
    </View>
    <View style={[styles.triangle, trianglePosition]}>
      <IconFont name="ic_24_rounder_triangle" size={24} color={PURE_WHITE} />
    </View>
  </View>
);

const { secondaryHeaderHeight, extraHeight } = appConstants;

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    top: secondaryHeaderHeight + extraHeight - 10,
    right: 10,
    zIndex: 100,
    minWidth: 130,
    minHeight: 100,
    paddingTop: 16,
    paddingHorizontal: 14,
    paddingBottom: 32,
    pointerEvents: 'none',
  },
  bubble: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 15,
    paddingHorizontal: 20,
    borderRadius: 6,
    backgroundColor: PURE_WHITE,
    boxShadow: '0 4px 16px rgba(6, 8, 40, 0.16)',
  },
  text: {
    ...fonts.regular,
    fontSize: 15,
    lineHeight: 22,
    color: FONT_BLACK,
    textAlign: 'center',
  },
  triangle: {
    position: 'absolute',
    top: 8,
    right: 52,
    height: 12,
    transform: [{ rotate: '180deg' }],
  },
});
