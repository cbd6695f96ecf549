import { useEffect, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { CLOSING_TIME, getOverlays, subscribeOverlays } from '@/core/overlays/overlays';
import { closeWindow, getWindows, openWindow, subscribeWindows } from '@/core/overlays/windows';

export const useOverlays = () => useSyncExternalStore(subscribeOverlays, getOverlays, getOverlays);

/** The open windows, oldest first. */
export const useWindows = () => useSyncExternalStore(subscribeWindows, getWindows, getWindows);

/** Registers a modal window while it is open and returns its id. */
export const useOpenWindow = (open: boolean) => {
  const [id, setId] = useState<number>();
  useLayoutEffect(() => {
    if (!open) return;
    const own = openWindow();
    setId(own);
    return () => {
      setId(undefined);
      closeWindow(own);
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
