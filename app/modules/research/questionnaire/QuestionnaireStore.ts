import { action, makeObservable, observableRef } from 'mobx';
import { assertList, BaseStore } from '@/core/stores/BaseStore';
import { addStore } from '@/core/stores/storeMap';
import { parseArray } from '@/core/utils';

declare module '@/core/stores/storeMap' {
  interface StoreMap {
    questionnaireStore: QuestionnaireStore;
  }
}

export interface QuestionnaireQuestion {
  id: string;
  [field: string]: any;
}

/** The questionnaire that is being filled in. */
export class QuestionnaireStore extends BaseStore {
  declare observerCurrentQuestionList: QuestionnaireQuestion[];
  declare questionnaireGroupTitle: string;

  constructor() {
    super();
    makeObservable(this, {
      observerCurrentQuestionList: observableRef,
      questionnaireGroupTitle: observableRef,
      reset: action,
      initCurrentQuestionList: action,
      initQuestionnaireGroupTitle: action,
      clearQuestionList: action,
    });
  }

  reset() {
    this.observerCurrentQuestionList = [];
    this.questionnaireGroupTitle = '';
  }

  get questionList(): QuestionnaireQuestion[] {
    return parseArray(this.observerCurrentQuestionList);
  }

  /** An empty list changes nothing. */
  initCurrentQuestionList(list: QuestionnaireQuestion[]) {
    assertList(list, 'currentQuestionList');
    if (list.length) this.observerCurrentQuestionList = list;
  }

  initQuestionnaireGroupTitle(title: string) {
    this.questionnaireGroupTitle = title;
  }

  clearQuestionList() {
    this.observerCurrentQuestionList = [];
  }
}

export const questionnaireStore = addStore('questionnaireStore', new QuestionnaireStore());
