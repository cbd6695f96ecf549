/** Nothing to show: no value, nothing in it, or the code that a failed request has left. */
export const isEmptyData = (data: unknown): boolean =>
  !data || typeof data !== 'object' || Object.keys(data).length === 0;
