import { device } from '@/platform/device';
import { hotUpdateInfo } from './hotUpdateInfo';

/** The installed version as users read it, with that of the script package. */
export const versionText = `版本号 V${device.appVersion}-${hotUpdateInfo.hotUpdateVersion}`;
