import { setStringAsync } from 'expo-clipboard';
import { alertService } from '@/core/overlays/alertService';

export const HARMONY_SHARE_TYPE = { URL: 'url', IMAGE: 'image', FILE: 'file' } as const;

const system = '当前为鸿蒙系统卓易通环境';

const texts: Record<string, string | undefined> = {
  url: `${system}，暂不支持微信分享，链接已复制到剪切板，您可自行到微信中粘贴分享`,
  image: `${system}，暂不支持微信分享，请使用截图分享`,
  file: `${system}，暂不支持微信文件分享`,
};

const notify = (text: string, onPress: () => void) =>
  alertService.alert('提示', text, [{ text: '知道了', onPress }]);

/** Some handsets run the app in a compatibility environment, from where nothing can be shared. */
export const showHarmonyShareDialog = (type: string, link?: string, callback?: () => void) =>
  notify(texts[type] ?? texts.file!, () => {
    if (type === HARMONY_SHARE_TYPE.URL && link) setStringAsync(link).catch(() => {});
    callback?.();
  });

export const showHarmonyShareUrlDialog = (link?: string, callback?: () => void) =>
  showHarmonyShareDialog(HARMONY_SHARE_TYPE.URL, link, callback);

export const showHarmonyShareImageDialog = (callback?: () => void) =>
  showHarmonyShareDialog(HARMONY_SHARE_TYPE.IMAGE, undefined, callback);

export const showHarmonySaveImageDialog = (callback?: () => void) =>
  notify(`${system}，保存后请到「卓易通」-「文件互传」中查看`, () => callback?.());
