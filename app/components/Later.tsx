import { type ReactNode, useEffect, useState } from 'react';

/**
 * For what lies below the first screenful: it is drawn when that already shows. A transition of
 * React's own would start anew with each picture that arrives, and wait for the last.
 */
export const Later = ({ children }: { children: ReactNode }) => {
  const [isTime, setIsTime] = useState(false);
  useEffect(() => setIsTime(true), []);
  return isTime && children;
};
