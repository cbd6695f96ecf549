import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { BACKGROUND_COLOR, PURE_WHITE, radii, spacing, textStyles } from '@/components/tokens';
import { appConstants } from '@/core/constants';
import { navigator } from '@/navigation/navigator';
import { PREGNANCY_COLOR } from './types';

/** What a man finds in place of the results. */
export const ManEntrance = () => (
  <ScrollView style={styles.page} contentContainerStyle={styles.content}>
    <View style={styles.picture}>
      <Image
        accessible={false}
        source={require('../assets/img-pregnancy-gailan.webp')}
        style={styles.image}
      />
    </View>
    <Text accessibilityRole="header" style={styles.title}>
      抱歉，男性没有孕期补充营养模块
    </Text>
    <View>
      <Text style={styles.text}>你可以查看账户下女性的检测结果</Text>
      <Text style={styles.text}>也可以为家庭中女性选购基因检测服务</Text>
    </View>
    <Pressable
      accessibilityRole="button"
      onPress={() => navigator.resetRouteStack([{ routeName: 'buy/home' }])}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Text style={styles.buttonText}>前去购买</Text>
    </Pressable>
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { backgroundColor: BACKGROUND_COLOR },
  content: {
    alignItems: 'center',
    gap: spacing.lg,
    paddingBottom: spacing.xl + appConstants.touchBarHeight,
  },
  picture: { width: '100%', aspectRatio: 426 / 240 },
  image: { width: '100%', height: '100%' },
  title: {
    ...textStyles.cardTitle,
    marginTop: spacing.sm,
    paddingHorizontal: spacing.xl,
    textAlign: 'center',
  },
  text: { ...textStyles.secondary, lineHeight: 24, textAlign: 'center' },
  button: {
    width: 160,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: spacing.sm,
    borderRadius: radii.button,
    backgroundColor: PREGNANCY_COLOR,
  },
  pressed: { opacity: 0.7 },
  buttonText: { ...textStyles.cardTitle, color: PURE_WHITE },
});
