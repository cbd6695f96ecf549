import type { Message } from '@/core/api/messages';
import { alertService } from '@/core/overlays/alertService';
import { dlParse } from '@/navigation/deepLinks';
import { navigator } from '@/navigation/navigator';

const askForUpgrade = () =>
  alertService.alert('', '当前版本暂不支持查看此类消息，请升级到最新版本App进行查看', [
    { text: '知道了' },
  ]);

const openWebTarget = ({ type, category, url = '', title }: Message['webviewInfo'] = {}) => {
  if (type === 'DEEPLINK') dlParse(url);
  else if (category === 'ANCESTRY') {
    navigator.push('report/detail/webview', { webUri: url, ancestorUrl: url, title });
  } else if (category === 'MARKETIING') navigator.push('buy/banner-webview', { webUri: url });
  else askForUpgrade();
};

export const openRelatives = (barcode?: string) =>
  navigator.push('generelation/list', { barcode, from: 'messageCenter' });

/** Opens what a notice tells of. */
export const openNotice = ({ type, userId: barcode, topicId, relatedId, webviewInfo }: Message) => {
  const id = topicId || relatedId;
  switch (type) {
    case 7:
      return openRelatives(barcode);
    case 8:
    case 9:
    case 15:
      return navigator.push('generelation/detail', { id, barcode, relatedId: id });
    case 17:
      return navigator.push('ancestor/gene-origin/list', { barcode });
    default:
      return openWebTarget(webviewInfo);
  }
};
