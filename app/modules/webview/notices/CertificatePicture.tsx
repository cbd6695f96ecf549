import type { Ref } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { FollowCode } from '@/components/share/FollowCode';
import { spacing, textStyles } from '@/components/tokens';
import { screenMetrics } from '@/core/screenMetrics';
import type { CertificateData } from './Certificate';

interface Props extends CertificateData {
  ref: Ref<View>;
  /** What the code says; there is none without it. */
  qrCode?: string;
}

/** What is shared of a certificate. It lies above the screen, laid out but never seen. */
export const CertificatePicture = ({ ref, icon, moduleTitle, description, qrCode }: Props) => (
  <View aria-hidden style={styles.away}>
    <View ref={ref} collapsable={false} style={styles.sheet}>
      <View style={styles.certificate}>
        <Image source={{ uri: icon }} resizeMode="contain" style={styles.picture} />
        <Text style={styles.title}>{moduleTitle}</Text>
        <Text style={styles.description}>{description}</Text>
      </View>
      {!!qrCode && <FollowCode code={qrCode} />}
    </View>
  </View>
);

const { width, height } = screenMetrics.window;
const isSmall = width <= 320;

const styles = StyleSheet.create({
  away: { position: 'absolute', top: -height, left: 0, width, height, pointerEvents: 'none' },
  sheet: {
    width,
    height,
    justifyContent: 'space-between',
    paddingTop: isSmall ? 30 : 70,
    paddingBottom: isSmall ? 30 : 60,
    paddingHorizontal: 40,
    backgroundColor: '#f8f8fa',
  },
  certificate: { alignItems: 'center' },
  picture: { width: 150, height: 181 },
  title: { ...textStyles.headline, marginTop: spacing.xl, textAlign: 'center' },
  description: { ...textStyles.secondary, marginTop: spacing.sm, textAlign: 'center' },
});
