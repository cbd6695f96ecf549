import { useSyncExternalStore } from 'react';

/**
 * The icons of the first screens are at hand; the others are loaded when the first of them is
 * drawn. `useIcon` gives undefined for an icon on its way and null for one that does not exist.
 */
export const createIconTable = <Icon>(
  first: Record<string, Icon>,
  loadRest: () => Promise<Record<string, Icon>>,
) => {
  let icons = first;
  let isComplete = false;
  let loading: Promise<void> | undefined;
  const listeners = new Set<() => void>();

  const find = (name: string) =>
    Object.hasOwn(icons, name) ? icons[name] : isComplete ? null : undefined;

  const load = () => {
    loading ??= loadRest().then(
      (rest) => {
        icons = { ...first, ...rest };
        isComplete = true;
        for (const listener of listeners) listener();
      },
      // Offline, for instance: the next icon that is mounted tries again.
      () => {
        loading = undefined;
      },
    );
    return loading;
  };

  const subscribe = (listener: () => void) => {
    listeners.add(listener);
    void load();
    return () => listeners.delete(listener);
  };
  const stayAsIs = () => () => {};

  return {
    useIcon: (name: string) =>
      useSyncExternalStore(find(name) === undefined ? subscribe : stayAsIs, () => find(name)),
    /** Loads the others before one of them is drawn, so that it is there at once. */
    prepare: load,
  };
};
