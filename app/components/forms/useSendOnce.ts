import { useRef } from 'react';

/** Ignores calls while an earlier one is still at work. */
export const useSendOnce = <Args extends unknown[]>(send: (...args: Args) => Promise<unknown>) => {
  const isSending = useRef(false);
  return async (...args: Args) => {
    if (isSending.current) return;
    isSending.current = true;
    try {
      await send(...args);
    } finally {
      isSending.current = false;
    }
  };
};
