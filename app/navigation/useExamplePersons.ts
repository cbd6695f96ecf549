import { useEffect } from 'react';
import { fetchSampleSctList } from '@/core/api/personActions';
import { keepTrying } from '@/core/requests/keepTrying';
import { lacksExampleSelector } from '@/core/state/accountSelectors';
import { stateStore, useAppSelector } from '@/core/state/store';

/** A link can lead whoever has no kit to the tabs, which have to show somebody. */
export const useExamplePersons = () => {
  // A session that ends leaves the tabs before there is a guest's own token.
  const areMissing = useAppSelector((state) => !!state.user.token && lacksExampleSelector(state));
  useEffect(() => {
    if (!areMissing) return;
    let isOver = false;
    const load = async () => {
      const failure = !isOver && (await stateStore.dispatch(fetchSampleSctList()));
      if (failure) throw failure;
    };
    // A guest's first ones are on their way.
    if (!stateStore.getState().user.isGuest) load().catch(() => {});
    void keepTrying(load);
    return () => {
      isOver = true;
    };
  }, [areMissing]);
};
