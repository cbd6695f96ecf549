import { action, computed, makeObservable, observable, observableRef } from 'mobx';
import { assertList, BaseStore } from '@/core/stores/BaseStore';
import type { QuestionnaireGroup } from '../questions';

/**
 * What the stores of open and of completed questionnaires have in common. A change of person doesn't
 * empty them, because the screens then load their lists anew.
 */
export abstract class GroupStore extends BaseStore {
  declare observerQuestionnaireList: QuestionnaireGroup[];
  /** How many questionnaires there are on all pages. */
  declare count: number;

  constructor() {
    super();
    makeObservable(this, {
      observerQuestionnaireList: observableRef,
      count: observable,
      questionnaireList: computed,
      reset: action,
      initQuestionnaireCount: action,
      initQuestionnaireList: action,
      clearQuestionnaireList: action,
    });
  }

  reset() {
    this.observerQuestionnaireList = [];
    this.count = 0;
  }

  get questionnaireList() {
    return [...this.observerQuestionnaireList];
  }

  initQuestionnaireCount(count: number) {
    this.count = count;
  }

  initQuestionnaireList(list: QuestionnaireGroup[]) {
    assertList(list, 'questionnaireList');
    this.observerQuestionnaireList = list;
  }

  clearQuestionnaireList() {
    this.observerQuestionnaireList = [];
  }
}
