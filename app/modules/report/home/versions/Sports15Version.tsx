import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Card } from '@/components/Card';
import { IconFont } from '@/components/IconFont';
import { gotoProductUpgrade } from '@/components/productUpgrade';
import { ICON_GREY, PURE_WHITE, spacing, textStyles } from '@/components/tokens';
import { navigator } from '@/navigation/navigator';

const name = '运动健身';

const UsageOverview = () => (
  <View style={styles.panel}>
    <Card
      image={require('../../assets/img-sport-2.webp')}
      label={name}
      marginHorizontal={2 * spacing.lg}
      handlePress={() => navigator.push('report/fitness/classify')}
    >
      <View style={styles.texts}>
        <Text style={styles.name}>{name}</Text>
        <Text style={styles.description}>
          了解基因如何影响你的运动表现，帮助你选择更适合的运动健身方式。
        </Text>
      </View>
    </Card>
  </View>
);

const UpgradeEntrance = ({ upgradeData }: { upgradeData?: { description: string } }) =>
  upgradeData ? (
    <View style={styles.panel}>
      <Pressable
        accessibilityRole="button"
        onPress={() => gotoProductUpgrade()}
        style={({ pressed }) => [styles.upgrade, pressed && styles.pressed]}
      >
        <Text style={styles.upgradeText}>{upgradeData.description}</Text>
        <IconFont name="ic_20_arrow" size={20} color={ICON_GREY} />
      </Pressable>
    </View>
  ) : null;

/** The home of the small sport test: its classes, and the way to a larger test. */
export const Sports15Version = () => (
  <>
    <UsageOverview />
    <UpgradeEntrance upgradeData={{ description: '产品升级计划，解锁更多功能' }} />
  </>
);

const styles = StyleSheet.create({
  panel: { paddingHorizontal: spacing.lg, paddingBottom: spacing.xl },
  texts: { flex: 1, gap: 6, padding: 20, paddingRight: '40%' },
  name: { ...textStyles.headline, color: PURE_WHITE },
  description: { ...textStyles.secondary, color: PURE_WHITE },
  upgrade: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.lg,
    borderRadius: 8,
    backgroundColor: 'rgba(236, 236, 240, 0.9)',
  },
  pressed: { opacity: 0.7 },
  upgradeText: textStyles.body,
});
