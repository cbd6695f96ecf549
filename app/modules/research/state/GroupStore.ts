import { action, computed, makeObservable, observable, observableRef } from 'mobx';
import { assertList } from '@/core/stores/BaseStore';
import { PersonStore } from '@/core/stores/PersonStore';
import type { QuestionnaireGroup, QuestionnaireQuestion } from '../questions';

export interface BarcodeStatus {
  barcode: string;
  /** One of `questionStatus`. */
  status: number;
}

/** What the stores of open and of completed questionnaires have in common. */
export abstract class GroupStore extends PersonStore {
  declare observerQuestionnaireList: QuestionnaireGroup[];
  declare observerCurrentQuestionList: QuestionnaireQuestion[];
  declare observerQuestionnaireStatus: BarcodeStatus[];
  /** The consent to research is still to be asked for. */
  declare isCommitQUA: boolean;
  /** How many questionnaires there are on all pages. */
  declare count: number;
  declare questionnaireGroupTitle: string;
  declare status?: boolean;

  constructor() {
    super();
    makeObservable<GroupStore, 'forgetPerson'>(this, {
      observerQuestionnaireList: observableRef,
      observerCurrentQuestionList: observableRef,
      observerQuestionnaireStatus: observableRef,
      isCommitQUA: observable,
      count: observable,
      questionnaireGroupTitle: observable,
      questionnaireList: computed,
      questionStatus: computed,
      reset: action,
      forgetPerson: action,
      initQuestionnaireCount: action,
      initQuestionnaireGroupTitle: action,
      initQuestionnaireList: action,
      initIsCommitQUA: action,
      initCurrentQuestionList: action,
      initQuestionnaireStatus: action,
      clearQuestionList: action,
      clearQuestionnaireList: action,
    });
  }

  reset() {
    this.forgetPerson();
    this.observerCurrentQuestionList = [];
    this.observerQuestionnaireStatus = [];
    this.isCommitQUA = true;
    this.questionnaireGroupTitle = '';
  }

  /** The list is the current person's. Questions and answers belong to whoever the run is about. */
  protected forgetPerson() {
    this.observerQuestionnaireList = [];
    this.count = 0;
  }

  get questionnaireList() {
    return [...this.observerQuestionnaireList];
  }

  /** A copy that can be changed. */
  get questionList(): QuestionnaireQuestion[] {
    return structuredClone(this.observerCurrentQuestionList);
  }

  get questionStatus() {
    return [...this.observerQuestionnaireStatus];
  }

  initQuestionnaireCount(count: number) {
    this.count = count;
  }

  initQuestionnaireGroupTitle(title: string) {
    this.questionnaireGroupTitle = title;
  }

  initQuestionnaireList(list: QuestionnaireGroup[]) {
    assertList(list, 'questionnaireList');
    this.observerQuestionnaireList = list;
  }

  initIsCommitQUA(isCommitQUA: boolean) {
    this.isCommitQUA = isCommitQUA;
  }

  /** An empty list changes nothing. */
  initCurrentQuestionList(list: QuestionnaireQuestion[]) {
    assertList(list, 'currentQuestionList');
    if (list.length) this.observerCurrentQuestionList = list;
  }

  /** An empty list changes nothing. */
  initQuestionnaireStatus(list: BarcodeStatus[]) {
    assertList(list, 'currentQuestionList');
    if (list.length) this.observerQuestionnaireStatus = list;
  }

  changeStatus(status: boolean) {
    this.status = status;
  }

  clearQuestionList() {
    this.observerCurrentQuestionList = [];
  }

  clearQuestionnaireList() {
    this.observerQuestionnaireList = [];
  }
}
