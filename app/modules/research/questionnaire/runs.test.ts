import { appEvents, eventType } from '@/core/appEvents';
import { toastService } from '@/core/overlays/toastService';
import { stateStore } from '@/core/state/store';
import { navigator } from '@/navigation/navigator';
import type { QuestionnaireQuestion } from '../questions';
import { questionnaireStore as store } from '../state/QuestionnaireStore';
import { forgetAnswers, keepAnswers, openQuestions, watchRun } from './runs';

const questions: QuestionnaireQuestion[] = [
  { id: 'place', type: 5, linkQuestionId: 'a' },
  {
    id: 'a',
    type: 1,
    linkQuestionId: 'b',
    options: [{ id: '1', linkQuestionId: 'c' }, { id: '2' }],
  },
  { id: 'b', type: 2, linkQuestionId: 'c' },
  { id: 'c', type: 2 },
];
const run = { questionnaireId: 'q', currentBarcode: 'K1' };
const shown = () =>
  reset.mock.lastCall?.[0].map(({ params }) => (params as any)?.questionId ?? 'below').join();

let reset: jest.SpyInstance<void, Parameters<typeof navigator.resetRouteStack>>;
beforeEach(() => {
  reset = jest.spyOn(navigator, 'resetRouteStack').mockReset();
  reset.mockImplementation(() => {});
  jest
    .spyOn(navigator, 'getCurrentRouteStack')
    .mockReturnValue([
      { routeName: 'feed/home' },
      { routeName: 'research/questionnaire/choose-sct' },
    ]);
  jest.spyOn(toastService, 'show').mockImplementation(() => {});
  stateStore.dispatch({ type: 'SAVE_USER_INFO', userInfo: { userId: 'u1' } });
  store.reset();
  store.initCurrentQuestionList(questions.slice(1));
  forgetAnswers(run);
});

test('the same user goes on after an expired session, nobody else and for nobody else', () => {
  store.addAnswer('a', ['2']);
  store.addAnswer('b', '好');
  keepAnswers(run);
  appEvents.emit(eventType.CLEAR_STORE);
  store.initCurrentQuestionList(questions.slice(1));

  openQuestions({ ...run, currentBarcode: 'K2' });
  expect(shown()).toBe('below,a');
  stateStore.dispatch({ type: 'SAVE_USER_INFO', userInfo: { userId: 'u2' } });
  openQuestions(run);
  expect([shown(), store.answerList]).toEqual(['below,a', []]);
  stateStore.dispatch({ type: 'SAVE_USER_INFO', userInfo: { userId: 'u1' } });
  openQuestions(run);
  expect([shown(), store.answeredCount]).toEqual(['below,a,b,c', 2]);

  forgetAnswers(run);
  openQuestions(run);
  expect(shown()).toBe('below,a');
});

test('a questionnaire answered to its end comes back as such, also by a short cut', () => {
  store.addAnswer('a', ['1']);
  store.addAnswer('c', '好');
  keepAnswers(run);
  openQuestions(run);
  expect([shown(), store.answeredCount]).toEqual(['below,a,c', 3]);
});

test('of a questionnaire that has changed, only what still fits comes back', () => {
  store.addAnswer('a', ['2']);
  store.addAnswer('b', '好');
  keepAnswers(run);
  store.initCurrentQuestionList([{ ...questions[1], options: [{ id: '1' }] }, questions[2]]);
  openQuestions(run);
  expect([shown(), store.answerList]).toEqual(['below,a', []]);
});

test('without a question to show it says so and stays', () => {
  store.initCurrentQuestionList([questions[0]]);
  openQuestions({ ...run, questionNeedLocation: true });
  expect(reset).not.toHaveBeenCalled();
  expect(toastService.show).toHaveBeenCalledWith({
    type: 'error',
    message: '服务器开小差，请稍后重试',
  });
});

test('a run that ends late leaves the answers of the next one alone', () => {
  openQuestions(run);
  const end = watchRun();
  openQuestions(run);
  store.addAnswer('a', ['1']);
  end();
  expect(store.answerList).toHaveLength(1);
  watchRun()();
  expect(store.answerList).toEqual([]);
});
