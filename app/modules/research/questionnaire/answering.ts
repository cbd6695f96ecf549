import type { OptionEntry } from '@/components/choices/optionEntry';
import { appConstants } from '@/core/constants';
import { getKeptWords } from '../question/entries';
import type { AnswerValue } from '../question/QuestionInput';
import { isChoice, type QuestionnaireQuestion } from '../questions';
import { questionnaireStore as store } from '../state/QuestionnaireStore';

const { questionType } = appConstants;

export const findAnswer = (questionId: string) =>
  store.answerList.find((answer) => answer.questionId === questionId);

/** The question that the app answers by itself, from where the phone is. */
export const getLocationQuestion = () => {
  const [first] = store.questionList;
  return first?.type === questionType.location ? first : undefined;
};

/** Forgets an answer and those after it, but not the place, which nobody asks for again. */
const dropAnswer = (questionId: string) => {
  const place = findAnswer(getLocationQuestion()?.id ?? '');
  store.deleteAnswer(questionId);
  if (place && place.questionId !== questionId) store.addAnswer(place.questionId, place.answer);
};

/** Stores a new answer. Later ones go with the old: another answer may lead to other questions. */
export const changeAnswer = (question: QuestionnaireQuestion, value: AnswerValue) => {
  const { id, type } = question;
  const stored = findAnswer(id);
  const chosen = (isChoice(question) ? [value].flat() : []) as OptionEntry[];
  if (value === '' || (Array.isArray(value) && !value.length)) {
    dropAnswer(id);
    store.updateAnsweredCount(Math.max(0, store.answeredCount - 1));
    return;
  }
  const goesOn = isChoice(question) ? chosen[0].linkQuestionId : question.linkQuestionId;
  const total = store.questionList.length;
  const isSame = !isChoice(question) && stored?.answer === value;
  if (!stored) store.updateAnsweredCount(goesOn ? store.answeredCount + 1 : total);
  else if (!isSame) {
    dropAnswer(id);
    store.updateAnsweredCount(goesOn ? store.answerList.length + 1 : total);
  }
  store.addAnswer(
    id,
    type === questionType.radio ? [chosen[0].id] : value,
    getKeptWords(chosen, stored),
  );
};

/** Adds the user's own words to a choice. */
export const explainAnswer = (questionId: string, text: string) => {
  const stored = findAnswer(questionId);
  if (!stored) return;
  dropAnswer(questionId);
  store.addAnswer(questionId, stored.optionIds, text);
};

export const changePhoto = (questionId: string, url: string) => {
  dropAnswer(questionId);
  store.addAnswer(questionId, url);
};
