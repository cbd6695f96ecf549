import { appEvents, eventType } from '@/core/appEvents';
import { keepTrying } from '@/core/requests/keepTrying';
import { stateStore } from '@/core/state/store';
import { fetchDetectionPersonList, fetchSctList } from './personActions';
import { fetchUserInfo } from './profileActions';

const { dispatch, getState } = stateStore;

let waitingSession = '';

/**
 * For a user who has read that nobody knows what has come of his change: as soon as the service can be
 * reached, the account, the persons and the screens are loaded anew.
 */
export const catchUp = async () => {
  const { token } = getState().user;
  if (waitingSession === token) return;
  waitingSession = token;
  const isBack = await keepTrying(() => dispatch(fetchUserInfo()));
  if (waitingSession === token) waitingSession = '';
  if (!isBack) return;
  await Promise.allSettled([
    dispatch(fetchDetectionPersonList({ maxRetries: 0 })),
    dispatch(fetchSctList()),
  ]);
  appEvents.emit(eventType.serviceAnswers);
};
