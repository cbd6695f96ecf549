import { lazyComponent } from '@/components/lazyComponent';
import type { ScreenTable } from '@/navigation/routes';

const webPage = lazyComponent(() => import('./WebPage'), 'WebPage');

export const webScreens: ScreenTable = {
  'buy/banner-webview': webPage,
  'newuser/web-page': webPage,
  'usercenter/legal': webPage,
  'usercenter/account-safe/account-cancellation': webPage,
  'ancestor/gene-origin/split-tree': webPage,
  'report/detail/webview': webPage,
  'v2/report/disease/detail': webPage,
  'v2/report/trait/detail': webPage,
  'v2/report/inherit/detail': webPage,
  'v2/report/nutrition/detail': webPage,
  'v2/report/drug/detail': webPage,
  'v2/report/fitness/detail': webPage,
  'v2/report/tumor/detail': webPage,
};
