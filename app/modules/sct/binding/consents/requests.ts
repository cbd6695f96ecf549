import { appConstants } from '@/core/constants';
import { mainHttpClient } from '@/core/requests/mainHttpClient';

/** The research consent for one kit. */
export const postAgreement = (
  agree: boolean,
  barcode: string,
  version: number = appConstants.questionnaireAgreementVersion,
) =>
  mainHttpClient.post('/v3/questionnaire/agreement', { agree, version }, { params: { barcode } });

export const postTransferUserFamily = (body: {
  informed: boolean;
  userId: string;
  barcode: string;
  open: boolean;
}) => mainHttpClient.post('/v1/ancestry_report/family_tree/transfer_user_family', body);
