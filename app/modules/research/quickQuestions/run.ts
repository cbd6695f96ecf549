import { appEvents, eventType } from '@/core/appEvents';
import { navigator } from '@/navigation/navigator';
import { randomQuestionStore } from '../state/RandomQuestionStore';

/** Goes back to the screen from which quick questions were begun; without one it stays. */
export const leavePersonChoice = () => {
  const stack = navigator.getCurrentRouteStack();
  const start = stack.findIndex(
    ({ routeName }) => routeName === 'research/random-question/choose-sct',
  );
  const below = stack[start - 1];
  if (below?.key) navigator.popToRoute(below.key);
  return !!below;
};

export const forgetAnswers = () => {
  randomQuestionStore.clearAnswer();
  randomQuestionStore.clearAnswerCount();
};

/** Ends a run of quick questions; tells whether there was a way back. */
export const leaveRun = () => {
  if (!leavePersonChoice()) return false;
  forgetAnswers();
  appEvents.emit(eventType.refreshResearchData);
  return true;
};
