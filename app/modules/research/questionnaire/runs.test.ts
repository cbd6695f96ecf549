import { toastService } from '@/core/overlays/toastService';
import { navigator } from '@/navigation/navigator';
import type { QuestionnaireQuestion } from '../questions';
import { QuestionRun } from './QuestionRun';
import { openQuestions } from './runs';

const place: QuestionnaireQuestion = { id: 'place', type: 5, linkQuestionId: 'a' };
const question: QuestionnaireQuestion = { id: 'a', type: 2 };
const begin = (questionnaireId: string, list = [question]) =>
  new QuestionRun(
    { list, groupName: '' },
    { questionnaireId, currentBarcode: 'K1', questionNeedLocation: list[0] === place },
  );

const reset = jest.spyOn(navigator, 'resetRouteStack').mockImplementation(() => {});
const stack = jest.spyOn(navigator, 'getCurrentRouteStack');
const toast = jest.spyOn(toastService, 'show').mockImplementation(() => {});
const detail = (run: QuestionRun) => ({
  routeName: 'research/questionnaire/detail' as const,
  params: { run, questionId: 'a' },
});

test('the questions replace the screen in front and an earlier run of the same questionnaire', () => {
  const [earlier, another, run] = [begin('q'), begin('other'), begin('q')];
  const home = { routeName: 'feed/home' as const };
  const choice = { routeName: 'research/questionnaire/choose-sct' as const };
  stack.mockReturnValue([home, detail(earlier), detail(another), choice]);
  openQuestions(run);
  expect(reset.mock.lastCall?.[0]).toEqual([home, detail(another), detail(run)]);
});

test('without a question to show it says so and stays', () => {
  reset.mockClear();
  openQuestions(begin('q', [place]));
  expect(reset).not.toHaveBeenCalled();
  expect(toast).toHaveBeenCalledWith({ type: 'error', message: '服务器开小差，请稍后重试' });
});
