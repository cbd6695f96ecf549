import { changeCurrentPerson } from '@/core/api/personActions';
import { appConstants } from '@/core/constants';
import { toastService } from '@/core/overlays/toastService';
import {
  isIncludesDiseaseReleases,
  isOnlySport15,
  isStandardSeries,
} from '@/core/products/profiles';
import { getCurrentSctPersonSelector, getDetectionPersonsSelector } from '@/core/state/selectors';
import { stateStore } from '@/core/state/store';
import type { Detection, DetectionPerson } from '@/core/types';
import { navigator } from '@/navigation/navigator';

const hasEarlierReport = (detections: Detection[]) =>
  detections.some(({ product }) => product.isOnlineProduct !== true);

/** The screen that the user came from may not be able to show the new person's results. */
const mustLeave = (before: Detection[] = [], after: Detection[] = [], opener = '') => {
  const standard = after.filter(isStandardSeries);
  const isBetweenEarlierReports =
    hasEarlierReport(standard) &&
    hasEarlierReport(before.filter(isStandardSeries)) &&
    appConstants.agencyReportRoute.includes(opener);
  return (
    isBetweenEarlierReports ||
    standard.some((detection) => isIncludesDiseaseReleases(detection) || isOnlySport15(detection))
  );
};

/** Makes a person current and goes back to where the new results can show. */
export const switchPerson = (chosen: DetectionPerson, switchPersonCb?: () => void) => {
  const state = stateStore.getState();
  const previous = getCurrentSctPersonSelector(state);
  if (chosen.id === previous.id) return;
  const stored = getDetectionPersonsSelector(state).list?.find(({ id }) => id === chosen.id);
  const person = stored ?? chosen;
  const opener = navigator.getCurrentRouteStack().at(-2)?.routeName;

  stateStore.dispatch(changeCurrentPerson({ personId: person.id, person }));
  if (!state.user.isGuest && mustLeave(previous.detections, person.detections, opener)) {
    navigator.popToTop();
    return;
  }
  if (switchPersonCb) switchPersonCb();
  else navigator.pop();
  toastService.show({ type: 'success', message: '切换成功' });
};
