import { LinearGradient } from 'expo-linear-gradient';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '@/core/constants';
import { FullButton } from './FullButton';
import { PURE_WHITE } from './tokens';

type ButtonProps = ComponentProps<typeof FullButton>;

interface Props {
  /** One button with `children` as its text, or two with `titles`, one above the other. */
  styleType?: 'single' | 'double';
  firstBtnType?: ButtonProps['type'];
  secondBtnType?: ButtonProps['type'];
  disabled?: boolean | { first?: boolean; second?: boolean };
  loading?: boolean;
  firstButtonHandlePress?: () => void;
  secondButtonHandlePress?: () => void;
  titles?: string[];
  disableType?: 'normal' | 'prompt';
  children?: ReactNode;
}

const FADE = 40;
const fade = ['#ffffff00', '#ffffff80', PURE_WHITE] as const;

/**
 * Buttons on the bottom edge of a screen, over its content, which fades out above them. A scrolling
 * screen ends with as much blank space.
 */
export const BottomFullBtn = ({
  styleType = 'single',
  firstBtnType = 'normal',
  secondBtnType = 'normal',
  disabled = false,
  loading = false,
  firstButtonHandlePress,
  secondButtonHandlePress,
  titles = [],
  disableType = 'normal',
  children,
}: Props) => {
  const isDouble = styleType === 'double';
  const { first = false, second = false } =
    typeof disabled === 'object' ? disabled : { first: disabled, second: disabled };
  const shared = { loading, disableType };
  return (
    <View style={styles.bar}>
      <LinearGradient colors={fade} style={styles.fade} />
      <FullButton
        {...shared}
        type={firstBtnType}
        disabled={first}
        handlePress={firstButtonHandlePress}
      >
        {isDouble ? titles[0] : children}
      </FullButton>
      {isDouble && (
        <FullButton
          {...shared}
          type={secondBtnType}
          disabled={second}
          handlePress={secondButtonHandlePress}
        >
          {titles[1]}
        </FullButton>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    zIndex: 999,
    gap: 10,
    paddingHorizontal: 20,
    paddingTop: 10,
    paddingBottom: 15 + appConstants.touchBarHeight,
    backgroundColor: PURE_WHITE,
  },
  fade: {
    position: 'absolute',
    top: -FADE,
    right: 0,
    left: 0,
    height: FADE,
    pointerEvents: 'none',
  },
});
