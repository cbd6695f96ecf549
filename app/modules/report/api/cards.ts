import { mainHttpClient } from '@/core/requests/mainHttpClient';

export const fetchBrightCards = (barcode: string) =>
  mainHttpClient.get('/v6/report/bright-cards', { params: { barcode } });

export const fetchSingleBrightCard = (barcode: string, item_id: string) =>
  mainHttpClient.get('/v7/report/bright_cards/_single_filter_by_item_id', {
    params: { barcode, item_id },
  });

export const updateBrightCardReadStatus = ({
  itemId,
  barcode,
}: {
  itemId: string;
  barcode: string;
}) =>
  mainHttpClient.put('/v7/report/bright_cards/read', undefined, {
    params: { barcode, item_id: itemId },
  });
