import type { Detection, DetectionPerson } from '@/core/types';

/** Persons and kits for tests. */
export const kit = (barcode: string, type = 'GENETIC', more: object = {}): Detection => ({
  barcode,
  product: { id: '', type, name: type },
  ...more,
});

export const person = (
  id: string,
  detections: Detection[] = [kit(`${id}-kit`)],
  more: Partial<DetectionPerson> = {},
): DetectionPerson => ({
  id,
  defaultBarcode: detections[0]?.barcode,
  basic: { name: id },
  detections,
  ...more,
});
