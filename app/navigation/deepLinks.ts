import { alertService } from '@/core/overlays/alertService';
import { getUrlParams, isPrivateURL, pageJump } from '@/core/utils';
import { device } from '@/platform/device';
import { navigator } from './navigator';
import { hasRoute, tabStack } from './routes';

export const showError = () =>
  alertService.alert('', '当前版本暂不支持，请升级到最新版本App后重试', [{ text: '知道了' }]);

/**
 * Opens a link from outside: a page of the service in the in-app web page, a route key as its
 * screen. Links in the server's own vocabulary are not understood yet and say so.
 */
export const dlParse = (link?: string, extraParams: Record<string, any> = {}) => {
  if (!link) return;
  if (Number(getUrlParams(link).minVersion) > device.buildNumber) {
    showError();
  } else if (isPrivateURL(link)) {
    navigator.push('buy/banner-webview', { webUri: link, extraParam: extraParams });
  } else if (link.startsWith('kl://dl') && hasRoute(/^kl:\/\/dl\/([^?#]*)/.exec(link)?.[1])) {
    pageJump(link, extraParams, tabStack);
  } else if (link.includes('://dl/')) {
    showError();
  }
};
