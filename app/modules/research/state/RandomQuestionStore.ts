import { action, computed, makeObservable, observable, observableRef } from 'mobx';
import { assertList } from '@/core/stores/BaseStore';
import { PersonStore } from '@/core/stores/PersonStore';
import { addStore } from '@/core/stores/storeMap';
import type { QuickQuestion } from '../questions';

declare module '@/core/stores/storeMap' {
  interface StoreMap {
    randomQuestionStore: RandomQuestionStore;
  }
}

export interface AnsweredQuickQuestion {
  id: string;
  question?: string;
}

/** The quick questions that are offered, and those that were answered. */
export class RandomQuestionStore extends PersonStore {
  declare observerQuestionList: QuickQuestion[];
  declare observerQuestionAnsweredList: AnsweredQuickQuestion[];
  /** How many the service still has for this person. */
  declare remainingCount: number;
  /** How many were ever answered. */
  declare questionCount: number;

  constructor() {
    super();
    makeObservable(this, {
      observerQuestionList: observableRef,
      observerQuestionAnsweredList: observableRef,
      remainingCount: observable,
      questionCount: observable,
      randomQuestionList: computed,
      randomQuestionAnsweredList: computed,
      reset: action,
      initRandomQuestionCount: action,
      initRandomQuestionList: action,
      initRandomQuestionAnsweredList: action,
      initRemainingCount: action,
      clearQuestionAnsweredList: action,
    });
  }

  reset() {
    this.observerQuestionList = [];
    this.remainingCount = 5;
    this.observerQuestionAnsweredList = [];
    this.questionCount = 0;
  }

  get randomQuestionList() {
    return [...this.observerQuestionList];
  }

  get randomQuestionAnsweredList() {
    return [...this.observerQuestionAnsweredList];
  }

  initRandomQuestionCount(count: number) {
    this.questionCount = count;
  }

  initRandomQuestionList(list: QuickQuestion[]) {
    assertList(list, 'QuestionList');
    this.observerQuestionList = list;
  }

  /** An empty list changes nothing. */
  initRandomQuestionAnsweredList(list: AnsweredQuickQuestion[]) {
    assertList(list, 'QuestionAnsweredList');
    if (list.length) this.observerQuestionAnsweredList = list;
  }

  initRemainingCount(count: number) {
    if (typeof count !== 'number') throw new Error('answeredAll必须是一个数值');
    this.remainingCount = count;
  }

  clearQuestionAnsweredList() {
    this.observerQuestionAnsweredList = [];
  }
}

export const randomQuestionStore = addStore('randomQuestionStore', new RandomQuestionStore());
