import { getDetectionPersonListV2Light, getPersonDetail } from '@/core/api/persons';
import { bindSharePerson } from '@/core/api/shares';
import { sendSurely } from '@/core/requests/sendSurely';
import { isCodeIn, resultCodes } from '@/core/resultCodes';
import { getDetectionPersonsSelector } from '@/core/state/selectors';
import { stateStore } from '@/core/state/store';

/** Somebody who is shared with this account and was not when it was last asked. */
const findNewlyShared = async () => {
  const { isEnd, list: paged = [] } = getDetectionPersonsSelector(stateStore.getState());
  // Among persons on pages still to come nobody can tell who is new.
  if (!isEnd) return undefined;
  const known = new Set(paged.map(({ id }) => id));
  const { data } = await getDetectionPersonListV2Light();
  const added = data?.list?.find(({ id, share }) => share?.isShare && !known.has(id));
  return added && (await getPersonDetail(added.id)).data;
};

/** Adds the person behind the ticket of a scanned code to the account. */
export const takeOver = sendSurely({
  send: async (ticket: string) => (await bindSharePerson(ticket)).data,
  find: findNewlyShared,
  onEarlier: (person) => person,
  isFinal: ({ errorCode }) => !isCodeIn(resultCodes.HAS_AUTHED, errorCode),
  getSubject: (ticket) => ticket,
});
