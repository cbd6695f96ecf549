import { LinearGradient } from 'expo-linear-gradient';
import type { Ref } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { screenMetrics } from '@/core/screenMetrics';
import { Later } from '../Later';
import { MultiColorIcon } from '../MultiColorIcon';
import { LINE, PURE_WHITE, radii, spacing, textStyles } from '../tokens';
import { FollowCode } from './FollowCode';

export interface CertificateData {
  /** Address of the certificate's picture. */
  icon?: string;
  moduleTitle?: string;
  description?: string;
  entryId?: string;
}

interface Props extends CertificateData {
  ref: Ref<View>;
  /** What the code says; there is none without it. */
  code?: string;
}

/** A certificate as others get to see it. It lies above the screen, laid out but never seen. */
export const SharedCertificate = ({ ref, icon, moduleTitle, description, code }: Props) => (
  <Later>
    <View aria-hidden style={styles.away}>
      <View ref={ref} collapsable={false}>
        <LinearGradient
          colors={['#2b7de9', '#1fa88a']}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 1 }}
          style={styles.ground}
        >
          <MultiColorIcon name="kelpa_logo_36" width={119} height={28} color={PURE_WHITE} />
          <View style={styles.paper}>
            <Image source={{ uri: icon }} resizeMode="contain" style={styles.picture} />
            <Text style={styles.title}>{moduleTitle}</Text>
            <Text style={styles.description}>{description}</Text>
            {!!code && (
              <View style={styles.code}>
                <FollowCode code={code} />
              </View>
            )}
          </View>
        </LinearGradient>
      </View>
    </View>
  </Later>
);

const { width } = screenMetrics.window;

const styles = StyleSheet.create({
  away: { position: 'absolute', bottom: '100%', left: 0, width, pointerEvents: 'none' },
  ground: { alignItems: 'center', gap: spacing.xl, paddingVertical: 36, paddingHorizontal: 24 },
  paper: {
    alignSelf: 'stretch',
    alignItems: 'center',
    paddingVertical: 32,
    paddingHorizontal: spacing.xl,
    borderRadius: radii.card,
    backgroundColor: PURE_WHITE,
  },
  picture: { width: 180, height: 217 },
  title: { ...textStyles.headline, marginTop: spacing.xl, textAlign: 'center' },
  description: { ...textStyles.secondary, marginTop: spacing.sm, textAlign: 'center' },
  code: {
    alignSelf: 'stretch',
    marginTop: spacing.xl,
    paddingTop: spacing.lg,
    borderTopWidth: screenMetrics.onePt,
    borderTopColor: LINE,
  },
});
