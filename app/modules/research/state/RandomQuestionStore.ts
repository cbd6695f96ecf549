import { action, computed, makeObservable, observable, observableRef } from 'mobx';
import { appConstants } from '@/core/constants';
import { assertList } from '@/core/stores/BaseStore';
import { PersonStore } from '@/core/stores/PersonStore';
import { addStore } from '@/core/stores/storeMap';
import {
  answersBefore,
  createAnswer,
  putAnswer,
  type QuestionnaireAnswer,
  type QuickQuestion,
} from '../questions';

declare module '@/core/stores/storeMap' {
  interface StoreMap {
    randomQuestionStore: RandomQuestionStore;
  }
}

export interface AnsweredQuickQuestion {
  id: string;
  question?: string;
}

/** Quick questions: a batch of them, the answer in hand and what has been answered. */
export class RandomQuestionStore extends PersonStore {
  declare observerQuestionList: QuickQuestion[];
  declare observerQuestionAnsweredList: AnsweredQuickQuestion[];
  /** How many the service still has for this person. */
  declare remainingCount: number;
  /** How many were ever answered. */
  declare questionCount: number;
  /** What is not sent yet. */
  declare answerList: QuestionnaireAnswer[];
  /** Answered and sent during this visit. */
  declare answeredQuestionList: QuickQuestion[];
  /** How far the progress bar of the questions is. */
  declare answerCount: number;

  constructor() {
    super();
    makeObservable<RandomQuestionStore, 'forgetPerson'>(this, {
      observerQuestionList: observableRef,
      observerQuestionAnsweredList: observableRef,
      remainingCount: observable,
      questionCount: observable,
      answerList: observableRef,
      answeredQuestionList: observableRef,
      answerCount: observable,
      randomQuestionList: computed,
      randomQuestionAnsweredList: computed,
      reset: action,
      forgetPerson: action,
      initRandomQuestionCount: action,
      initRandomQuestionList: action,
      initRandomQuestionAnsweredList: action,
      initRemainingCount: action,
      addAnswer: action,
      clearQuestionList: action,
      clearQuestionAnsweredList: action,
      clearAnswer: action,
      deleteAnswer: action,
      addAnsweredQuestion: action,
      clearAnsweredQuestionList: action,
      updateAnswerCount: action,
      clearAnswerCount: action,
    });
  }

  reset() {
    this.forgetPerson();
    this.observerQuestionList = [];
    this.remainingCount = 5;
    this.answerList = [];
    this.answeredQuestionList = [];
    this.answerCount = 0;
  }

  /** Questions and answers in hand belong to whoever the run is about. */
  protected forgetPerson() {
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

  /** The next one of the batch, whatever was answered. */
  getNextQuestionId(questionId: string): string | undefined {
    const index = this.observerQuestionList.findIndex(({ id }) => id === questionId);
    return index < 0 ? undefined : this.observerQuestionList[index + 1]?.id;
  }

  addAnswer(questionId: string, value: unknown, credibility = 1, text?: string) {
    const question = this.observerQuestionList.find(({ id }) => id === questionId);
    if (!question || question.type === appConstants.questionType.location) return;
    const answer = { ...createAnswer(question, value, text), credibility };
    this.answerList = putAnswer(this.answerList, answer);
  }

  clearQuestionList() {
    this.observerQuestionList = [];
  }

  clearQuestionAnsweredList() {
    this.observerQuestionAnsweredList = [];
  }

  clearAnswer() {
    this.answerList = [];
  }

  deleteAnswer(questionId: string) {
    this.answerList = answersBefore(this.answerList, questionId);
  }

  addAnsweredQuestion(question: QuickQuestion) {
    this.answeredQuestionList = [...this.answeredQuestionList, question];
  }

  clearAnsweredQuestionList() {
    this.answeredQuestionList = [];
  }

  updateAnswerCount(count: number) {
    this.answerCount = count;
  }

  clearAnswerCount() {
    this.answerCount = 0;
  }
}

export const randomQuestionStore = addStore('randomQuestionStore', new RandomQuestionStore());
