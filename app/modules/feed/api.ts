import { appConstants } from '@/core/constants';
import { mainHttpClient } from '@/core/requests/mainHttpClient';
import { path } from '@/core/requests/path';
import { serverErrors } from '@/core/resultCodes';
import type { FeedGridItem, FeedItem } from './types';

export interface FeedQuery {
  personId?: string;
  /** Kinds of items, separated by commas. */
  includeModules?: string;
  excludeModules?: string;
  /** The last item that is there already. */
  baselineId?: string;
  /** A value of `appConstants.loadStatus`. */
  refreshMode?: number;
  count?: number;
  asc?: string;
}

interface List<T> {
  list: T[];
}

const toParams = (query: FeedQuery) => ({
  person_id: query.personId,
  include_modules: query.includeModules || '',
  exclude_modules: query.excludeModules || '',
  baseline_id: query.baselineId || '',
  refresh_mode: query.refreshMode || appConstants.loadStatus.refresh,
  count: query.count || 5,
  asc: query.asc || '',
});

export const getFeedBannerList = (query: FeedQuery) =>
  mainHttpClient.get<List<FeedItem>>('/api/feed/flows/banners', { params: toParams(query) });

export const getFeedList = (query: FeedQuery) =>
  mainHttpClient.get<List<FeedItem>>('/api/feed/flows', { params: toParams(query) });

export const getFeedAd = (person_id?: string) =>
  mainHttpClient.get<List<FeedItem>>('/api/feed/flows/advertisements', { params: { person_id } });

export const getFeedGridAreaData = () => mainHttpClient.get<List<FeedGridItem>>('/v2/feed/buttons');

export const updateReadStatus = async ({
  barcode,
  id,
  module,
}: {
  barcode: string;
  id: string;
  module: string;
}) =>
  mainHttpClient.put(path`/api/feed/flows/${id}/read-date`, undefined, {
    params: { barcode, module },
  });

// Activities

export interface ActivityCards {
  /** The cards shall be offered. */
  showPopUp: boolean;
  /** The account's persons who get one. */
  matchedPersons?: { id: string; name: string }[];
}

export const getActivityCards = async (activityId: string) =>
  mainHttpClient.get<ActivityCards>(
    path`/v6/report/bright-cards/activities/${activityId}/claimable_cards`,
  );

export const claimActivityCard = async (activityId: string) =>
  mainHttpClient.post<{ result: boolean }>(
    path`/v6/report/bright-cards/activities/${activityId}/claimed_cards`,
    undefined,
    { isRepeatable: true, handle: serverErrors },
  );

export const getCrowdFundingEntry = () =>
  mainHttpClient.get<List<{ id: string; btnImg: string }>>(
    '/v1/crowd_funding/campaigns/entrances',
    { isOptional: true },
  );

export const receiveCrowdFundingCertificate = async (campaignId: string) =>
  mainHttpClient.get(path`/v1/crowd_funding/campaigns/${campaignId}/certificates`);
