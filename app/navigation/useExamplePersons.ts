import { useEffect } from 'react';
import { fetchSampleSctList } from '@/core/api/personActions';
import { isNoBarcodeUserSelector } from '@/core/state/accountSelectors';
import { stateStore, useAppSelector } from '@/core/state/store';

const RETRY = 3000;

/** A link can lead an account without a kit to the tabs, which have to show somebody's report. */
export const useExamplePersons = () => {
  const areMissing = useAppSelector(
    (state) =>
      isNoBarcodeUserSelector(state) &&
      // The account's own persons are known: there are none.
      !!state.user.detectionPersons.list &&
      !state.user.currentPersonId,
  );
  useEffect(() => {
    if (!areMissing) return;
    const load = () => void stateStore.dispatch(fetchSampleSctList());
    load();
    const timer = setInterval(load, RETRY);
    return () => clearInterval(timer);
  }, [areMissing]);
};
