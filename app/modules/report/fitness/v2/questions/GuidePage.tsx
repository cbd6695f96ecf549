import { resultCodes } from '@/core/resultCodes';
import { getBarcode } from '@/core/state/selectors';
import { stateStore } from '@/core/state/store';
import { BaseScreen } from '@/navigation/BaseScreen';
import { navigator } from '@/navigation/navigator';
import { PlanGuide } from '../../../plans/PlanGuide';
import { fetchFitnessNutritionPlan } from '../../../state/fitnessPlan';
import { isEmptyData } from '../../../state/isEmptyData';
import type { WeightLossPlanCard } from '../types';

const begin = () => navigator.push('v2/report/fitness/plan/guide-step', { currentIndex: 0 });

/** Invites to the questions that a weight-loss plan is made from. */
export class GuidePage extends BaseScreen<object, Partial<WeightLossPlanCard>> {
  static hasOwnHeader = true;

  getSubject = () => getBarcode(stateStore.getState());

  fetchData = async () => {
    const plan = await stateStore.dispatch(fetchFitnessNutritionPlan());
    if (isEmptyData(plan)) throw { errorCode: resultCodes.SOURCE_ERROR };
    return plan;
  };

  renderContent = ({ guideDescription, guideBackgroundImage }: Partial<WeightLossPlanCard>) => (
    <PlanGuide
      description={guideDescription}
      backgroundImage={guideBackgroundImage}
      buttonText="开始定制你的方案"
      onBegin={begin}
    />
  );
}
