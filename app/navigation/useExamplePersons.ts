import { useEffect } from 'react';
import { fetchSampleSctList } from '@/core/api/personActions';
import { lacksExampleSelector } from '@/core/state/accountSelectors';
import { stateStore, useAppSelector } from '@/core/state/store';

const RETRY = 3000;

/** A link can lead whoever has no kit to the tabs, which have to show somebody's report. */
export const useExamplePersons = () => {
  // A session that ends leaves the tabs before there is a guest's own token.
  const areMissing = useAppSelector((state) => !!state.user.token && lacksExampleSelector(state));
  useEffect(() => {
    if (!areMissing) return;
    const load = () => void stateStore.dispatch(fetchSampleSctList());
    // A guest's first ones are on their way.
    if (!stateStore.getState().user.isGuest) load();
    const timer = setInterval(load, RETRY);
    return () => clearInterval(timer);
  }, [areMissing]);
};
