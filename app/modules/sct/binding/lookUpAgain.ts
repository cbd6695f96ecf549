import { setCheckProgressInfo } from '@/core/api/sampleActions';
import { fetchBarcodeProductsInfo } from '@/core/api/samples';
import { stateStore } from '@/core/state/store';
import { sctStore } from '@/core/stores/SctStore';

/** Asks anew about the kit that is being bound. What is known stays unless there is an answer. */
export const lookUpAgain = async () => {
  const { barcode } = sctStore.bindingSctData;
  const outcome = await fetchBarcodeProductsInfo(barcode);
  const isStill = sctStore.bindingSctData.barcode === barcode;
  if (isStill && 'data' in outcome && outcome.data) {
    stateStore.dispatch(setCheckProgressInfo(outcome.data));
  }
  return outcome;
};
