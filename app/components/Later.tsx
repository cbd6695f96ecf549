import { type ReactNode, useDeferredValue } from 'react';

/** For what lies below the first screenful: it is drawn when that already shows and takes touches. */
export const Later = ({ children }: { children: ReactNode }) =>
  useDeferredValue(true, false) && children;
