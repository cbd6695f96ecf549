import type { GeneRelationship } from '../api/relatives';

/** Who a relative is, as far as she lets others know. */
export const matchedPerson = ({ toBarcode }: GeneRelationship) => {
  const person = toBarcode?.simpleDetectionPersonVO;
  return { ...person, name: person?.name || '匿名用户' };
};
