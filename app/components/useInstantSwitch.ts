import { useLayoutEffect, useRef, useState } from 'react';
import { inOrder } from '@/core/inOrder';
import { showFailure } from '@/core/overlays/showFailure';

interface Options {
  send: (id: string, isOn: boolean) => Promise<unknown>;
  show: (id: string, isOn: boolean) => void;
}

/**
 * For what a press turns on or off, such as a like. The press is told the state that shows; the new
 * one shows at once, and after the answer to the last press whatever the service holds.
 */
export const useInstantSwitch = (options: Options) => {
  const newest = useRef(options);
  useLayoutEffect(() => {
    newest.current = options;
  });
  const [press] = useState(() => {
    const inTurn = inOrder();
    const underWay = new Map<string, { stored: boolean; wanted: boolean; presses: number }>();
    return async (id: string, isShown: boolean) => {
      const state = underWay.get(id) ?? { stored: isShown, wanted: isShown, presses: 0 };
      underWay.set(id, state);
      // A second press may come before the first one shows.
      const isOn = !state.wanted;
      state.wanted = isOn;
      state.presses += 1;
      newest.current.show(id, isOn);
      try {
        await inTurn(() => newest.current.send(id, isOn));
        state.stored = isOn;
      } catch (error) {
        showFailure(error, '操作失败，请稍后重试');
      }
      state.presses -= 1;
      if (state.presses) return;
      underWay.delete(id);
      if (state.stored !== isOn) newest.current.show(id, state.stored);
    };
  });
  return press;
};
