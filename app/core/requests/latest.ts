import { shallowEqual } from 'react-redux';
import { stateStore } from '../state/store';

/** Two lists are the same subject when their entries are. */
export const isSameSubject = (one: unknown, other: unknown) =>
  Array.isArray(one) && Array.isArray(other) ? shallowEqual(one, other) : Object.is(one, other);

/**
 * For requests of which only the answer to what is asked now counts. The subject is whatever
 * `getSubject` reads (a person, a barcode, a list of both); without it every call is a new one, and
 * none outlives its session. A reply, or a failure, that comes after the subject has changed resolves
 * with nothing.
 *
 *     const newest = latest(() => getBarcode(stateStore.getState()));
 *     const reply = await newest(() => fetchReport(barcode));
 *     if (!reply) return;
 */
export const latest = (getSubject?: () => unknown) => {
  let calls = 0;
  const read = getSubject ?? (() => [calls, stateStore.getState().user.token]);

  return async <T>(send: () => Promise<T>): Promise<T | undefined> => {
    calls += 1;
    const subject = read();
    const isCurrent = () => isSameSubject(read(), subject);
    try {
      const reply = await send();
      return isCurrent() ? reply : undefined;
    } catch (error) {
      if (isCurrent()) throw error;
      return undefined;
    }
  };
};

/**
 * For requests about what the app itself changes. Whatever `getSubject` reads is another one after each
 * change: the reply to a question from before may not know of it yet, so it is asked again.
 *
 *     const upToDate = upToDateWith(() => stateStore.getState().familyTree);
 *     const reply = await upToDate(fetchFamilyTree);
 */
export const upToDateWith = (getSubject: () => unknown) => {
  const ask = async <Reply>(send: () => Promise<Reply>): Promise<Reply> => {
    const { token } = stateStore.getState().user;
    const subject = getSubject();
    const reply = await send();
    const isOld = getSubject() !== subject && stateStore.getState().user.token === token;
    return isOld ? ask(send) : reply;
  };
  return ask;
};

/**
 * For equal requests that write to one place: each caller gets an answer, but what comes after the
 * reply to a newer request must not write any more.
 *
 *     const inSequence = sequence();
 *     const mayWrite = inSequence();
 *     const reply = await fetchCount();
 *     if (mayWrite()) store(reply);
 */
export const sequence = () => {
  let started = 0;
  let written = 0;
  return () => {
    started += 1;
    const own = started;
    return () => {
      if (own < written) return false;
      written = own;
      return true;
    };
  };
};
