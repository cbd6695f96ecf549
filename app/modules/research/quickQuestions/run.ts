import { appEvents, eventType } from '@/core/appEvents';
import { navigator } from '@/navigation/navigator';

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

/** Ends a run of quick questions. */
export const leaveRun = () => {
  if (leavePersonChoice()) appEvents.emit(eventType.refreshResearchData);
};
