import { toastService } from '@/core/overlays/toastService';
import { userWork } from '@/core/state/userWork';
import { navigator } from '@/navigation/navigator';
import { isChoice, type QuestionnaireAnswer, type QuestionnaireQuestion } from '../questions';
import { questionnaireStore as store } from '../state/QuestionnaireStore';
import { findAnswer } from './answering';

/** One person answers one questionnaire. */
export interface QuestionRun {
  questionnaireId: string;
  currentBarcode: string;
  /** The first question asks for the place, which the app fills in: the second one shows first. */
  questionNeedLocation?: boolean;
  /** Sends the answers to the skin care plan, and receives what that says. */
  skinSuccessCb?: (outcome: any) => void;
  /** Leads on in place of the results. */
  finalCallback?: () => void;
}

const draftOf = ({ questionnaireId, currentBarcode }: QuestionRun) =>
  userWork<QuestionnaireAnswer[]>(`questionnaire ${questionnaireId} ${currentBarcode}`);

/** Until they are sent or given up, the answers outlast their screens and the session. */
export const keepAnswers = (run: QuestionRun) => draftOf(run).keep(store.answerList);
export const forgetAnswers = (run: QuestionRun) => draftOf(run).forget();

const isQuestion = ({ routeName }: { routeName: string }) =>
  routeName === 'research/questionnaire/detail';

/** Takes all questions away, and the answers with them. */
export const closeQuestions = () => navigator.closeScreens(isQuestion);

let runs = 0;

/** For the first question: the answers go with it, unless another run has begun meanwhile. */
export const watchRun = () => {
  const own = runs;
  return () => {
    if (own === runs) store.clearAnswer();
  };
};

/** The questionnaire may have changed since. */
const fits = (
  question: QuestionnaireQuestion | undefined,
  { optionIds = [] }: QuestionnaireAnswer,
) =>
  !!question &&
  (!isChoice(question) ||
    optionIds.every((option) =>
      question.options?.some(({ id }) => id === (typeof option === 'string' ? option : option.id)),
    ));

const restoreAnswers = (run: QuestionRun) => {
  const questions = store.questionList;
  for (const answer of draftOf(run).read() ?? []) {
    const question = questions.find(({ id }) => id === answer.questionId);
    if (!question || !fits(question, answer)) return;
    store.addAnswer(
      question.id,
      isChoice(question) ? answer.optionIds : answer.answer,
      answer.answer,
    );
  }
};

/** From the first question to the one that is still to be answered. */
const getWay = (firstId: string) => {
  const way = [firstId];
  for (let id: string | undefined = firstId; id && findAnswer(id); ) {
    id = store.getNextQuestionId(id);
    if (!id || way.includes(id)) break;
    way.push(id);
  }
  return way;
};

type Start = Pick<QuestionRun, 'questionNeedLocation'>;

const getFirst = ({ questionNeedLocation }: Start) =>
  store.questionList[questionNeedLocation ? 1 : 0];

/** Whether there is anything to answer; says so if not. */
export const checkQuestions = (start: Start) => {
  const isThere = !!getFirst(start);
  if (!isThere) toastService.show({ type: 'error', message: '服务器开小差，请稍后重试' });
  return isThere;
};

/**
 * Opens the loaded questions in place of the screen in front, where the person has stopped last time.
 * Without a question it says so and stays.
 */
export const openQuestions = (run: QuestionRun) => {
  if (!checkQuestions(run)) return;
  runs += 1;
  store.clearAnswer();
  restoreAnswers(run);
  const way = getWay(getFirst(run).id);
  const isComplete = !!findAnswer(way[way.length - 1]);
  store.updateAnsweredCount((isComplete ? store.questionList : store.answerList).length);
  if (way.length > 1) {
    toastService.show({ type: 'success', message: '已恢复上次填写的答案' });
  }
  const stack = navigator.getCurrentRouteStack();
  // The guide of the skin care plan stays below its questions.
  const below = run.skinSuccessCb ? stack : stack.slice(0, -1);
  navigator.resetRouteStack([
    ...below.filter((route) => !isQuestion(route)),
    ...way.map((questionId) => ({
      routeName: 'research/questionnaire/detail' as const,
      params: { ...run, questionId },
    })),
  ]);
};
