import { type ReportItem, roll } from './items';

/** How well a genome does in a sport item, up to 100; the better, the better also its result in words. */
export const sportScore = (barcode: string, { id }: ReportItem) =>
  Math.round(25 + roll(barcode, `level ${id}`) * 73);
