import type { List } from '@/core/api/replies';
import { mainHttpClient } from '@/core/requests/mainHttpClient';
import { path } from '@/core/requests/path';

/** What research has found out. */
const discoveries = '/v1/laboratory/phenome_discoveries';

export const getDiscoveryList = (barcode: string, page: number, size: number) =>
  mainHttpClient.get<List & { count?: number }>(discoveries, { params: { barcode, page, size } });

export const getDiscoveryDetail = async (id: string, barcode: string) =>
  mainHttpClient.get(discoveries + path`/${id}/me`, { params: { barcode } });

export const postDiscoveryListByIds = (barcode: string, discoveryIds: string[]) =>
  mainHttpClient.post<List>(
    `${discoveries}/_filter_by_ids/me`,
    { discoveryIds },
    { params: { barcode } },
  );

export const insightLikeApi = async (
  id: string,
  barcode: string,
  like_state: 'like' | 'cancel_like',
) =>
  mainHttpClient.put<List>(
    path`/v1/laboratory_data/phenome_discoveries/open_discoveries/${id}/feels`,
    undefined,
    { params: { barcode, like_state } },
  );
