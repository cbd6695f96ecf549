import { toastService } from '@/core/overlays/toastService';
import { navigator } from '@/navigation/navigator';
import type { QuestionRun } from './QuestionRun';

const QUESTION = 'research/questionnaire/detail';

/** Takes the questions of a run away. */
export const closeQuestions = (run: QuestionRun) =>
  navigator.closeScreens(({ routeName, params }) => routeName === QUESTION && params?.run === run);

/** Takes a questionnaire away as a whole, from its overview on. */
export const closeQuestionnaire = (questionnaireId: string) =>
  navigator.closeScreens(
    ({ routeName, params }) =>
      (routeName === QUESTION && params?.run.options.questionnaireId === questionnaireId) ||
      (routeName === 'research/questionnaire/overview' && params?.entryId === questionnaireId),
  );

/** Whether there is anything to answer; says so if not. */
export const checkQuestions = ({ firstQuestion }: QuestionRun) => {
  if (!firstQuestion) toastService.show({ type: 'error', message: '服务器开小差，请稍后重试' });
  return !!firstQuestion;
};

/**
 * Opens the questions in place of the screen in front, or above it with `isAbove`, where the person
 * has stopped last time. Without a question it says so and stays.
 */
export const openQuestions = (run: QuestionRun, isAbove = false) => {
  if (!checkQuestions(run)) return;
  const way = run.restore();
  if (way.length > 1) {
    toastService.show({ type: 'success', message: '已恢复上次填写的答案' });
  }
  const { questionnaireId } = run.options;
  const stack = navigator.getCurrentRouteStack();
  const below = isAbove ? stack : stack.slice(0, -1);
  navigator.resetRouteStack([
    ...below.filter(({ params }) => params?.run?.options?.questionnaireId !== questionnaireId),
    ...way.map((questionId) => ({ routeName: QUESTION, params: { run, questionId } }) as const),
  ]);
};
