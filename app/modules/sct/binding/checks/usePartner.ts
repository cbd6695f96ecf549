import { useEffect, useState } from 'react';
import { setCheckProgressInfo } from '@/core/api/sampleActions';
import { fetchBarcodeProductsInfo } from '@/core/api/samples';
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

/** Asks anew about the kit being bound. What is known stays when the answer lacks the steps. */
const lookUpAgain = async () => {
  const { barcode } = sctStore.bindingSctData;
  const outcome = await fetchBarcodeProductsInfo(barcode);
  const isStill = sctStore.bindingSctData.barcode === barcode;
  if (isStill && 'data' in outcome && outcome.data?.configs) {
    stateStore.dispatch(setCheckProgressInfo(outcome.data));
  }
  return outcome;
};

/** What the service knows of the partner now; the partner may have corrected it. */
export const usePartner = () => {
  const [partner, setPartner] = useState<Partner>();
  const [hasFailed, setHasFailed] = useState(false);

  const load = async () => {
    setHasFailed(false);
    const outcome = await lookUpAgain();
    const found = 'data' in outcome ? toPartner(outcome.data ?? undefined) : undefined;
    setPartner(found);
    setHasFailed(!found);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, and when the user asks again
  useEffect(() => void load(), []);

  return { partner, hasFailed, retry: load };
};
