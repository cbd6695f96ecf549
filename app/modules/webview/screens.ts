import { lazyComponent } from '@/components/lazyComponent';
import type { ScreenTable } from '@/navigation/routes';

const webPage = lazyComponent(() => import('./WebPage'), 'WebPage');
const resultPage = lazyComponent(() => import('./ResultPage'), 'ResultPage');

export const webScreens = {
  'buy/banner-webview': webPage,
  'newuser/web-page': webPage,
  'usercenter/legal': webPage,
  'usercenter/account-safe/account-cancellation': webPage,
  'ancestor/gene-origin/split-tree': resultPage,
  'report/detail/webview': resultPage,
  'v2/report/disease/detail': resultPage,
  'v2/report/trait/detail': resultPage,
  'v2/report/inherit/detail': resultPage,
  'v2/report/nutrition/detail': resultPage,
  'v2/report/drug/detail': resultPage,
  'v2/report/fitness/detail': resultPage,
  'v2/report/tumor/detail': resultPage,
} satisfies ScreenTable;
