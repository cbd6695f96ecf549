import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Loading } from './Loading';
import { ACTION_BLUE, CORAL, fonts, PAGE_GROUND, PURE_WHITE, radii, TINTED_BLUE } from './tokens';

const looks = {
  normal: { background: ACTION_BLUE, text: { color: PURE_WHITE } },
  emphasis: { background: TINTED_BLUE, text: { color: ACTION_BLUE } },
  secondary: { background: '#d4e6fe', text: { color: ACTION_BLUE } },
  attention: { background: CORAL, text: { color: PURE_WHITE } },
  white: { background: PURE_WHITE, text: { color: '#5d433b' } },
  small: { background: ACTION_BLUE, text: { color: PURE_WHITE, fontSize: 14 } },
  link: { background: 'transparent', text: { color: ACTION_BLUE, opacity: 0.8 } },
};

const disabledLooks = {
  normal: { background: PAGE_GROUND, text: { color: '#c8c8cf' } },
  prompt: { background: '#e8e8ec', text: { color: '#adadb6' } },
  small: { background: PAGE_GROUND, text: { color: '#c1c1ca', fontSize: 14 } },
};

interface Props {
  type?: keyof typeof looks;
  disabled?: boolean;
  disableType?: keyof typeof disabledLooks;
  loading?: boolean;
  handlePress?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The standard text button, as wide as its place. */
export const FullButton = ({
  type = 'normal',
  disabled = false,
  disableType = 'normal',
  loading = false,
  handlePress,
  style,
  children,
}: Props) => {
  if (disabled) {
    const { background, text } = disabledLooks[disableType];
    return (
      <View
        accessible
        accessibilityRole="button"
        aria-disabled
        style={[styles.shape, style, { backgroundColor: background }]}
      >
        <Text style={[styles.text, text]}>{children}</Text>
      </View>
    );
  }
  const { background, text } = looks[type];
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={typeof children === 'string' ? children : undefined}
      aria-busy={loading}
      onPress={() => {
        if (!loading) handlePress?.();
      }}
      style={({ pressed }) => [
        styles.shape,
        { backgroundColor: background },
        pressed && !loading && styles.pressed,
        style,
      ]}
    >
      {loading ? (
        <Loading
          type={text.color === PURE_WHITE ? 'emphasis' : 'normal'}
          isBlur={false}
          loadingStyle={styles.spinner}
        />
      ) : (
        <Text style={[styles.text, text]}>{children}</Text>
      )}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  shape: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: 12,
    borderRadius: radii.button,
  },
  pressed: { opacity: 0.7 },
  text: { ...fonts.medium, flexShrink: 1, fontSize: 16, textAlign: 'center' },
  spinner: { flex: 1, justifyContent: 'center', borderRadius: radii.button },
});
