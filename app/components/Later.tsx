import { type ReactNode, useEffect, useState } from 'react';

interface Props {
  /** Keeps its place until then. */
  before?: ReactNode;
  children: ReactNode;
}

/**
 * For what lies below the first screenful: it is drawn when that already shows. A transition of
 * React's own would start anew with each picture that arrives, and wait for the last. An effect alone
 * may run before the first frame: when something on the page measures itself.
 */
export const Later = ({ before, children }: Props) => {
  const [isTime, setIsTime] = useState(false);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const frame = requestAnimationFrame(() => {
      timer = setTimeout(() => setIsTime(true));
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, []);
  return isTime ? children : before;
};
