import { mainHttpClient } from '@/core/requests/mainHttpClient';
import { stateStore } from '@/core/state/store';

/** Whether relatives and clansmen may be looked for. */
export const postTransferUserFamily = (informed: boolean, barcode: string) =>
  mainHttpClient.post(
    '/v1/ancestry_report/family_tree/transfer_user_family',
    { informed, userId: stateStore.getState().user.userId, barcode, open: true },
    { isRepeatable: true },
  );
