import { useEffect, useState } from 'react';
import { fetchBarcodeProductsInfo, setCheckProgressInfo } from '@/core/api/sampleActions';
import type { CheckProgressInfo } from '@/core/sampleTypes';
import { stateStore } from '@/core/state/store';
import { sctStore } from '@/core/stores/SctStore';

interface Partner {
  fullName: string;
  sex: 0 | 1;
  barcode: string;
}

/** Without the sex nothing can be confirmed. */
const toPartner = ({ coupleBarcode }: CheckProgressInfo = {}): Partner | undefined => {
  const { fullName = '', sex, barcode = '' } = coupleBarcode ?? {};
  return barcode && (sex === 0 || sex === 1) ? { fullName, sex, barcode } : undefined;
};

/** What the service knows of the partner now; the partner may have corrected it. */
export const usePartner = () => {
  const [partner, setPartner] = useState<Partner>();
  const [hasFailed, setHasFailed] = useState(false);

  const load = async () => {
    setHasFailed(false);
    const { dispatch, getState } = stateStore;
    const known = getState().user.checkProgressInfo;
    const { barcode } = sctStore.bindingSctData;
    const lookup = dispatch(fetchBarcodeProductsInfo(barcode));
    // The steps that remain stand in it, which whoever goes back meanwhile needs too.
    const keepSteps = () => {
      const isLost = !getState().user.checkProgressInfo.configs;
      if (isLost && sctStore.bindingSctData.barcode === barcode) {
        dispatch(setCheckProgressInfo(known));
      }
    };
    keepSteps();
    const outcome = await lookup;
    const found = 'data' in outcome ? toPartner(outcome.data ?? undefined) : undefined;
    keepSteps();
    setPartner(found);
    setHasFailed(!found);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, and when the user asks again
  useEffect(() => void load(), []);

  return { partner, hasFailed, retry: load };
};
