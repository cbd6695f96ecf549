import {
  isPcrExpandNested,
  supportsAncestry,
  supportsHealthSearch,
} from '@/core/products/profiles';
import type { Detection } from '@/core/types';

/** A sample that is still on its way to a report. */
export interface SampleStatus {
  barcode: string;
  productName: string;
  icon?: string;
  currentStatus?: { statusDescription?: string };
  /** Belongs to a set of several products, which travels under one barcode. */
  suit?: boolean;
  suitProductName?: string;
  suitIcon?: string;
  mainBarcode?: string;
  /** The product type of the person's detection. */
  type?: string;
}

const filters: Record<string, ((detection: Detection) => boolean) | undefined> = {
  reportHome: (detection) => supportsHealthSearch(detection) || isPcrExpandNested(detection),
  ancestorHome: supportsAncestry,
};

/** The statuses that concern a page, each with the type of its product. */
export const pickStatuses = (
  records: SampleStatus[],
  detections: Detection[] = [],
  currentPage = '',
): SampleStatus[] =>
  records.flatMap((record) => {
    const detection = detections.find(({ barcode }) => barcode === record.barcode);
    const filter = filters[currentPage];
    if (filter && !(detection && filter(detection))) return [];
    return { ...record, type: detection?.product.type };
  });

/** Samples that travel together, in the order of their first; the main one leads its set. */
export const toSets = (statuses: SampleStatus[]): SampleStatus[][] => {
  const sets = new Map<string | undefined, SampleStatus[]>();
  for (const status of statuses) {
    const set = sets.get(status.suitProductName) ?? [];
    const isMain = status.mainBarcode === status.barcode;
    sets.set(status.suitProductName, isMain ? [status, ...set] : [...set, status]);
  }
  return [...sets.values()];
};
