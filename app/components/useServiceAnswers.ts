import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { appEvents, eventType } from '@/core/appEvents';

/**
 * Loads anew once the service answers after a change whose result was open. A screen below waits until
 * it comes to the front: the one above may still work with what it holds.
 */
export const useServiceAnswers = (reload: () => unknown) => {
  const screen = useContext(NavigationContext);
  useEffect(() => {
    let isDue = false;
    const reloadInFront = () => {
      isDue = !(screen?.isFocused() ?? true);
      if (!isDue) void reload();
    };
    const subscription = appEvents.on(eventType.serviceAnswers, reloadInFront);
    const leave = screen?.addListener('focus', () => isDue && reloadInFront());
    return () => {
      subscription.remove();
      leave?.();
    };
  }, [screen, reload]);
};
