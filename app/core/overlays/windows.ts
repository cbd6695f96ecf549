import { nextOverlayId } from './overlays';

/** The id of the window that holds the app itself, under every modal window. */
export const ROOT_WINDOW = 0;

let openWindows: readonly number[] = [ROOT_WINDOW];
const listeners = new Set<() => void>();

const changeWindows = (next: readonly number[]) => {
  openWindows = next;
  for (const listener of [...listeners]) listener();
};

/** Oldest first: each stands above whatever was opened before it. */
export const getWindows = () => openWindows;

export const subscribeWindows = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

export const openWindow = () => {
  const id = nextOverlayId();
  changeWindows([...openWindows, id]);
  return id;
};

export const closeWindow = (id: number) =>
  changeWindows(openWindows.filter((window) => window !== id));
