import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { appConstants } from '@/core/constants';
import { settings } from '@/core/settings';
import { MultiColorIcon } from '../MultiColorIcon';
import { sharePanel } from '../share/sharePanel';
import {
  spliceImgAndOpenSharePanel,
  spliceImgAndOpenSharePanelV2,
} from '../share/spliceImgAndOpenSharePanel';
import { FONT_BLACK, FONT_LIGHT_BLACK, fonts, spacing } from '../tokens';
import { type Example, Examples } from './Examples';

const { bottomPopupChannel: channel, contentModule, qrcodeTypeV2 } = appConstants;
const nothing = () => {};

const Card = ({ title, text }: { title: string; text: string }) => (
  <>
    <Text style={styles.title}>{title}</Text>
    <Text style={styles.text}>{text}</Text>
  </>
);

export const Sharing = () => {
  const first = useRef<View>(null);
  const second = useRef<View>(null);
  const examples: Example[] = [
    [
      '分享第一张卡片',
      () => spliceImgAndOpenSharePanel({ nodeRefList: [first], isShowShareImage: true }),
    ],
    [
      '拼接两张卡片和二维码',
      () =>
        spliceImgAndOpenSharePanelV2({
          nodeRefList: [first, second],
          qrcodeType: qrcodeTypeV2.WECHAT_QRCODE,
          shareData: { contentModule: contentModule.RESEARCH },
          isShowShareImage: true,
        }),
    ],
    [
      '分享网页',
      () =>
        sharePanel.show({
          shareChannels: [channel.WEIXIN_FRIEND, channel.WEIXIN_TIMELINE],
          webpageUrl: settings.websiteUrl,
          title: '开启基因探索之旅',
          description: '了解你的健康与祖源',
        }),
    ],
    [
      '网页菜单',
      () =>
        sharePanel.show({
          shareChannels: Object.values(channel),
          isNeedChannelCbEvent: true,
          webviewRefreshCb: nothing,
          webviewTextSizeCb: nothing,
        }),
    ],
    ['仅刷新', () => sharePanel.show({ shareChannels: [channel.REFRESH_WEBVIEW] })],
  ];

  return (
    <View style={styles.list}>
      <View ref={first} collapsable={false} style={styles.card}>
        <MultiColorIcon name="kelpa_logo_36" />
        <Card title="代谢型：较快" text="喝咖啡后，你的身体比多数人更快地分解咖啡因。" />
      </View>
      <View ref={second} collapsable={false} style={[styles.card, styles.green]}>
        <Card title="味觉：敏感" text="你能尝出西兰花里多数人尝不到的苦味。" />
      </View>
      <Examples examples={examples} />
    </View>
  );
};

const styles = StyleSheet.create({
  list: { gap: spacing.md },
  card: { gap: spacing.sm, padding: spacing.xl, backgroundColor: '#f1f6fc' },
  green: { backgroundColor: '#eff8f1' },
  title: { ...fonts.semibold, fontSize: 20, color: FONT_BLACK },
  text: { ...fonts.regular, fontSize: 14, lineHeight: 22, color: FONT_LIGHT_BLACK },
});
