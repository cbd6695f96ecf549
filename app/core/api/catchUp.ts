import { appEvents, eventType } from '@/core/appEvents';
import { stateStore } from '@/core/state/store';
import { sleep } from '@/core/utils';
import { fetchDetectionPersonList, fetchSctList } from './personActions';
import { fetchUserInfo } from './profileActions';

const { dispatch, getState } = stateStore;

/** Seconds before each question. */
const pauses = [1, 2, 4, 8, 15, 30, 60, 120, 240, 480];

let isAsking = false;

const waitForAnswer = async (token: string) => {
  for (const pause of pauses) {
    await sleep(pause * 1000);
    if (getState().user.token !== token) return false;
    const hasAnswer = await dispatch(fetchUserInfo()).then(
      () => true,
      () => false,
    );
    if (hasAnswer) return true;
  }
  return false;
};

/**
 * After a change without an answer nobody knows what the service holds. Asks until it can be reached,
 * then has the account, the persons and whatever shows on a screen loaded anew.
 */
export const catchUp = async () => {
  if (isAsking) return;
  isAsking = true;
  const isBack = await waitForAnswer(getState().user.token);
  isAsking = false;
  if (!isBack) return;
  await Promise.allSettled([
    dispatch(fetchDetectionPersonList({ maxRetries: 0 })),
    dispatch(fetchSctList()),
  ]);
  appEvents.emit(eventType.serviceAnswers);
};
