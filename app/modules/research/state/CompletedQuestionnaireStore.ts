import { addStore } from '@/core/stores/storeMap';
import { GroupStore } from './GroupStore';

declare module '@/core/stores/storeMap' {
  interface StoreMap {
    completedQuestionnaireStore: CompletedQuestionnaireStore;
  }
}

/** The questionnaires that the current person has answered. */
export class CompletedQuestionnaireStore extends GroupStore {}

export const completedQuestionnaireStore = addStore(
  'completedQuestionnaireStore',
  new CompletedQuestionnaireStore(),
);
