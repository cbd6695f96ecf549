import { postChannelInfo } from '@/core/api/logs';
import { screenMetrics } from '@/core/screenMetrics';
import { appStorage } from '@/core/storage';
import { device, getDeviceId } from '@/platform/device';
import { getDeviceIdentifiers } from '@/platform/deviceIdentifiers';
import { channelName } from '@/platform/distribution';

const key = 'postChannelInfoV1';

/** Reports where this installation comes from, again when the device names itself differently. */
export const submitChannelInfo = async (): Promise<void> => {
  const reported = await appStorage.load<Record<string, string>>({ key }).catch(() => undefined);
  const [deviceId, { idfa, imei, mac, imsi }] = await Promise.all([
    getDeviceId(),
    getDeviceIdentifiers(),
  ]);
  const identifiers: Record<string, string> = device.os === 'ios' ? { idfa } : { imei, mac, imsi };
  const isKnown = Object.entries(identifiers).every(([name, value]) => reported?.[name] === value);
  if (isKnown) return;

  const { width, height } = screenMetrics.window;
  const info = {
    mobileResolution: `${width}x${height}`,
    deviceId,
    ...(device.os !== 'ios' && { ticket: channelName }),
    ...identifiers,
  };
  await postChannelInfo(info);
  await appStorage.save({ key, data: info });
};
