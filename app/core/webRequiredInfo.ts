import { getDeviceId, getUserAgent } from '@/platform/device';

/** What the headers of web pages need at once; absent until start-up has read it. */
export const webRequiredInfo: { deviceId?: string; userAgent?: string } = {};

export const setWebRequiredInfo = async (): Promise<void> => {
  try {
    const [deviceId, userAgent] = await Promise.all([getDeviceId(), getUserAgent()]);
    Object.assign(webRequiredInfo, { deviceId, userAgent });
  } catch {}
};
