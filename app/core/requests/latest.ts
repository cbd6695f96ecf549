/**
 * For requests of which only the answer to what is asked now counts. The subject is whatever
 * `getSubject` reads (a person, a barcode, a search text); without it every call is a new one. A
 * reply, or a failure, that comes after the subject has changed resolves with nothing.
 *
 *     const newest = latest(() => getBarcode(stateStore.getState()));
 *     const reply = await newest(() => fetchReport(barcode));
 *     if (!reply) return;
 */
export const latest = (getSubject?: () => unknown) => {
  let calls = 0;
  const read = getSubject ?? (() => calls);

  return async <T>(send: () => Promise<T>): Promise<T | undefined> => {
    calls += 1;
    const subject = read();
    const isCurrent = () => Object.is(read(), subject);
    try {
      const reply = await send();
      return isCurrent() ? reply : undefined;
    } catch (error) {
      if (isCurrent()) throw error;
      return undefined;
    }
  };
};
