import { action, makeObservable, observable, observableRef, override } from 'mobx';
import { appConstants } from '@/core/constants';
import { addStore } from '@/core/stores/storeMap';
import {
  answersBefore,
  createAnswer,
  putAnswer,
  type QuestionnaireAnswer,
  toSent,
} from '../questions';
import { GroupStore } from './GroupStore';

declare module '@/core/stores/storeMap' {
  interface StoreMap {
    questionnaireStore: QuestionnaireStore;
  }
}

/** The questionnaires still to be answered, and the one that is being filled in. */
export class QuestionnaireStore extends GroupStore {
  /** In the order in which they were first given. */
  declare answerList: QuestionnaireAnswer[];
  /** How far the progress bar of the questions is. */
  declare answeredCount: number;

  constructor() {
    super();
    makeObservable(this, {
      answerList: observableRef,
      answeredCount: observable,
      reset: override,
      addAnswer: action,
      deleteAnswer: action,
      normalizeAnswers: action,
      clearAnswer: action,
      updateAnsweredCount: action,
      clearAnsweredCount: action,
    });
  }

  reset() {
    super.reset();
    this.answerList = [];
    this.answeredCount = 0;
  }

  private findQuestion(questionId: string) {
    return this.observerCurrentQuestionList.find(({ id }) => id === questionId);
  }

  /** Nothing after the last question. Only a single choice can lead elsewhere than its question. */
  getNextQuestionId(questionId: string): string | undefined {
    const question = this.findQuestion(questionId);
    if (question?.type === appConstants.questionType.radio) {
      const answer = this.answerList.find((one) => one.questionId === questionId);
      const chosen = question.options?.find(({ id }) => id === answer?.optionIds?.[0]);
      if (chosen?.linkQuestionId) return chosen.linkQuestionId;
    }
    return question?.linkQuestionId || undefined;
  }

  addAnswer(questionId: string, value: unknown, text?: string) {
    const question = this.findQuestion(questionId);
    if (question) this.answerList = putAnswer(this.answerList, createAnswer(question, value, text));
  }

  /** What was answered after it goes too: another answer may lead to other questions. */
  deleteAnswer(questionId: string) {
    this.answerList = answersBefore(this.answerList, questionId);
  }

  /** Before they are sent. */
  normalizeAnswers() {
    this.answerList = this.answerList.map(toSent);
  }

  clearAnswer() {
    this.answerList = [];
  }

  updateAnsweredCount(count: number) {
    this.answeredCount = count;
  }

  clearAnsweredCount() {
    this.answeredCount = 0;
  }
}

export const questionnaireStore = addStore('questionnaireStore', new QuestionnaireStore());
