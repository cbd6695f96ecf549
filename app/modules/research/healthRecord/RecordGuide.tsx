import { Image, StyleSheet, Text, View } from 'react-native';
import { FullButton } from '@/components/FullButton';
import { PURE_WHITE, spacing, textStyles } from '@/components/tokens';
import { appConstants } from '@/core/constants';

/** Stands before the first step of the first record. */
export const RecordGuide = ({ onStart }: { onStart: () => void }) => (
  <View accessibilityViewIsModal style={styles.page}>
    <Image
      accessible={false}
      source={require('../assets/health-record-guide.webp')}
      style={styles.picture}
    />
    <View style={styles.foot}>
      <Text style={styles.title}>建立你的健康档案</Text>
      <Text style={styles.text}>
        记下患过的疾病和引起不适的物质，它们会和基因一起，帮助研究找到健康的线索。
      </Text>
      <FullButton type="white" handlePress={onStart} style={styles.button}>
        开始
      </FullButton>
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#0d2038' },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  foot: {
    position: 'absolute',
    right: 0,
    // Where there is no touch bar the button would stand on the very edge.
    bottom: appConstants.touchBarHeight || 49,
    left: 0,
    gap: spacing.md,
    paddingHorizontal: spacing.xl,
  },
  title: { ...textStyles.pageTitle, color: PURE_WHITE, textAlign: 'center' },
  text: { ...textStyles.body, color: PURE_WHITE, textAlign: 'center' },
  button: { minHeight: 50, marginTop: spacing.md },
});
