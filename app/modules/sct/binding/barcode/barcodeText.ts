/** 11 digits in groups of three, four and four. The hyphens belong to the barcode everywhere. */
export const BARCODE_LENGTH = 13;

/** Puts the hyphens into a barcode that was scanned or handed over. */
export const formatBarcode = (barcode = '') => {
  if (barcode.length === BARCODE_LENGTH) return barcode;
  return [barcode.slice(0, 3), barcode.slice(3, 7), barcode.slice(7)].filter(Boolean).join('-');
};

/** Adds the hyphens while the barcode is typed; a deletion stays as it is. */
export const followTyping = (shown: string, typed: string) => {
  if (typed.length < shown.length) return typed;
  if ([3, 8].includes(typed.length)) return `${typed}-`;
  if ([4, 9].includes(typed.length)) return `${typed.slice(0, -1)}-${typed.slice(-1)}`;
  return typed;
};
