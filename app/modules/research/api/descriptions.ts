import { postProperNounsExplanation } from '@/core/api/content';
import { researchDescriptionStore } from '../state/ResearchDescriptionStore';
import { answer, type Failure } from './answer';

/** Loads explanations into the store. */
export const fetchProcessExplanation = (keys: string[], success?: () => void, failure?: Failure) =>
  answer(
    postProperNounsExplanation(keys),
    ({ data: { list } }) => {
      if (list.length !== 0) researchDescriptionStore.initProcessExplanation(list);
      success?.();
    },
    failure,
  );
