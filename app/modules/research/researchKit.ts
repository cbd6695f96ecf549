import { supportsAncestry } from '@/core/products/profiles';
import { getBarcode, getCurrentSctPersonSelector } from '@/core/state/selectors';
import type { AppState } from '@/core/state/types';
import type { DetectionPerson } from '@/core/types';

/** The kit by which research knows a person, from the list of questions to the results. */
export const findResearchKit = ({ defaultBarcode, detections = [] }: Partial<DetectionPerson>) => {
  const kits = detections.filter(supportsAncestry).map(({ barcode }) => barcode);
  return kits.find((barcode) => barcode === defaultBarcode) ?? kits[0];
};

/** That of the current person. */
export const getResearchBarcode = (state: AppState) =>
  findResearchKit(getCurrentSctPersonSelector(state)) ?? getBarcode(state);
