/** A record as if the service had left out what it has no value for: screens have defaults for that. */
export const withoutNulls = (record: object) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== null));
