import { useEffect, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import {
  CLOSING_TIME,
  getOverlays,
  nextOverlayId,
  subscribeOverlays,
} from '@/core/overlays/overlays';

export const useOverlays = () => useSyncExternalStore(subscribeOverlays, getOverlays, getOverlays);

/** The id of the window that holds the app itself, under every modal window. */
export const ROOT_WINDOW = 0;

let openWindows: readonly number[] = [ROOT_WINDOW];
const listeners = new Set<() => void>();

const changeWindows = (next: readonly number[]) => {
  openWindows = next;
  for (const listener of [...listeners]) listener();
};

const subscribeWindows = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

const getWindows = () => openWindows;

/** The open windows, oldest first. Each stands above whatever was opened before it. */
export const useWindows = () => useSyncExternalStore(subscribeWindows, getWindows, getWindows);

/** Registers a modal window while it is open and returns its id. */
export const useOpenWindow = (open: boolean) => {
  const [id, setId] = useState<number>();
  useLayoutEffect(() => {
    if (!open) return;
    const own = nextOverlayId();
    setId(own);
    changeWindows([...openWindows, own]);
    return () => {
      setId(undefined);
      changeWindows(openWindows.filter((window) => window !== own));
    };
  }, [open]);
  return id;
};

/** Keeps the last view of a kind a moment after it has closed, so that it can fade out. */
export const useLingering = <Shown>(shown: Shown | undefined) => {
  const [last, setLast] = useState(shown);
  if (shown && shown !== last) setLast(shown);
  useEffect(() => {
    if (shown) return;
    const timer = setTimeout(() => setLast(undefined), CLOSING_TIME);
    return () => clearTimeout(timer);
  }, [shown]);
  return shown ?? last;
};
