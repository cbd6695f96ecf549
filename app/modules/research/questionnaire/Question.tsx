import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { PageLoading } from '@/components/errors/PageLoading';
import { useIsInFront } from '@/components/forms/useIsInFront';
import { useNoWayBack } from '@/components/forms/useNoWayBack';
import { KLNavigationBar } from '@/components/navigationBar/KLNavigationBar';
import { appConstants } from '@/core/constants';
import { alertService } from '@/core/overlays/alertService';
import { modalLoading } from '@/core/overlays/modalLoading';
import type { ScreenProps } from '@/navigation/BaseScreen';
import { navigator } from '@/navigation/navigator';
import { postQuestionnaireAnswers, postSkinQuestionnaireAnswers } from '../api/questionnaires';
import { getChosen } from '../question/entries';
import { QuestionPage } from '../question/QuestionPage';
import { showRefusal } from '../question/showRefusal';
import { isChoice, type QuestionnaireAnswer, type QuestionnaireQuestion } from '../questions';
import { questionnaireStore as store } from '../state/QuestionnaireStore';
import { changeAnswer, changePhoto, explainAnswer, findAnswer } from './answering';
import { closeQuestions, forgetAnswers, keepAnswers, type QuestionRun, watchRun } from './runs';
import { useLocationAnswer } from './useLocationAnswer';

interface Params extends QuestionRun {
  questionId: string;
}

/** Whether another question follows or, while nothing is chosen, can follow. */
const leadsOn = (question: QuestionnaireQuestion, answer?: QuestionnaireAnswer) => {
  if (!isChoice(question)) return !!question.linkQuestionId;
  const [chosen] = getChosen(question, answer);
  const ways = chosen ? [chosen] : (question.options ?? []);
  return ways.some(({ linkQuestionId }) => linkQuestionId);
};

const askToGiveUp = (giveUp: () => void) =>
  alertService.alert('温馨提示', '您确认要放弃填写吗？填写过的答案将会丢失', [
    { text: '继续填写', isCancel: true },
    { text: '放弃填写', onPress: giveUp },
  ]);

/** The answers that the service has: coming back from the results doesn't send them again. */
let sentAnswers: QuestionnaireAnswer[] | undefined;

/** One question of a questionnaire. Each has a screen of its own over those before it. */
export const Question = observer(
  ({ questionId, navigation, ...props }: Params & Partial<ScreenProps>) => {
    const {
      questionnaireId,
      currentBarcode,
      questionNeedLocation = false,
      skinSuccessCb,
      finalCallback,
    } = props;
    const run: QuestionRun = {
      questionnaireId,
      currentBarcode,
      questionNeedLocation,
      skinSuccessCb,
      finalCallback,
    };
    const questions = store.questionList;
    const question = questions.find(({ id }) => id === questionId);
    const [navigationTitle] = useState(store.questionnaireGroupTitle);
    const [isFirst] = useState(questions[questionNeedLocation ? 1 : 0]?.id === questionId);
    const [loading, setLoading] = useState(false);
    const isInFront = useIsInFront();
    // Of a run that goes on where it was left, only the last question shows at once.
    const isFocused = useIsFocused();
    const wasSeen = useRef(false);
    if (isFocused) wasSeen.current = true;

    const giveUp = (close: () => void) => () => {
      forgetAnswers(run);
      close();
      store.clearAnswer();
      store.clearAnsweredCount();
    };
    const closeQuestionnaire = () =>
      navigator.closeScreens(
        ({ routeName }) =>
          routeName === 'research/questionnaire/detail' ||
          routeName === 'research/questionnaire/overview',
      );
    const goBack = () => {
      const isOnly =
        navigator
          .getCurrentRouteStack()
          .filter(({ routeName }) => routeName === 'research/questionnaire/detail').length === 1;
      if (isOnly) askToGiveUp(giveUp(navigator.pop));
      else navigator.pop();
    };
    useNoWayBack(goBack);
    useEffect(() => (isFirst ? watchRun() : undefined), [isFirst]);

    const change = (act: () => void) => {
      act();
      keepAnswers(run);
    };
    useLocationAnswer(isFirst && questionNeedLocation, {
      onPlace: (id, place) => change(() => store.addAnswer(id, place)),
      onRefuse: closeQuestions,
    });

    const openResults = () => {
      if (!isInFront()) return;
      if (finalCallback) finalCallback();
      else {
        const results = { questionnaireId, currentBarcode, status: false };
        navigator.push('research/questionnaire/completed', results);
      }
    };

    const submit = async () => {
      if (sentAnswers === store.answerList) {
        openResults();
        return;
      }
      store.normalizeAnswers();
      const answers = store.answerList;
      const finish = () => {
        forgetAnswers(run);
        sentAnswers = answers;
      };
      const send = () =>
        skinSuccessCb
          ? postSkinQuestionnaireAnswers(
              currentBarcode,
              questionnaireId,
              answers,
              (outcome) => {
                finish();
                setLoading(true);
                skinSuccessCb(outcome);
              },
              showRefusal,
            )
          : postQuestionnaireAnswers(
              currentBarcode,
              questionnaireId,
              answers,
              () => {
                finish();
                openResults();
              },
              showRefusal,
            );
      await modalLoading.during(send);
    };

    const gotoDetail = () => {
      const next = store.getNextQuestionId(questionId);
      if (!next) return submit();
      navigator.push('research/questionnaire/detail', { ...run, questionId: next });
    };

    const showFuzzyImageHandle = (id: string) =>
      store.initCurrentQuestionList(
        store.questionList.map((one) =>
          one.id === id ? { ...one, behavior: appConstants.questionBehavior.normal } : one,
        ),
      );

    if (!wasSeen.current) return <View />;
    if (!question) {
      return (
        <>
          <KLNavigationBar left="back" middle={navigationTitle} isBlur={false} />
          <PageLoading />
        </>
      );
    }
    const answer = findAnswer(questionId);
    return (
      <QuestionPage
        bar={{
          left: 'back',
          middle: navigationTitle,
          right: {
            type: 'iconBtn',
            params: {
              icon: 'ic_26_close',
              size: 26,
              handlePress: () => askToGiveUp(giveUp(closeQuestionnaire)),
            },
          },
          progressInfo: { count: questions.length, index: store.answeredCount },
        }}
        question={question}
        answer={answer}
        buttonText={leadsOn(question, answer) ? '下一题' : '完成'}
        loading={loading}
        onChange={(value) => change(() => changeAnswer(question, value))}
        supplementaryHandle={(text) => change(() => explainAnswer(questionId, text))}
        uploadImageCb={(url) => change(() => changePhoto(questionId, url))}
        gotoDetail={gotoDetail}
        showFuzzyImageHandle={showFuzzyImageHandle}
      />
    );
  },
);
