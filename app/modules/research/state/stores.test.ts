import type { QuestionnaireQuestion } from '../questions';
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
