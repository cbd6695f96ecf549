import { mainHttpClient } from '@/core/requests/mainHttpClient';
import { appStorage } from '@/core/storage';
import { getLaunchPicture, saveLaunchPicture } from '@/platform/launchPicture';

export interface LaunchImageInfo {
  picture: string;
  /** The time in which the picture may show, in milliseconds since the epoch; 0 sets no limit. */
  beginTime?: number;
  endTime?: number;
  /** Where a tap leads: a web address or any other text. */
  destRouteUri?: string;
  /** The same as a link of the app; it wins over `destRouteUri`. */
  deepLinkTargetUrl?: string;
}

const key = 'launchImage';

const loadInfo = (): Promise<LaunchImageInfo | undefined> =>
  appStorage.load<LaunchImageInfo>({ key }).catch(() => undefined);

export const getLaunchImage = () =>
  mainHttpClient.get<LaunchImageInfo | null>('/v1/common/app/startup-info');

const saveLaunchAdImg = async (info: LaunchImageInfo) => {
  const stored = await loadInfo();
  if (info.picture && info.picture !== stored?.picture) await saveLaunchPicture(info.picture);
  await appStorage.save({ key, data: info });
};

/** Fetches what the next start will show. A failure leaves what is stored. */
export const fetchLaunchImage = async (): Promise<void> => {
  try {
    const { data } = await getLaunchImage();
    await saveLaunchAdImg(data ?? { picture: '' });
  } catch {}
};

/** What is to show now; `imagePath` is empty when there is nothing. */
export const getLaunchAdImg = async () => {
  const { picture, beginTime, endTime, ...targets } = (await loadInfo()) ?? { picture: '' };
  const now = Date.now();
  const isDue = picture && now >= (beginTime || 0) && now < (endTime || Number.POSITIVE_INFINITY);
  const imagePath = isDue ? await getLaunchPicture().catch(() => '') : '';
  return { imagePath, ...targets };
};
