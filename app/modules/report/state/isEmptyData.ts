/**
 * Nothing to show: no value, nothing in it but fields without one, or the code that a failed request has
 * left.
 */
export const isEmptyData = (data: unknown): boolean =>
  !data ||
  typeof data !== 'object' ||
  Object.values(data).every((value) => value === undefined || value === null);
