import { useContext } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { IconFont } from '@/components/IconFont';
import { IsInFrontContext } from '@/components/overlays/IsInFrontContext';
import { RenderQrCodeAndEntry } from '@/components/share/RenderQrCodeAndEntry';
import { fonts, PURE_WHITE } from '@/components/tokens';
import { environment } from '@/core/environment';
import { screenMetrics } from '@/core/screenMetrics';
import { dayLength, formatDate, toDate } from '@/core/utils';
import { dlParse } from '@/navigation/deepLinks';
import { VideoView } from '@/platform/videoView';
import { CardPage } from '../CardPage';
import type { GeneCardRecord } from '../types';
import { anniversaryCardAssets, generalWords, signature, stamp } from './anniversaryCardAssets';

interface Props
  extends Pick<GeneCardRecord, 'itemId' | 'result' | 'createDate' | 'tagFontColor'>,
    Omit<React.ComponentProps<typeof CardPage>, 'children'> {
  factUrl?: string;
}

const { width } = screenMetrics.window;
const scaled = (length: number) => (width * length) / 375;
const countDays = (from: number | string, to: number | string) =>
  Math.floor((toDate(to).getTime() - toDate(from).getTime()) / dayLength);

const gotoActivityPage = () => dlParse(`${environment.webUrl}/activity/anniversary_10_lottery`);

const Anniversary10Card = ({
  createDate = '',
  result,
  tagFontColor,
  color,
  factUrl,
  startScreenShot,
}: Props) => {
  const isInFront = useContext(IsInFrontContext);
  const tier = Object.hasOwn(anniversaryCardAssets, result?.resultId ?? '')
    ? anniversaryCardAssets[result.resultId as keyof typeof anniversaryCardAssets]
    : undefined;
  const { together, closing } = tier ?? generalWords;
  const days = countDays(result?.earliestBindDate, createDate);
  const accent = { color: tagFontColor };
  return (
    <>
      <View style={styles.head}>
        <Image source={{ uri: tier?.head }} style={StyleSheet.absoluteFill} />
        <View style={styles.card}>
          <Image source={{ uri: tier?.poster }} style={StyleSheet.absoluteFill} />
          {tier && !startScreenShot && (
            <VideoView
              isDecoration
              isBehind={!isInFront}
              uri={tier.film}
              referer={environment.webUrl}
              style={StyleSheet.absoluteFill}
            />
          )}
        </View>
        <Image source={{ uri: stamp }} style={styles.stamp} />
      </View>
      <View>
        <Image source={{ uri: tier?.bottom }} style={styles.ground} />
        <View style={styles.letter}>
          {!!createDate && (
            <Text style={styles.note}>截至 {formatDate(createDate, 'yyyy 年 MM 月 dd 日')}</Text>
          )}
          {days >= 0 && (
            <Text style={styles.headline}>
              {together}
              <Text style={[styles.days, accent]}> {days} </Text>天
            </Text>
          )}
          {tier?.share && (
            <Text style={styles.note}>
              <Text style={[styles.share, accent]}>{tier.share}% </Text>
              的人拥有
            </Text>
          )}
          <Text style={styles.text}>
            感谢您一路以来支持、信任与陪伴！{'\n\n'}
            {closing}
          </Text>
          <View style={styles.signature}>
            <View>
              <Text style={styles.signer}>Kelpa</Text>
              <Text style={styles.note}>创始人/CEO</Text>
            </View>
            <Image source={{ uri: signature }} resizeMode="contain" style={styles.sign} />
          </View>
        </View>
        <RenderQrCodeAndEntry itemName="十周年庆典限定卡" color={color} factUrl={factUrl} />
        {!startScreenShot && (
          <Pressable
            accessibilityRole="link"
            hitSlop={8}
            onPress={gotoActivityPage}
            style={({ pressed }) => [styles.lottery, pressed && styles.pressed]}
          >
            <Text style={[styles.lotteryText, accent]}>领卡后可参与 10 周年抽奖活动</Text>
            <IconFont name="ic_16_arrow_tiny" size={16} color={tagFontColor} />
          </Pressable>
        )}
      </View>
    </>
  );
};

/** Cards that the service gives away on occasions; there has been one so far. */
export const ActivityCard = (props: Props) => (
  <CardPage {...props}>
    {props.itemId === 'anniversary_10' && <Anniversary10Card {...props} />}
  </CardPage>
);

const styles = StyleSheet.create({
  head: { width, height: scaled(300), zIndex: 1 },
  card: {
    position: 'absolute',
    top: scaled(52),
    left: scaled(28),
    width: scaled(319),
    height: scaled(214),
    borderRadius: 14,
    overflow: 'hidden',
  },
  stamp: { position: 'absolute', right: 8, bottom: -25, width: 157, height: 100 },
  ground: { position: 'absolute', top: 0, width, height: scaled(700) },
  letter: { paddingTop: 24, paddingHorizontal: 24 },
  note: {
    ...fonts.regular,
    fontSize: 14,
    lineHeight: 22,
    color: 'rgba(255, 255, 255, 0.8)',
  },
  headline: { ...fonts.semibold, marginTop: 4, fontSize: 20, lineHeight: 44, color: PURE_WHITE },
  days: { fontSize: 36 },
  share: { ...fonts.semibold, fontSize: 18 },
  text: { ...fonts.regular, marginTop: 20, fontSize: 15, lineHeight: 26, color: PURE_WHITE },
  signature: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    gap: 12,
    marginTop: 16,
  },
  signer: {
    ...fonts.semibold,
    fontSize: 15,
    lineHeight: 22,
    color: PURE_WHITE,
    textAlign: 'right',
  },
  sign: { width: 84, height: 44 },
  lottery: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    marginTop: 20,
    marginHorizontal: 24,
  },
  pressed: { opacity: 0.5 },
  lotteryText: { ...fonts.medium, fontSize: 14, lineHeight: 20 },
});
