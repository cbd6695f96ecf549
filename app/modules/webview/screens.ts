import { lazyComponent } from '@/components/lazyComponent';
import type { ScreenTable } from '@/navigation/routes';

const webPage = lazyComponent(() => import('./WebPage'), 'WebPage');
const personPage = lazyComponent(() => import('./PersonPage'), 'PersonPage');

export const webScreens = {
  'buy/banner-webview': personPage,
  'newuser/web-page': webPage,
  'usercenter/legal': webPage,
  'usercenter/account-safe/account-cancellation': webPage,
  'ancestor/gene-origin/split-tree': personPage,
  'report/detail/webview': personPage,
  'v2/report/disease/detail': personPage,
  'v2/report/trait/detail': personPage,
  'v2/report/inherit/detail': personPage,
  'v2/report/nutrition/detail': personPage,
  'v2/report/drug/detail': personPage,
  'v2/report/fitness/detail': personPage,
  'v2/report/tumor/detail': personPage,
} satisfies ScreenTable;
