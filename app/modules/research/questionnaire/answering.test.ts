import type { QuestionnaireQuestion } from '../questions';
import { questionnaireStore as store } from '../state/QuestionnaireStore';
import { changeAnswer, changePhoto, explainAnswer } from './answering';

const entry = (id: string, linkQuestionId = 'next', behavior = 0) => ({
  id,
  linkQuestionId,
  behavior,
});
const other = entry('other', 'next', 2);
const place: QuestionnaireQuestion = { id: 'place', type: 5, linkQuestionId: 'one' };
const one: QuestionnaireQuestion = { id: 'one', type: 1, linkQuestionId: 'several' };
const several: QuestionnaireQuestion = { id: 'several', type: 3, linkQuestionId: 'text' };
const text: QuestionnaireQuestion = { id: 'text', type: 2, inputType: 1, linkQuestionId: 'photo' };
const photo: QuestionnaireQuestion = { id: 'photo', type: 4 };

const answered = () => store.answerList.map(({ questionId }) => questionId).join();

beforeEach(() => {
  store.reset();
  store.initCurrentQuestionList([place, one, several, text, photo]);
});

test('a changed answer takes later ones along, but not the place', () => {
  changeAnswer(one, entry('a'));
  store.addAnswer('place', '121,31');
  changeAnswer(several, [entry('a')]);
  changeAnswer(text, '好');
  expect([answered(), store.answeredCount]).toEqual(['one,place,several,text', 3]);

  changeAnswer(text, '好');
  expect(answered()).toBe('one,place,several,text');
  changeAnswer(several, [entry('a'), entry('b')]);
  expect(answered()).toBe('one,place,several');
  changeAnswer(one, entry('b', ''));
  expect([answered(), store.answeredCount]).toEqual(['place,one', 5]);
  expect(store.answerList[0].answer).toBe('121,31');
});

test('an answer that is taken back steps back, and never below the start', () => {
  changeAnswer(text, '好');
  changeAnswer(text, '');
  changeAnswer(several, []);
  expect([answered(), store.answeredCount]).toEqual(['', 0]);
});

test('the user’s own words stay as long as the choice that asked for them', () => {
  const words = () => store.answerList.at(-1)?.answer;
  changeAnswer(several, [other]);
  explainAnswer('several', '自己写的');
  changeAnswer(several, [other, entry('a')]);
  expect(words()).toBe('自己写的');
  // A try to send has left ids.
  store.normalizeAnswers();
  changeAnswer(several, [entry('a'), other]);
  expect(words()).toBe('自己写的');
  changeAnswer(several, [entry('a')]);
  changeAnswer(several, [entry('a'), other]);
  expect(words()).toBeUndefined();

  changeAnswer(one, other);
  explainAnswer('one', '自己写的');
  changeAnswer(one, other);
  expect(words()).toBe('自己写的');
  changeAnswer(one, entry('a'));
  expect(words()).toBeUndefined();
});

test('what is sent holds ids alone', () => {
  changeAnswer(several, [entry('b'), entry('a')]);
  changePhoto('photo', 'https://h/p.png');
  store.normalizeAnswers();
  store.normalizeAnswers();
  expect(store.answerList).toEqual([
    { questionId: 'several', optionIds: ['b', 'a'] },
    { questionId: 'photo', optionIds: [], answer: 'https://h/p.png' },
  ]);
});
