import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { showOutcome } from '@/core/requests/showOutcome';

/**
 * Loads anew after a change whose result is open, until `reload` has come: it resolves with false, or
 * rejects, while it hasn't. A screen below waits until it comes to the front: the one above may still
 * work with what it holds. What `isMissing` then may be there by now: bought, or published.
 */
export const useServiceAnswers = (reload: () => Promise<unknown>, isMissing?: () => boolean) => {
  const screen = useContext(NavigationContext);
  useEffect(() => {
    const { resume, end } = showOutcome(reload, () => screen?.isFocused() ?? true);
    const leave = screen?.addListener('focus', () => {
      if (!resume() && isMissing?.()) void reload();
    });
    return () => {
      leave?.();
      end();
    };
  }, [screen, reload, isMissing]);
};
