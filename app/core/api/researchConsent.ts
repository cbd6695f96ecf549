import { appConstants } from '@/core/constants';
import { inOrder } from '@/core/inOrder';
import { hasNoAnswer, toApiError } from '@/core/requests/apiError';
import { keepTrying } from '@/core/requests/keepTrying';
import { mainHttpClient } from '@/core/requests/mainHttpClient';

const inTurn = inOrder();

/** The newest answer for each kit. */
const answers = new Map<string, object>();

/**
 * Tells the service whether research may use the results of a kit. Never rejects: an answer that can't
 * be sent goes again later, unless another one has been given for the kit.
 */
export const answerResearch = async (agree: boolean, barcode: string): Promise<void> => {
  const answer = {};
  answers.set(barcode, answer);
  const send = async () => {
    if (answers.get(barcode) !== answer) return;
    const body = { agree, version: appConstants.questionnaireAgreementVersion };
    await inTurn(() =>
      mainHttpClient.post('/v3/questionnaire/agreement', body, {
        params: { barcode },
        isRepeatable: true,
      }),
    ).catch((error) => {
      if (hasNoAnswer(toApiError(error))) throw error;
    });
  };
  await send().catch(() => void keepTrying(send));
};
