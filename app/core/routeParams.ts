// Route parameters come from links and web pages too, where a number is often text and the other
// way round. Whatever can't be read as the wanted kind counts as absent.

export const textParam = (value: unknown): string | undefined => {
  if (typeof value === 'string') return value;
  return Number.isFinite(value) ? String(value) : undefined;
};

export const numberParam = (value: unknown): number | undefined => {
  const number = typeof value === 'string' && value.trim() ? Number(value) : value;
  return Number.isFinite(number) ? (number as number) : undefined;
};

export const flagParam = (value: unknown): boolean | undefined => {
  if (typeof value === 'boolean') return value;
  const text = textParam(value);
  if (text === 'true' || text === '1') return true;
  return text === 'false' || text === '0' ? false : undefined;
};
