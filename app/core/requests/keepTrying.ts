import { appEvents, eventType } from '@/core/appEvents';
import { stateStore } from '@/core/state/store';

/** Seconds before each try. After the last one only the network or the user brings about another. */
const pauses = [1, 2, 4, 15, 60, 240];

const untilNextTry = (pause?: number) =>
  new Promise<void>((resolve) => {
    const end = () => {
      clearTimeout(timer);
      for (const subscription of subscriptions) subscription.remove();
      resolve();
    };
    const timer = pause && setTimeout(end, pause * 1000);
    const subscriptions = [eventType.networkIsBack, eventType.appStateActive].map((event) =>
      appEvents.on(event, end),
    );
  });

/**
 * For what has to come about although the service can't be reached now. Tries after growing pauses, and
 * at once when the network is back or the user comes back to the app, until `attempt` resolves, other
 * than with false. Tells whether it has: another session ends it. What `isDue` is tried at once.
 */
export const keepTrying = async (attempt: () => Promise<unknown>, isDue = false) => {
  const { token } = stateStore.getState().user;
  for (let tries = 0; ; tries += 1) {
    await (isDue && !tries ? undefined : untilNextTry(pauses[tries]));
    if (stateStore.getState().user.token !== token) return false;
    const outcome = await attempt().catch(() => false);
    if (outcome !== false) return true;
  }
};
