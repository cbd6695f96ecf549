import { getDetectionGroupField } from '@/core/products/profiles';
import type { Detection } from '@/core/types';
import { RowSection } from './RowSection';

/** Detections of one product stand together; products known by a number come first. */
export const groupServices = (detections: Detection[]): Detection[][] => {
  // Not a Map: an object lists its numeric keys first, in rising order.
  const groups: Record<string, Detection[]> = Object.create(null);
  for (const detection of detections) {
    const { id, type, name } = detection.product;
    const field = getDetectionGroupField(detection);
    const key = field === 'id' ? id : field === 'type' ? type : name;
    groups[key] = [...(groups[key] ?? []), detection];
  }
  return Object.values(groups);
};

interface Props {
  detections: Detection[];
  handlePress: (group: Detection[]) => void;
}

/** What the person has been tested for. */
export const CheckService = ({ detections, handlePress }: Props) => (
  <RowSection
    title="已检测服务"
    listData={groupServices(detections).map((group) => ({
      leftComponent: group[0].product.name,
      handlePress: () => handlePress(group),
    }))}
  />
);
