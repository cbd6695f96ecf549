import { useEffect, useState } from 'react';
import { Image, Pressable } from 'react-native';
import { radii } from '@/components/tokens';
import { getStaticImage } from '@/core/api/content';
import { screenMetrics } from '@/core/screenMetrics';

interface StaticImageEntry {
  url: string;
  /** Decimal texts. */
  width?: string;
  height?: string;
  params?: { moduleid?: string };
}

const width = screenMetrics.window.width - 40;

/** Offers the upgrade that opens a class, where the service has a picture for it. */
export const UnlockBanner = ({ id, onPress }: { id: string; onPress: () => void }) => {
  const [picture, setPicture] = useState<StaticImageEntry>();
  useEffect(() => {
    getStaticImage('report_lock_sport_items').then(
      ({ data }) => setPicture(data?.list?.find(({ params }) => params?.moduleid === id)),
      () => {},
    );
  }, [id]);
  const ratio = Number(picture?.width) / Number(picture?.height);
  if (!picture || !(ratio > 0)) return null;
  return (
    <Pressable accessibilityRole="button" accessibilityLabel="解锁更多项目" onPress={onPress}>
      <Image
        source={{ uri: picture.url }}
        style={{ width, height: width / ratio, borderRadius: radii.card }}
      />
    </Pressable>
  );
};
