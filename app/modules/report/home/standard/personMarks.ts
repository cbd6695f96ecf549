import { appStorage } from '@/core/storage';

const keyOf = (name: string, personId = '') => `${name}${personId}`;

/** Whether something has been opened for a tested person; what can't be read counts as not yet. */
export const loadPersonMark = (name: string, personId?: string): Promise<boolean> =>
  appStorage.load({ key: keyOf(name, personId) }).then(Boolean, () => false);

/** Resolves with whether the mark is kept. */
export const savePersonMark = (name: string, personId?: string): Promise<boolean> =>
  appStorage.save({ key: keyOf(name, personId), data: true }).then(
    () => true,
    () => false,
  );
