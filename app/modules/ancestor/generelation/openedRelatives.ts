import { useEffect } from 'react';
import { appEvents, eventType } from '@/core/appEvents';
import type { GeneRelationship } from '../api/relatives';

/** The service knows now that the user has seen this match. */
export const markRelativeOpened = (id: string) => appEvents.emit(eventType.relativeOpened, id);

/** Takes the red dot off whoever has been opened, from wherever that was. `update` is the list's. */
export const useOpenedRelatives = (
  update: (change: (list: GeneRelationship[]) => GeneRelationship[]) => void,
) =>
  useEffect(() => {
    const subscription = appEvents.on(eventType.relativeOpened, (id: string) =>
      update((list) => list.map((one) => (one.id === id ? { ...one, hasRedDot: false } : one))),
    );
    return () => subscription.remove();
  }, [update]);
