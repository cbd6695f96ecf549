import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { OptionEntry } from '@/components/choices/optionEntry';
import { useIsInFront } from '@/components/forms/useIsInFront';
import { useNoWayBack } from '@/components/forms/useNoWayBack';
import {
  KLNavigationBar,
  type KLNavigationBarProps,
} from '@/components/navigationBar/KLNavigationBar';
import { PURE_WHITE, textStyles } from '@/components/tokens';
import { appConstants } from '@/core/constants';
import { modalLoading } from '@/core/overlays/modalLoading';
import { textParam } from '@/core/routeParams';
import { navigator } from '@/navigation/navigator';
import { postRandomQuestionAnswer } from '../api/quickQuestions';
import { getKeptWords } from '../question/entries';
import type { AnswerValue } from '../question/QuestionInput';
import { QuestionPage } from '../question/QuestionPage';
import { showRefusal } from '../question/showRefusal';
import { isChoice, type QuickQuestion, toSent } from '../questions';
import { randomQuestionStore as store } from '../state/RandomQuestionStore';
import { leaveRun } from './run';

const { questionBehavior, questionType } = appConstants;

const findAnswer = (questionId: string) =>
  store.answerList.find((answer) => answer.questionId === questionId);

const changeAnswer = (question: QuickQuestion, value: AnswerValue) => {
  const { id, type } = question;
  const stored = findAnswer(id);
  const isEmpty = value === '' || (Array.isArray(value) && !value.length);
  if (isEmpty) {
    store.deleteAnswer(id);
    if (stored) store.updateAnswerCount(store.answerCount - 1);
    return;
  }
  if (!stored) store.updateAnswerCount(store.answerCount + 1);
  const chosen = (isChoice(question) ? [value].flat() : []) as OptionEntry[];
  const kept = type === questionType.radio ? chosen.map((entry) => entry.id) : value;
  store.addAnswer(id, kept, undefined, getKeptWords(chosen, stored));
};

const explainAnswer = (questionId: string, text: string) => {
  const stored = findAnswer(questionId);
  if (stored) store.addAnswer(questionId, stored.optionIds, undefined, text);
};

const uncoverPicture = (questionId: string) =>
  store.initRandomQuestionList(
    store.randomQuestionList.map((one) =>
      one.id === questionId ? { ...one, behavior: questionBehavior.normal } : one,
    ),
  );

/** What was answered in this run is not offered again. */
const close = () => {
  const answered = new Set(store.answeredQuestionList.map(({ id }) => id));
  if (leaveRun()) {
    store.initRandomQuestionList(store.randomQuestionList.filter(({ id }) => !answered.has(id)));
  }
};

interface Params {
  questionId?: unknown;
  currentBarcode?: unknown;
}

/** A question that is answered and sent alone; the next one has a screen of its own. */
export const Question = observer((props: Params) => {
  const questionId = textParam(props.questionId) ?? '';
  const currentBarcode = textParam(props.currentBarcode) ?? '';
  const isInFront = useIsInFront();
  useNoWayBack();
  const isFocused = useIsFocused();
  const [visits, setVisits] = useState(0);
  useEffect(() => {
    if (isFocused) setVisits((count) => count + 1);
  }, [isFocused]);

  const questions = store.randomQuestionList;
  const question = questions.find(({ id }) => id === questionId);
  const bar: KLNavigationBarProps = {
    left: 'placeholder',
    middle: '小问答',
    right: { type: 'iconBtn', params: { icon: 'ic_26_close', handlePress: close } },
    progressInfo: { count: questions.length, index: store.answerCount },
  };
  if (!question) {
    return (
      <View style={styles.page}>
        <KLNavigationBar {...bar} isBlur={false} hasBottomBorder={false} />
        <Text style={styles.missing}>抱歉，服务可能飞了，返回首页刷新下呢</Text>
      </View>
    );
  }

  const goOn = () => {
    store.clearAnswer();
    store.addAnsweredQuestion(question);
    if (!isInFront()) return;
    const next = store.getNextQuestionId(questionId);
    if (next) {
      navigator.push('research/random-question/question', { questionId: next, currentBarcode });
    } else {
      const { remainingCount } = store;
      navigator.push('research/random-question/completed', { remainingCount, currentBarcode });
    }
  };
  const answer = findAnswer(questionId);
  const send = async () => {
    if (!answer) return;
    await modalLoading.during(() =>
      postRandomQuestionAnswer(currentBarcode, toSent(answer), goOn, showRefusal),
    );
  };

  return (
    <QuestionPage
      // Whoever comes back finds the question without the answer that was sent.
      key={Math.max(1, visits)}
      bar={bar}
      question={{ ...question, multiChoiceLimit: 0 }}
      answer={answer}
      buttonText={store.getNextQuestionId(questionId) ? '下一题' : '完成'}
      onChange={(value) => changeAnswer(question, value)}
      supplementaryHandle={(text) => explainAnswer(questionId, text)}
      gotoDetail={send}
      showFuzzyImageHandle={uncoverPicture}
    />
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', padding: 20, backgroundColor: PURE_WHITE },
  missing: { ...textStyles.body, textAlign: 'center' },
});
