import { appEvents, eventType } from '@/core/appEvents';
import type { QuestionnaireQuestion } from '../questions';
import { questionnaireStore as store } from './QuestionnaireStore';
import { randomQuestionStore } from './RandomQuestionStore';

const questions: QuestionnaireQuestion[] = [
  {
    id: 'a',
    type: 1,
    linkQuestionId: 'b',
    options: [{ id: 'far', linkQuestionId: 'c' }, { id: 'near' }],
  },
  { id: 'b', type: 3, linkQuestionId: 'c', options: [{ id: 'x', linkQuestionId: 'a' }] },
  { id: 'c', type: 2 },
];
const answered = () => store.answerList.map(({ questionId }) => questionId).join('');

beforeEach(() => {
  appEvents.emit(eventType.CLEAR_STORE);
  store.initCurrentQuestionList(questions);
});

test('a single choice leads on, other answers follow their question', () => {
  expect(store.getNextQuestionId('a')).toBe('b');
  store.addAnswer('a', ['far']);
  expect(store.getNextQuestionId('a')).toBe('c');
  store.addAnswer('a', ['near']);
  expect(store.getNextQuestionId('a')).toBe('b');
  store.addAnswer('b', [{ id: 'x' }]);
  expect(store.getNextQuestionId('b')).toBe('c');
  expect(store.getNextQuestionId('c')).toBeUndefined();
});

test('an answer keeps its place; one that is taken back takes those after it', () => {
  store.addAnswer('a', ['far'], '');
  store.addAnswer('b', [{ id: 'x' }], '其他');
  store.addAnswer('c', '12', 'ignored');
  store.addAnswer('a', ['near']);
  expect(store.answerList).toEqual([
    { questionId: 'a', optionIds: ['near'] },
    { questionId: 'b', optionIds: [{ id: 'x' }], answer: '其他' },
    { questionId: 'c', answer: '12' },
  ]);
  store.deleteAnswer('other');
  expect(answered()).toBe('abc');
  store.deleteAnswer('b');
  expect(answered()).toBe('a');
});

test('no empty list of questions replaces one, and the copy handed out is nobody else’s', () => {
  store.initCurrentQuestionList([]);
  store.questionList[0].options![0].id = 'changed';
  expect(store.questionList).toEqual(questions);
  appEvents.emit(eventType.CLEAR_STORE);
  expect(store).toMatchObject({ questionList: [], isCommitQUA: true, answeredCount: 0 });
});

test('quick questions follow their list, and where someone is can’t be one', () => {
  randomQuestionStore.initRandomQuestionList([...questions, { id: 'here', type: 5 }]);
  randomQuestionStore.addAnswer('a', ['far']);
  randomQuestionStore.addAnswer('here', '1,2');
  expect(randomQuestionStore.answerList).toEqual([
    { questionId: 'a', optionIds: ['far'], credibility: 1 },
  ]);
  expect(['a', 'here', 'other'].map((id) => randomQuestionStore.getNextQuestionId(id))).toEqual([
    'b',
    undefined,
    undefined,
  ]);
});
