import { appEvents, eventType } from '@/core/appEvents';
import { inOrder } from '@/core/inOrder';
import { hasNoAnswer, toApiError } from '@/core/requests/apiError';
import { stateStore } from '@/core/state/store';
import { postAgreement } from './logs';

const inTurn = inOrder();

/** The newest answer for each kit. */
const answers = new Map<string, object>();

/**
 * Tells the service whether research may use the results of a kit. Never rejects: an answer that can't
 * be sent goes again later, unless another one has been given for the kit.
 */
export const answerResearch = async (agree: boolean, barcode: string): Promise<void> => {
  const { userId } = stateStore.getState().user;
  const answer = {};
  answers.set(barcode, answer);
  try {
    await inTurn(() => postAgreement(agree, barcode));
  } catch (error) {
    if (!hasNoAnswer(toApiError(error))) return;
    const subscription = appEvents.on(eventType.serviceAnswers, () => {
      subscription.remove();
      const isDue = answers.get(barcode) === answer && stateStore.getState().user.userId === userId;
      if (isDue) void answerResearch(agree, barcode);
    });
  }
};
