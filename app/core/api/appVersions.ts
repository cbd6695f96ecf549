import { mainHttpClient } from '@/core/requests/mainHttpClient';

export const appReviewInfo = (location: string, item_id?: string) =>
  mainHttpClient.get<{ result: boolean }>('/v1/common/app_review', {
    params: { location, item_id },
    isOptional: true,
  });

export const newVersionsDetection = () =>
  mainHttpClient.get<{ show: boolean; content: any }>('/v1/common/app/update-remind/detect');

export const updateRemind = ({
  versionCode,
  versionChannel,
}: {
  versionCode: number | string;
  versionChannel?: string;
}) =>
  mainHttpClient.get('/v1/common/app/update-remind', {
    params: { version_code: versionCode, version_channel: versionChannel },
  });
