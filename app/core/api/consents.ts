import { appConstants } from '@/core/constants';
import { inOrder } from '@/core/inOrder';
import { isFault, toApiError } from '@/core/requests/apiError';
import { keepTrying } from '@/core/requests/keepTrying';
import { mainHttpClient } from '@/core/requests/mainHttpClient';
import { isCodeIn, resultCodes } from '@/core/resultCodes';
import { stateStore } from '@/core/state/store';
import { readStoredWork, storedWork } from '@/core/state/userWork';
import { watch } from '@/core/state/watch';
import { sleep } from '@/core/utils';

/** Nobody has to read of them: the answer goes another time. */
const failures = [resultCodes.SERVER_ERROR, resultCodes.SERVERS_ERROR];

/** An ended session has refused nothing: the answer goes with the next one. */
const throwUnlessRefused = (rejection: unknown) => {
  const error = toApiError(rejection);
  if (isFault(error) || isCodeIn(resultCodes.TOKEN_ERROR, error.errorCode)) throw error;
};

/** How long a slow answer may keep a binding or the settings waiting, in milliseconds. */
const patience = 10_000;

const left = readStoredWork();

/**
 * Tells the service whether somebody agrees, for one kit. Never rejects. A "no" goes until it has
 * arrived, unless something newer is said. A "yes" goes once, as it could be void later: the binding
 * carries it too, and the next questionnaire asks again.
 */
const consent = (name: string, post: (agree: boolean, barcode: string) => Promise<unknown>) => {
  const inTurn = inOrder();
  /** The newest answer about each kit, but for a "no" that has arrived. */
  const said = storedWork<Record<string, boolean | undefined>>(name);
  const getNewest = (barcode: string) => said.read()?.[barcode];
  const note = (barcode: string, agree?: boolean) =>
    said.keep({ ...said.read(), [barcode]: agree });

  const answer = async (agree: boolean, barcode: string): Promise<void> => {
    note(barcode, agree);
    const send = () =>
      inTurn(async () => {
        if (getNewest(barcode) !== agree) return;
        await post(agree, barcode).catch(throwUnlessRefused);
        if (!agree && !getNewest(barcode)) note(barcode);
      }, barcode);
    await send().catch(() => agree || void keepTrying(send));
  };

  /** Tells whether nothing that was said before can arrive any more: false when that takes too long. */
  const arrive = (barcode: string) =>
    Promise.race([inTurn(async () => true, barcode), sleep(patience).then(() => false)]);

  /** For a kit whose owner says something newer elsewhere: rejects when an earlier answer could undo it. */
  const forget = async (barcode: string) => {
    const newest = getNewest(barcode);
    note(barcode);
    if (await arrive(barcode)) return;
    note(barcode, newest);
    throw { errorCode: resultCodes.ECONNABORTED };
  };

  /**
   * For a kit that goes to somebody once this resolves: what others have said about it doesn't hold for
   * her.
   */
  const settle = (barcode: string, agree = false) => {
    const newest = getNewest(barcode);
    if (newest !== undefined && !(newest && agree)) void answer(agree, barcode);
    return arrive(barcode);
  };

  // The app may have been closed, or the session have ended, before a "no" had arrived.
  const resume = () => {
    for (const [barcode, agree] of Object.entries(said.read() ?? {})) {
      if (agree === false) void answer(false, barcode);
    }
  };
  void left.then(resume);
  watch('token', resume);
  return Object.assign(answer, { settle, forget });
};

/** Whether research may use the results. */
export const answerResearch = consent('researchAgree', (agree, barcode) =>
  mainHttpClient.post(
    '/v3/questionnaire/agreement',
    { agree, version: appConstants.questionnaireAgreementVersion },
    { params: { barcode }, handle: failures, isRepeatable: true },
  ),
);

/** Whether relatives and clansmen may be looked for. */
export const answerAncestry = consent('openAncestryFunction', (informed, barcode) =>
  mainHttpClient.post(
    '/v1/ancestry_report/family_tree/transfer_user_family',
    { informed, userId: stateStore.getState().user.userId, barcode, open: true },
    { handle: failures, isRepeatable: true },
  ),
);
