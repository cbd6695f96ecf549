import { addStore } from '@/core/stores/storeMap';
import { GroupStore } from './GroupStore';

declare module '@/core/stores/storeMap' {
  interface StoreMap {
    questionnaireStore: QuestionnaireStore;
  }
}

/** The questionnaires that the current person has still to answer. */
export class QuestionnaireStore extends GroupStore {}

export const questionnaireStore = addStore('questionnaireStore', new QuestionnaireStore());
