import { setCheckProgressInfo } from '@/core/api/sampleActions';
import { fetchBarcodeProductsInfo } from '@/core/api/samples';
import { stateStore } from '@/core/state/store';
import { sctStore } from '@/core/stores/SctStore';

/** Asks anew about the kit being bound. What is known stays when the answer lacks the steps. */
export const lookUpAgain = async () => {
  const { barcode } = sctStore.bindingSctData;
  const outcome = await fetchBarcodeProductsInfo(barcode);
  const isStill = sctStore.bindingSctData.barcode === barcode;
  if (isStill && 'data' in outcome && outcome.data?.configs) {
    stateStore.dispatch(setCheckProgressInfo(outcome.data));
  }
  return outcome;
};
