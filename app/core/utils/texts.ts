/** The width of a text, where a Chinese character takes the room of two letters. */
export const getCharNum = (value?: unknown) =>
  String(value ?? '').replace(/[\u0100-\uFFFF]/g, '--').length;

export const checkBeyondMaxWord = (text = '', limit = 20) => getCharNum(text) > limit;

/** Cuts a text to a width, counted in Chinese characters, or in letters when not `doubled`. */
export const ellipsis = (text: string, width = 5, doubled = true) => {
  const trimmed = text?.trim();
  if (!trimmed) return text && trimmed;
  const budget = doubled ? width * 2 : width;
  let taken = 0;
  for (let end = 0; end < trimmed.length; end += 1) {
    taken += getCharNum(trimmed[end]);
    if (taken > budget) {
      // Half an emoji would show as a broken character.
      return `${trimmed.slice(0, end).replace(/[\uD800-\uDBFF]$/, '')}...`;
    }
  }
  return trimmed;
};

export const phoneNumberEncode = (phoneNumber?: string | number) =>
  String(phoneNumber ?? '').replace(/(\d{3})\d{4}(\d{4})/, '$1****$2');

/** Removes a part from a text wherever it stands, except for the last place. */
export const filterCharKeepLast = (text: string, part: string) => {
  const last = text.lastIndexOf(part);
  return last < 0 ? text : text.slice(0, last).replaceAll(part, '') + text.slice(last);
};

/** Texts of the service write a line break as a backslash and an n. */
export const convertNewLine = <Text extends string | null | undefined>(text: Text) =>
  text ? text.replaceAll('\\n', '\n') : text;

/** Decodes a part of an address; a text that isn't encoded properly stays as it is. */
export const safeDecode = (text: string) => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
};
