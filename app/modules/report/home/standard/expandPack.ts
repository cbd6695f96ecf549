import { isPcrExpandNested } from '@/core/products/profiles';
import { latest } from '@/core/requests/latest';
import { stateStore } from '@/core/state/store';
import type { DetectionPerson } from '@/core/types';
import { getPCRExpandGuideCategory } from '../../api/home';

/** What the service tells of the health expansion pack. */
export interface ExpandCategory {
  id?: string;
  name?: string;
  icon?: string;
  backgroundImage?: string;
  barcode?: string;
  itemSubfieldInfo?: object[];
}

const ofPerson = latest(() => stateStore.getState().user.currentPersonId);

/** The expansion pack has no report of its own where the person has a gene report. */
export const getPcrHealthyExpand = (person: Partial<DetectionPerson>) =>
  person.detections?.find(isPcrExpandNested);

/** Nothing without a pack, after a failure, or when another person has been chosen meanwhile. */
export const fetchExpandCategory = async (
  person: Partial<DetectionPerson>,
): Promise<ExpandCategory | undefined> => {
  const pack = getPcrHealthyExpand(person);
  if (!pack) return undefined;
  const reply = await ofPerson(() =>
    getPCRExpandGuideCategory(pack.barcode, pack.product.id),
  ).catch(() => undefined);
  return reply?.data?.list?.[0];
};
