import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { BlurHeader } from '@/components/headers/BlurHeader';
import { type GlyphName, IconFont } from '@/components/IconFont';
import { Item } from '@/components/Item';
import { BackButton } from '@/components/navigationBar/BackButton';
import { BlueButton } from '@/components/navigationBar/BlueButton';
import { RowGroup } from '@/components/RowGroup';
import {
  ACTION_BLUE,
  CORAL,
  FONT_RED,
  fonts,
  LINE,
  PURE_WHITE,
  radii,
  spacing,
  textStyles,
  tint,
} from '@/components/tokens';
import { getWebUrl } from '@/core/environment';
import { screenMetrics } from '@/core/screenMetrics';
import { useAppSelector } from '@/core/state/store';
import { navigator } from '@/navigation/navigator';
import { Prices } from '../commodities/Prices';
import type { CommodityDetail } from '../types';

const openPage = (page: string) =>
  navigator.push('newuser/web-page', {
    webUri: `${getWebUrl()}/webview/interlocution/${page}`,
    hasPaddingTop: false,
  });

export const Header = () => {
  const isGuest = useAppSelector(({ user }) => user.isGuest);
  return (
    <BlurHeader
      alwaysShowLeftComponent
      alwaysShowRightComponent
      hasBottomBorder={false}
      leftComponent={<BackButton />}
      rightComponent={
        isGuest && (
          <BlueButton
            text="登录"
            onPress={() => navigator.push('auth/guide', { fromGuest: true })}
          />
        )
      }
    />
  );
};

const qualifications: [GlyphName, string][] = [
  ['ic_48_tube_line', '无需抽血\n仅需 2mL 唾液'],
  ['ic_48_our_lab', '自建检测中心\n国家认证'],
  ['ic_48_chip_lab', '进口芯片\n专为中国人定制'],
];

/** What speaks for the test. */
export const Qualification = () => (
  <View style={styles.columns}>
    {qualifications.map(([icon, title], index) => (
      <View key={icon} style={[styles.column, index > 0 && styles.divided]}>
        <IconFont name={icon} size={32} color={ACTION_BLUE} />
        <Text style={styles.columnText}>{title}</Text>
      </View>
    ))}
  </View>
);

/** The price of the test, and what comes with it. */
export const DiscountInfo = ({ name, skuInfos }: CommodityDetail) => {
  const { actualPrice, originalPrice, promotionInfos = [] } = skuInfos?.[0] ?? {};
  return (
    <View style={styles.block}>
      <Text style={textStyles.cardTitle}>{name}</Text>
      <Prices actualPrice={actualPrice} originalPrice={originalPrice} size={28} />
      {promotionInfos.map(({ title, desc }, index) => (
        <View key={index} style={styles.promotion}>
          <Text numberOfLines={1} style={styles.tag}>
            {title}
          </Text>
          <Text style={styles.promotionText}>{desc}</Text>
        </View>
      ))}
    </View>
  );
};

const ColoredCard = ({ colors, children }: { colors: [string, string]; children: ReactNode }) => (
  <LinearGradient colors={colors} start={corner} end={oppositeCorner} style={styles.colored}>
    {children}
  </LinearGradient>
);

const corner = { x: 0, y: 0 };
const oppositeCorner = { x: 1, y: 1 };

const familyOffers: [GlyphName, string][] = [
  ['ic_48_compare_line', '遗传对比'],
  ['ic_48_relatives', '基因关系'],
  ['ic_48_origins', '家族溯源'],
];

export const FamilyCard = () => (
  <View style={styles.section}>
    <Text accessibilityRole="header" style={textStyles.headline}>
      {'家人一起测，能获取更多\n有效的遗传信息。'}
    </Text>
    <ColoredCard colors={['#1ba863', '#16836a']}>
      <Text style={styles.whiteText}>{'创建家族树，了解全家人的健康，\n探索家族故事。'}</Text>
      <View style={styles.symbols}>
        {familyOffers.map(([icon, title]) => (
          <View key={icon} style={styles.symbol}>
            <IconFont name={icon} size={48} color={PURE_WHITE} />
            <Text style={styles.whiteText}>{title}</Text>
          </View>
        ))}
      </View>
      <Pressable
        accessibilityRole="button"
        onPress={() => openPage('familystory')}
        style={({ pressed }) => [styles.more, pressed && styles.pressed]}
      >
        <Text style={styles.moreText}>了解更多</Text>
        <IconFont name="ic_20_arrow" size={20} color="#16836a" />
      </Pressable>
    </ColoredCard>
  </View>
);

const steps: [GlyphName, string][] = [
  ['ic_48_buy_line', '在线购买\n基因检测服务'],
  ['ic_48_tube_line', '收到的唾液盒\n采集 2mL 唾液'],
  ['ic_48_express_line', '回寄你的唾液盒\n(回寄包邮)'],
];

export const Process = () => (
  <View style={styles.section}>
    <ColoredCard colors={['#2370f2', '#1a8fd0']}>
      <Text accessibilityRole="header" style={styles.whiteTitle}>
        {'吐口水，测基因。\n足不出户，3 步搞定。'}
      </Text>
      <View style={styles.symbols}>
        {steps.map(([icon, title], index) => (
          <View key={icon} style={styles.symbol}>
            <View>
              <IconFont name={icon} size={48} color={PURE_WHITE} />
              <Text allowFontScaling={false} style={styles.number}>
                {index + 1}
              </Text>
            </View>
            <Text style={styles.stepText}>{title}</Text>
          </View>
        ))}
      </View>
      <Text style={styles.smallPrint}>
        *本产品检测服务期限为 6 个月，收货后请尽快采样回寄，逾期将不再提供检测服务。
      </Text>
    </ColoredCard>
  </View>
);

export const NormalQuestion = () => (
  <View style={styles.section}>
    <Text accessibilityRole="header" style={textStyles.headline}>
      常见问题
    </Text>
    <RowGroup>
      <Item leftComponent="检测结果值得信赖吗？" handlePress={() => openPage('qualification')} />
      <Item leftComponent="你的隐私数据如何得到保障？" handlePress={() => openPage('privacy')} />
    </RowGroup>
  </View>
);

const styles = StyleSheet.create({
  section: { gap: spacing.md, marginHorizontal: 20 },
  columns: { flexDirection: 'row', paddingVertical: spacing.lg, backgroundColor: PURE_WHITE },
  column: { flex: 1, alignItems: 'center', gap: spacing.sm, paddingHorizontal: spacing.xs },
  divided: { borderLeftWidth: screenMetrics.onePt, borderLeftColor: LINE },
  columnText: { ...textStyles.note, textAlign: 'center' },
  block: {
    gap: spacing.sm,
    marginHorizontal: 20,
    padding: spacing.lg,
    borderRadius: radii.card,
    backgroundColor: PURE_WHITE,
  },
  promotion: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  tag: {
    ...fonts.medium,
    flexShrink: 0,
    maxWidth: '50%',
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: radii.tag,
    fontSize: 12,
    color: FONT_RED,
    backgroundColor: tint(CORAL, 0.12),
  },
  promotionText: { ...textStyles.secondary, flexShrink: 1 },
  colored: { gap: spacing.lg, padding: spacing.lg, borderRadius: radii.card },
  whiteText: { ...textStyles.secondary, color: PURE_WHITE },
  whiteTitle: { ...textStyles.headline, color: PURE_WHITE },
  symbols: { flexDirection: 'row' },
  symbol: { flex: 1, alignItems: 'center', gap: spacing.sm },
  more: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    minHeight: 36,
    paddingLeft: spacing.lg,
    paddingRight: spacing.sm,
    borderRadius: 18,
    backgroundColor: PURE_WHITE,
  },
  moreText: { ...fonts.medium, fontSize: 14, color: '#16836a' },
  pressed: { opacity: 0.7 },
  number: {
    ...fonts.semibold,
    position: 'absolute',
    top: -2,
    left: -12,
    width: 18,
    height: 18,
    borderRadius: 9,
    fontSize: 12,
    lineHeight: 18,
    color: '#1c63d8',
    textAlign: 'center',
    backgroundColor: PURE_WHITE,
  },
  stepText: { ...textStyles.note, color: PURE_WHITE, textAlign: 'center' },
  smallPrint: { ...textStyles.note, color: PURE_WHITE },
});
