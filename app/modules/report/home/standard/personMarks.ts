import { appStorage } from '@/core/storage';

const known = new Map<string, boolean>();

const keyOf = (name: string, personId = '') => `${name}${personId}`;

/** Whether something has been opened for a tested person; what can't be read counts as not yet. */
export const loadPersonMark = async (name: string, personId?: string): Promise<boolean> => {
  const key = keyOf(name, personId);
  const mark = await appStorage.load({ key }).then(Boolean, () => false);
  known.set(key, mark);
  return mark;
};

/** The mark as last loaded or saved, so that a card is complete when it is first drawn. */
export const peekPersonMark = (name: string, personId?: string) => known.get(keyOf(name, personId));

/** Resolves with whether the mark is kept. */
export const savePersonMark = async (name: string, personId?: string): Promise<boolean> => {
  const key = keyOf(name, personId);
  try {
    await appStorage.save({ key, data: true });
  } catch {
    return false;
  }
  known.set(key, true);
  return true;
};
