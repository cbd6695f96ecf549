import { mainHttpClient } from '@/core/requests/mainHttpClient';
import { path } from '@/core/requests/path';
import { resultCodes } from '@/core/resultCodes';

const handledAccess = { handle: [resultCodes.ULTRA_VIRES] };

export const updateAppPushUser = (body: {
  deviceId: string;
  pushId?: string;
  person_id?: string;
  currentBarcode?: string;
  isOpenNotify?: boolean;
}) => mainHttpClient.put('/api/push/app-push-user', body, handledAccess);

export const getPopupDetail = (barcode: string) =>
  mainHttpClient.get<{ show: boolean; [field: string]: any }>(
    '/v3/report/popup_views/_single_filter_by_barcode',
    { params: { barcode } },
  );

export const putPopupReadLog = async (id: string, barcode: string) =>
  mainHttpClient.put(path`/v3/report/popup_views/${id}/view_date`, undefined, {
    params: { barcode },
  });

export const operationModal = ({ position, barcode }: { position: string; barcode?: string }) =>
  mainHttpClient.get('/v1/activity/popularize_model', {
    params: { position, current_barcode: barcode },
  });
