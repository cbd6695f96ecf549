import { showUpdateTips } from '@/components/showUpdateTips';
import { navigator } from '@/navigation/navigator';
import { getReportDetailRoute } from '@/navigation/reportModules';

interface UpdatedItem {
  entryId: string;
  module: string;
  chineseName?: string;
}

/** Opens an item in the report of the barcode whose log names it. */
export const openUpdatedItem = (item: UpdatedItem, barcode: string) => {
  const entry = getReportDetailRoute(item.module, barcode);
  // The native pages know the barcode by one name, the web page by the other.
  if (entry) navigator.push(entry.detailRoute, { ...item, currentBarcode: barcode, barcode });
  else showUpdateTips();
};
