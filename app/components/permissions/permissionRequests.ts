import { device } from '@/platform/device';
import { checkPermission, type Permission, requestPermission } from '@/platform/permissions';
import { openAppSettings } from '@/platform/systemLinks';
import { askUser, noAnswer } from './askUser';

interface Kind {
  permission: Permission;
  reason: string;
  /** As the system's settings call it. */
  name: string;
}

const camera: Kind = {
  permission: 'camera',
  reason: 'Kelpa需要获取相机权限，用于扫码绑定，拍照上传，更换头像、实名认证等场景',
  name: '相机',
};

const location: Kind = {
  permission: 'location',
  reason: 'Kelpa需要获取位置权限，用于协助您快速定位您的所在地',
  name: '位置',
};

const writeStorage: Kind = {
  permission: 'writeStorage',
  reason: 'Kelpa需要获取存储权限，用于保存图片、照片、文件等到您的设备',
  name: '存储',
};

const storage: Kind = {
  permission: 'readStorage',
  reason: 'Kelpa需要获取存储权限，用于在您的设备上传或保存图片、照片、文件等',
  name: '存储',
};

const media: Kind = {
  permission: 'mediaImages',
  reason: 'Kelpa需要获取媒体图片权限，用于在您的设备上传或保存图片、照片等',
  name: '媒体图片',
};

const refuse = () => Promise.reject(false);

const requestOnePermission = async ({ permission, reason, name }: Kind): Promise<true> => {
  // iOS asks by itself for everything else.
  if (device.os === 'ios' && permission !== 'camera') return true;
  const known = await checkPermission(permission).catch(refuse);
  if (known === 'granted') return true;
  if (!(await askUser('权限申请说明', reason, '确认'))) return refuse();

  const answer = await requestPermission(permission).catch(refuse);
  if (answer === 'granted') return true;
  if (answer !== 'blocked') return refuse();
  const hint = `因没有${name}权限，无法使用该功能，请前往设置开启权限。路径：设置>应用>Kelpa>权限>${name}`;
  if (!(await askUser('温馨提示', hint, '开启权限'))) return refuse();
  openAppSettings().catch(() => {});
  return noAnswer();
};

/**
 * Each explains itself, asks the system and resolves with true or rejects with false. Once the user
 * has gone to the system's settings there is no answer: check again when the app comes back.
 */
export const permissionRequests = {
  requestCameraPermission: () => requestOnePermission(camera),
  requestLocationPermission: () => requestOnePermission(location),
  requestWriteStoragePermission: () => requestOnePermission(writeStorage),
  requestStoragePermission: () => requestOnePermission(storage),
  requestMediaPermission: () => requestOnePermission(media),

  /** Without an explanation. */
  requestPhoneStatePermission: async (): Promise<true> => {
    if (device.os === 'ios') return true;
    const answer = await requestPermission('phoneState').catch(refuse);
    return answer === 'granted' || refuse();
  },
};
