import { LinearGradient } from 'expo-linear-gradient';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { FluidButton, fluidButtonHeight } from '@/components/FluidButton';
import { KLNavigationBar } from '@/components/navigationBar/KLNavigationBar';
import { PURE_WHITE, spacing, textStyles } from '@/components/tokens';
import { appConstants } from '@/core/constants';
import { textParam } from '@/core/routeParams';
import { navigator } from '@/navigation/navigator';

interface Props {
  guideDescription?: unknown;
  guideBackgroundImage?: unknown;
  userName?: unknown;
}

const begin = () => navigator.push('v2/report/fitness/plan/guide-step', { currentIndex: 0 });

/** Invites to the questions that a weight-loss plan is made from. */
export const GuidePage = ({ guideDescription, guideBackgroundImage, userName }: Props) => {
  const description = textParam(guideDescription);
  return (
    <View style={styles.page}>
      <KLNavigationBar left="back" isTransparent blurType="dark" hasBottomBorder={false} />
      <Image
        accessible={false}
        source={{ uri: textParam(guideBackgroundImage) }}
        style={StyleSheet.absoluteFill}
      />
      <LinearGradient
        colors={['rgba(16, 30, 56, 0.75)', 'rgba(16, 30, 56, 0.6)', 'rgba(16, 30, 56, 0)']}
        locations={[0, 0.25, 0.5]}
        style={StyleSheet.absoluteFill}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={styles.greeting}>Hi，{textParam(userName)}</Text>
        {!!description && <Text style={styles.description}>{description}</Text>}
      </ScrollView>
      <FluidButton handlePress={begin}>开始定制你的方案</FluidButton>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#33557a' },
  content: {
    gap: spacing.md,
    paddingTop: appConstants.secondaryHeaderHeight + spacing.xl,
    paddingHorizontal: spacing.xl,
    paddingBottom: fluidButtonHeight + spacing.xl,
  },
  greeting: { ...textStyles.pageTitle, color: PURE_WHITE },
  description: { ...textStyles.body, color: PURE_WHITE },
});
