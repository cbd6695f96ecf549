import { appConstants } from '@/core/constants';
import { inOrder } from '@/core/inOrder';
import { hasNoAnswer, toApiError } from '@/core/requests/apiError';
import { keepTrying } from '@/core/requests/keepTrying';
import { mainHttpClient } from '@/core/requests/mainHttpClient';
import { isCodeIn, resultCodes } from '@/core/resultCodes';
import { stateStore } from '@/core/state/store';

const { SERVERS_ERROR } = resultCodes;

/**
 * Tells the service whether somebody agrees, for one kit. Never rejects: an answer that can't be sent
 * goes again later, unless another one has been given for the kit. The client must not repeat it by
 * itself: it may be void by then.
 */
const consent = (post: (agree: boolean, barcode: string) => Promise<unknown>) => {
  const inTurn = inOrder();
  /** The newest answer for each kit. */
  const answers = new Map<string, object>();
  /** The kit about which a "no" is on its way. */
  let refusing: string | undefined;
  const answer = async (agree: boolean, barcode: string): Promise<void> => {
    const given = {};
    answers.set(barcode, given);
    const send = () =>
      inTurn(async () => {
        if (answers.get(barcode) !== given) return;
        if (!agree) refusing = barcode;
        await post(agree, barcode).finally(() => {
          refusing = undefined;
        });
      }).catch((rejection) => {
        const error = toApiError(rejection);
        if (hasNoAnswer(error) || isCodeIn(SERVERS_ERROR, error.errorCode)) throw error;
      });
    await send().catch(() => void keepTrying(send));
  };
  /** For a kit that goes to somebody now: what others have said about it before doesn't hold for her. */
  const settle = (barcode: string, agree = false) => {
    if (!answers.has(barcode)) return;
    // The binding carries a "yes" as well: one that waits longer could open what another phone closes
    // since. Only behind a "no" that is on its way it is said again. A "no" always is: the service may
    // not have taken it.
    if (agree && refusing !== barcode) answers.set(barcode, {});
    else void answer(agree, barcode);
  };
  /**
   * For a kit whose owner says something newer elsewhere: an answer that still waits is void. One that is
   * on its way has to arrive first: resolves then.
   */
  const forget = async (barcode: string) => {
    if (answers.delete(barcode)) await inTurn(async () => {});
  };
  return Object.assign(answer, { settle, forget });
};

/** Whether research may use the results. */
export const answerResearch = consent((agree, barcode) =>
  mainHttpClient.post(
    '/v3/questionnaire/agreement',
    { agree, version: appConstants.questionnaireAgreementVersion },
    { params: { barcode }, handle: [SERVERS_ERROR] },
  ),
);

/** Whether relatives and clansmen may be looked for. */
export const answerAncestry = consent((informed, barcode) =>
  mainHttpClient.post(
    '/v1/ancestry_report/family_tree/transfer_user_family',
    { informed, userId: stateStore.getState().user.userId, barcode, open: true },
    { handle: [SERVERS_ERROR] },
  ),
);
