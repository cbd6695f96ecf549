import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { Carousel } from '@/components/Carousel';
import { screenMetrics } from '@/core/screenMetrics';
import { dlParse } from '@/navigation/deepLinks';
import { tracker, trackTopics } from '@/navigation/tracker';
import type { PromotionBanner } from './types';

const defaultPicture = require('../assets/guest-banner.webp');

const getPurposeText = (link: string) => {
  if (link.includes('webview/fission')) return '裂变-购买banner';
  return /activity\/share|buy\/cart/.test(link) ? '购买-banner' : '';
};

const gotoPromoteView = (link: string) => {
  tracker(trackTopics.CLICK_BUTTON, {
    purpose: { purpose: 'SHARE_ENTRANCE', text: getPurposeText(link) },
  });
  dlParse(link);
};

const renderPage = ({ defaultImgUrl, deepLinkTargetUrl }: PromotionBanner, index = 0) => (
  <Pressable
    key={index}
    accessibilityRole={deepLinkTargetUrl ? 'link' : 'image'}
    accessibilityLabel="活动"
    disabled={!deepLinkTargetUrl}
    onPress={() => deepLinkTargetUrl && gotoPromoteView(deepLinkTargetUrl)}
    style={styles.fill}
  >
    <Image
      source={defaultImgUrl ? { uri: defaultImgUrl } : defaultPicture}
      style={styles.picture}
    />
  </Pressable>
);

/** The promotions of the day, which take turns while they are in sight. */
export const Banner = ({ bannerList }: { bannerList: PromotionBanner[] }) => {
  const isFocused = useIsFocused();
  const [page, setPage] = useState(0);
  const count = bannerList.length;

  useEffect(() => {
    if (!isFocused || count < 2) return;
    const turn = setTimeout(() => setPage((page + 1) % count), 3000);
    return () => clearTimeout(turn);
  }, [isFocused, count, page]);

  return (
    <View style={styles.place}>
      {count < 2 ? (
        renderPage(bannerList[0] ?? {})
      ) : (
        <Carousel initialPage={page} onPageSelected={setPage} customStyles={dots}>
          {bannerList.map(renderPage)}
        </Carousel>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  place: { height: (screenMetrics.window.width * 220) / 375 },
  fill: { flex: 1 },
  picture: { width: '100%', height: '100%' },
});

const dots = { pagination: { bottom: 10 } };
