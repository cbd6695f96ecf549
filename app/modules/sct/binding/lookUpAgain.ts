import { fetchBarcodeProductsInfo, setCheckProgressInfo } from '@/core/api/sampleActions';
import { stateStore } from '@/core/state/store';
import { sctStore } from '@/core/stores/SctStore';

const { dispatch, getState } = stateStore;

/**
 * Asks anew about the kit that is being bound. The steps that remain stand in what is known of it:
 * they stay until there is an answer, and when there is none.
 */
export const lookUpAgain = async (known = getState().user.checkProgressInfo) => {
  const { barcode } = sctStore.bindingSctData;
  const keepSteps = () => {
    const isLost = !getState().user.checkProgressInfo.configs;
    if (isLost && sctStore.bindingSctData.barcode === barcode)
      dispatch(setCheckProgressInfo(known));
  };
  const lookup = dispatch(fetchBarcodeProductsInfo(barcode));
  keepSteps();
  const outcome = await lookup;
  keepSteps();
  return outcome;
};
