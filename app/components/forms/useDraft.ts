import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import { userWork } from '@/core/state/userWork';
import { navigator } from '@/navigation/navigator';

/** What each open page writes, by its key. */
const written = new Map<string | undefined, string>();

/**
 * What is being written, kept only as long as the screen is open. When an expired session closes it,
 * the same user goes on where he was. Also gives what closes the page, and any that a notification has
 * opened for the same draft.
 */
export const useDraft = <Draft>(name: string) => {
  const [work] = useState(() => userWork<Draft>(`draft ${name}`));
  const [first] = useState(work.read);
  const key = useContext(NavigationRouteContext)?.key;
  useEffect(() => {
    written.set(key, name);
    return () => {
      written.delete(key);
      // Once the session has ended there is nobody whose draft could be forgotten.
      work.forget();
    };
  }, [work, key, name]);
  const close = () => {
    // A page that is opened while this one still slides away begins empty.
    work.forget();
    navigator.closeScreens((route) => written.get(route.key) === name);
  };
  return [first, work.keep, close] as const;
};
