import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Avatar } from '@/components/Avatar';
import { Blur } from '@/components/Blur';
import { QrCode } from '@/components/QrCode';
import { CancelButton } from '@/components/share/CancelButton';
import { Poster } from '@/components/share/Poster';
import { ShareBottomBar } from '@/components/share/ShareBottomBar';
import { fonts, PURE_WHITE } from '@/components/tokens';
import { getQrcodeUrlV2, type ShareQrcode } from '@/core/api/shareLinks';
import { appConstants } from '@/core/constants';
import { textParam } from '@/core/routeParams';
import { getPersonInfoSelector } from '@/core/state/selectors';
import { useAppSelector } from '@/core/state/store';
import { useCloseScreen } from '@/navigation/useCloseScreen';

interface Props {
  barcode: string;
  posterUrl?: string;
  shareType?: string;
}

const { bizPurpose, bottomPopupChannel, qrcodeTypeV2, appDownloadUrl } = appConstants;

const shareChannels = [
  bottomPopupChannel.WEIXIN_FRIEND,
  bottomPopupChannel.WEIXIN_TIMELINE,
  bottomPopupChannel.SAVE_TO_ALBUM,
];

const shorten = (name = '') => {
  const characters = [...name];
  return characters.length > 4 ? `${characters.slice(0, 4).join('')}...` : name;
};

/** A card of a new report with its owner's name, made to be sent on. */
export const ShareFirstEnterPoster = ({ barcode, posterUrl, shareType }: Props) => {
  const close = useCloseScreen();
  const { basic } = useAppSelector((state) => getPersonInfoSelector({ barcode }, state));
  const [qrcodeData, setQrcodeData] = useState<ShareQrcode>();
  const poster = useRef<View>(null);
  const [shareData] = useState(() => ({
    shareType: textParam(shareType),
    bizPurpose: bizPurpose.FOCUS_WEIXIN,
    contentModule: '第一次看报告卡片',
  }));

  useEffect(() => {
    getQrcodeUrlV2(qrcodeTypeV2.WECHAT_QRCODE, shareData).then(
      ({ data }) => setQrcodeData(data),
      () => {},
    );
  }, [shareData]);

  return (
    <Blur blurType="light" style={styles.screen} wrapperStyle={styles.fill}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.scrolled}>
        <Poster ref={poster} picture={textParam(posterUrl)} style={styles.poster}>
          <View style={styles.person}>
            <Avatar imgUri={basic?.avatar} name={basic?.name} size="sm" borderType="dark" />
            <Text allowFontScaling={false} style={styles.whose}>
              <Text style={styles.name}>{shorten(basic?.name)}</Text>
              的基因检测结果
            </Text>
          </View>
          <View style={styles.code}>
            <QrCode
              // Until there is a link, or when there is none: where to get the app.
              value={qrcodeData?.factUrl || appDownloadUrl.android}
              size={34}
              ecl="L"
              color="#425afa"
              backgroundColor={PURE_WHITE}
            />
          </View>
        </Poster>
      </ScrollView>
      <View style={styles.bar}>
        <ShareBottomBar
          shareChannels={shareChannels}
          shareData={{ ...shareData, shareId: qrcodeData?.shareId }}
          getNodeRefs={() => poster.current}
          successCb={close}
        />
        <CancelButton onPress={close} />
      </View>
    </Blur>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#e9ecf3' },
  fill: { flex: 1 },
  scrolled: { alignItems: 'center', paddingTop: 60, paddingBottom: 24 },
  poster: { width: 295, height: 525, overflow: 'hidden', borderRadius: 16 },
  person: {
    position: 'absolute',
    top: 20,
    left: 15,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
  },
  whose: { ...fonts.medium, fontSize: 12, lineHeight: 20, color: PURE_WHITE },
  name: { textDecorationLine: 'underline', textDecorationColor: 'rgba(255, 255, 255, 0.5)' },
  code: {
    position: 'absolute',
    right: 20,
    bottom: 14,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 2,
    backgroundColor: PURE_WHITE,
  },
  bar: { backgroundColor: 'rgba(250, 250, 250, 0.92)' },
});
