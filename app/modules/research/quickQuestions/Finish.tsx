import { BottomFullBtn } from '@/components/BottomFullBtn';
import type { KLNavigationBarProps } from '@/components/navigationBar/KLNavigationBar';
import { appConstants } from '@/core/constants';
import { numberParam, textParam } from '@/core/routeParams';
import { BaseScreen } from '@/navigation/BaseScreen';
import { navigator } from '@/navigation/navigator';
import { getRandomQuestionResult } from '../api/quickQuestions';
import { AwardCard } from '../results/AwardCard';
import { QuestionResult } from '../results/QuestionResult';
import { ResultsBody } from '../results/ResultsBody';
import type { QuestionStatistics } from '../results/statistics';

interface Params {
  questionnaireId?: unknown;
  currentBarcode?: unknown;
  questionnaireType?: unknown;
}

type Result = QuestionStatistics & { name?: string };

const openers = ['research/questionnaire/completed/list', 'research/home'];

const goBack = () => {
  const stack = navigator.getCurrentRouteStack();
  const [opener] = openers.flatMap((name) => stack.filter(({ routeName }) => routeName === name));
  if (opener?.key) navigator.popToRoute(opener.key);
  else navigator.pop();
};

/** How everybody has answered a quick question. */
export class Finish extends BaseScreen<Params, Result> {
  getSubject = () => [textParam(this.props.currentBarcode), textParam(this.props.questionnaireId)];

  getNavBarConfig = (): KLNavigationBarProps =>
    this.content
      ? {
          right: { type: 'iconBtn', params: { icon: 'ic_26_close', handlePress: goBack } },
          hasBottomBorder: false,
        }
      : { left: 'back' };

  fetchData = async () => {
    const [barcode = '', id = ''] = this.getSubject();
    return (await getRandomQuestionResult(barcode, id)).data;
  };

  renderContent(result: Result) {
    const { littleQuestion } = appConstants.questionnaireType;
    const type = numberParam(this.props.questionnaireType) ?? littleQuestion;
    return (
      <>
        <ResultsBody top={<AwardCard title={result.name} type={type} />}>
          <QuestionResult list={[result]} />
        </ResultsBody>
        <BottomFullBtn firstButtonHandlePress={() => navigator.pop()}>完成</BottomFullBtn>
      </>
    );
  }
}
