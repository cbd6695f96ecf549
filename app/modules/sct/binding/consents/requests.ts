import { appConstants } from '@/core/constants';
import { mainHttpClient } from '@/core/requests/mainHttpClient';
import { stateStore } from '@/core/state/store';

/** The research consent for one kit. */
export const postAgreement = (
  agree: boolean,
  barcode: string,
  version: number = appConstants.questionnaireAgreementVersion,
) =>
  mainHttpClient.post('/v3/questionnaire/agreement', { agree, version }, { params: { barcode } });

/** Whether relatives and clansmen may be looked for. */
export const postTransferUserFamily = (informed: boolean, barcode: string) =>
  mainHttpClient.post('/v1/ancestry_report/family_tree/transfer_user_family', {
    informed,
    userId: stateStore.getState().user.userId,
    barcode,
    open: true,
  });
