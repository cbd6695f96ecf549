import type { AppState, UserState } from './types';

/** True also for somebody without any person at all. */
export const hasOnlySamplePersons = ({ sctPersonList, detectionPersons }: UserState) =>
  !detectionPersons?.list?.length &&
  (sctPersonList ?? []).every(({ isSampleReport }) => isSampleReport);

export const isLoginSelector = ({ user }: AppState) => Boolean(user.token) && !user.isGuest;

export const guestOrNoSctSelector = ({ user }: AppState) =>
  user.isGuest || hasOnlySamplePersons(user);

/** A logged-in account that has no kit of its own yet. */
export const isNoBarcodeUserSelector = (state: AppState) =>
  isLoginSelector(state) && hasOnlySamplePersons(state.user);

/** Guests and accounts without a kit look at an example, who isn't there yet. */
export const lacksExampleSelector = (state: AppState) => {
  const { isGuest, currentPersonId, detectionPersons } = state.user;
  // An account's own persons have to be known: there are none.
  const hasNobody = isGuest || (isNoBarcodeUserSelector(state) && !!detectionPersons.isEnd);
  return hasNobody && !currentPersonId;
};

/** The account's own number: a login brings it under the second name. */
export const ownPhoneSelector = ({ user }: AppState) => user.phoneNumber || user.phone || '';

/** Neither another person nor another barcode has been chosen. */
export const isSameChoice = (one: UserState, other: UserState) =>
  one.currentPersonId === other.currentPersonId && one.currentBarcode === other.currentBarcode;
