import { stateStore } from '@/core/state/store';

/** A failure leaves the cards that are known. */
export const reloadGeneCards = async () => {
  // The home is the app's first screen: what belongs to the reports is loaded when it is wanted.
  const { fetchGeneCard } = await import('@/modules/report/state/reportHome');
  await stateStore.dispatch(fetchGeneCard(true)).catch(() => {});
};
