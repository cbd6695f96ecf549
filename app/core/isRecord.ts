/** False for lists, error codes and nothing. */
export const isRecord = (value: unknown): value is Record<string, any> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** What of a list from outside can be read as records; nothing where there is no list. */
export const recordsOf = <Item = Record<string, any>>(value: unknown): Item[] =>
  Array.isArray(value) ? (value.filter(isRecord) as Item[]) : [];
