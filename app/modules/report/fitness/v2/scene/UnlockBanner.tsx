import { Image, Pressable } from 'react-native';
import { radii } from '@/components/tokens';
import { getStaticImage } from '@/core/api/content';
import { screenMetrics } from '@/core/screenMetrics';

export interface LockPicture {
  url: string;
  /** Decimal texts. */
  width?: string;
  height?: string;
  /** `moduleid` names the class. */
  params?: { moduleid?: string };
}

export const getLockPictures = (): Promise<LockPicture[]> =>
  getStaticImage('report_lock_sport_items').then(
    ({ data }) => data?.list ?? [],
    () => [],
  );

const width = screenMetrics.window.width - 40;

interface Props {
  picture: LockPicture;
  onPress: () => void;
}

/** Offers the upgrade that opens a class. */
export const UnlockBanner = ({ picture, onPress }: Props) => {
  const ratio = Number(picture.width) / Number(picture.height);
  if (!(ratio > 0)) return null;
  return (
    <Pressable accessibilityRole="button" accessibilityLabel="解锁更多项目" onPress={onPress}>
      <Image
        source={{ uri: picture.url }}
        style={{ width, height: width / ratio, borderRadius: radii.card }}
      />
    </Pressable>
  );
};
