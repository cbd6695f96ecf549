import { showUpdateTips } from '@/components/showUpdateTips';
import { appConstants } from '@/core/constants';
import { environment } from '@/core/environment';
import { ADVANCED_PRODUCTS_V, reportConstants } from '@/core/products/products';
import { dlParse } from '@/navigation/deepLinks';
import { navigator } from '@/navigation/navigator';
import { reportCategoryMapV2 } from '@/navigation/reportModules';
import type { CategoryReportItem } from './types';

const { moduleMap } = reportConstants;

/** Opens the page that tells what a locked item holds. Returns false when it has no such page. */
export const openLockDetail = (
  { itemId, module = '', extras }: CategoryReportItem,
  categoryName: string,
  barcode: string,
) => {
  if (!extras?.showLockItemDetail || !Object.hasOwn(moduleMap, module)) return false;
  const page = `/report/${moduleMap[module as keyof typeof moduleMap]}/lock-detail/${itemId}`;
  navigator.push('buy/banner-webview', {
    // The page expects these as they are, not encoded.
    webUri: `${environment.webUrl}${page}?moduleName=${categoryName}&app_barcode=${barcode}`,
  });
  return true;
};

/** Opens the page of an item, or of the deep test that a row offers. */
export const openItemDetail = (
  { itemId, module = '', resultInfo, extras }: Omit<CategoryReportItem, 'itemStatus'>,
  further?: object,
) => {
  if (extras?.entryConfig) {
    const commodity = ADVANCED_PRODUCTS_V[itemId as keyof typeof ADVANCED_PRODUCTS_V];
    const activity = appConstants.productActivityMap.get(itemId);
    dlParse(
      `${environment.webUrl}/webview/ltv?commodityId=${commodity}&activityTag=${activity}&hideModal=true`,
    );
    return;
  }
  if (typeof itemId !== 'string') throw new Error('entryId应该是字符串');
  const entry = Object.hasOwn(reportCategoryMapV2, module)
    ? reportCategoryMapV2[module]
    : undefined;
  const target = entry?.detail?.({
    entryId: itemId,
    module,
    result: resultInfo?.result,
    ...further,
  });
  if (target) navigator.push(target);
  else showUpdateTips();
};
