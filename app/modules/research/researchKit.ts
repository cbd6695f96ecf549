import { supportsAncestry } from '@/core/products/profiles';
import { latest } from '@/core/requests/latest';
import { getBarcode, getCurrentSctPersonSelector } from '@/core/state/selectors';
import { stateStore } from '@/core/state/store';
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

/** `ofPerson` for what research asks: it stays with its kit when another one becomes the current one. */
export const ofResearchKit = latest(() => {
  const state = stateStore.getState();
  return [state.user.token, getResearchBarcode(state)];
});
