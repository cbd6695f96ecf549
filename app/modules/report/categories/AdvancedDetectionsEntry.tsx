import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, Text, View } from 'react-native';
import { MultiColorIcon } from '@/components/MultiColorIcon';
import {
  FONT_LIGHT_BLACK,
  fonts,
  LINE,
  PURE_WHITE,
  spacing,
  textStyles,
} from '@/components/tokens';
import { screenMetrics } from '@/core/screenMetrics';
import type { DeepTest } from './types';

/** Offers a deep test as a row among the items. */
export const AdvancedDetectionsEntry = ({ title, subtitle, icon, desc, tags = [] }: DeepTest) => (
  <View style={styles.column}>
    <View style={styles.line}>
      <Text style={styles.title}>{title}</Text>
      <View style={styles.divider} />
      <Text style={textStyles.secondary}>{subtitle}</Text>
    </View>
    <View style={styles.line}>
      <View style={styles.capsule}>
        <LinearGradient
          colors={[PURE_WHITE, 'rgba(255, 255, 255, 0)']}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.fade}
        />
        {[desc, ...tags].map((text, index) => (
          <Text
            key={index}
            allowFontScaling={false}
            numberOfLines={1}
            style={[styles.text, index > 0 && styles.tag, index === tags.length && styles.last]}
          >
            {text}
          </Text>
        ))}
      </View>
      <View style={styles.icon}>
        <MultiColorIcon name={icon} size={28} />
      </View>
    </View>
  </View>
);

const ICON = 28;

const styles = StyleSheet.create({
  column: { flexShrink: 1, gap: spacing.xs },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  title: { ...textStyles.body, flexShrink: 1 },
  divider: { width: screenMetrics.onePt, height: 12, backgroundColor: LINE },
  icon: { position: 'absolute', left: 0, width: ICON, height: ICON },
  capsule: {
    flexDirection: 'row',
    flexShrink: 1,
    marginLeft: ICON / 2,
    paddingLeft: ICON / 2 + 6,
    paddingRight: 10,
    paddingVertical: 3,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: LINE,
  },
  // Covers the outline too.
  fade: { position: 'absolute', top: -1, bottom: -1, left: -1, width: 48 },
  text: {
    ...fonts.regular,
    flexShrink: 0,
    fontSize: 11,
    lineHeight: 16,
    color: FONT_LIGHT_BLACK,
  },
  last: { flexShrink: 1 },
  tag: {
    marginLeft: 6,
    paddingLeft: 6,
    borderLeftWidth: screenMetrics.onePt,
    borderLeftColor: LINE,
  },
});
