import { textParam } from '@/core/routeParams';
import { navigator } from '@/navigation/navigator';
import { PlanGuide } from '../../../plans/PlanGuide';

interface Props {
  guideDescription?: unknown;
  guideBackgroundImage?: unknown;
}

const begin = () => navigator.push('v2/report/fitness/plan/guide-step', { currentIndex: 0 });

/** Invites to the questions that a weight-loss plan is made from. */
export const GuidePage = ({ guideDescription, guideBackgroundImage }: Props) => (
  <PlanGuide
    description={textParam(guideDescription)}
    backgroundImage={textParam(guideBackgroundImage)}
    buttonText="开始定制你的方案"
    onBegin={begin}
  />
);
