import { useRef, useState } from 'react';

/** Ignores calls while an earlier one is still at work. For a field of a class. */
export const sendOnce = <Args extends unknown[]>(send: (...args: Args) => Promise<unknown>) => {
  let isSending = false;
  return async (...args: Args) => {
    if (isSending) return;
    isSending = true;
    try {
      await send(...args);
    } finally {
      isSending = false;
    }
  };
};

/** The same in a function component. */
export const useSendOnce = <Args extends unknown[]>(send: (...args: Args) => Promise<unknown>) => {
  const newest = useRef(send);
  newest.current = send;
  return useState(() => sendOnce((...args: Args) => newest.current(...args)))[0];
};
