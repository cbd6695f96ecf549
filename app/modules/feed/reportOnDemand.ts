import { showUpdateTips } from '@/components/showUpdateTips';
import { stateStore } from '@/core/state/store';
import { navigator } from '@/navigation/navigator';

// The home is the app's first screen: what belongs to the reports is loaded when it is wanted.

/** Opens an item of the health report, in the form that the kit's product has. */
export const openReportItem = async (module: string, entryId = '', currentBarcode = '') => {
  const { getReportDetailRoute } = await import('@/modules/report/reportModules');
  const entry = getReportDetailRoute(module, currentBarcode);
  if (entry) navigator.push(entry.detailRoute, { entryId, module, currentBarcode });
  else showUpdateTips();
};

/** A failure leaves the cards that are known. */
export const reloadGeneCards = async () => {
  const { fetchGeneCard } = await import('@/modules/report/state/reportHome');
  await stateStore.dispatch(fetchGeneCard(true)).catch(() => {});
};
