import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { CORAL, fonts, PURE_WHITE, radii, spacing } from '@/components/tokens';
import { screenMetrics } from '@/core/screenMetrics';

interface Props {
  title: string;
  color?: string;
  /** Corner radius of the title's block. */
  curve?: number;
  fontStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
}

/** A box whose title sits in a block on its upper border. */
export const BorderWrapperWithBlock = ({
  title,
  color = CORAL,
  curve = 4,
  fontStyle,
  children,
}: Props) => (
  <View style={styles.place}>
    <View style={[styles.box, { borderColor: color }]}>{children}</View>
    <View style={styles.top}>
      <View style={[styles.block, { borderColor: color, borderRadius: curve }]}>
        <Text
          numberOfLines={1}
          maxFontSizeMultiplier={1.1}
          style={[styles.title, fontStyle ?? { color }]}
        >
          {title}
        </Text>
      </View>
    </View>
  </View>
);

const BLOCK_HEIGHT = 28;

const styles = StyleSheet.create({
  place: { paddingTop: BLOCK_HEIGHT / 2 },
  box: {
    paddingTop: BLOCK_HEIGHT / 2,
    borderWidth: screenMetrics.onePt,
    borderRadius: radii.button,
  },
  top: {
    position: 'absolute',
    top: 0,
    left: spacing.lg,
    right: spacing.lg,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  block: {
    minHeight: BLOCK_HEIGHT,
    maxWidth: '100%',
    justifyContent: 'center',
    paddingHorizontal: spacing.lg,
    borderWidth: screenMetrics.onePt,
    backgroundColor: PURE_WHITE,
  },
  title: { ...fonts.semibold, fontSize: 14, lineHeight: 20 },
});
