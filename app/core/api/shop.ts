import { isNotThere, toApiError } from '@/core/requests/apiError';
import { type FailCb, type HttpOptions, httpClient } from '@/core/requests/httpClient';
import { path } from '@/core/requests/path';
import { resultCodes } from '@/core/resultCodes';
import type { List } from './replies';

export const fetchBuyHomeData = (params: Record<string, unknown>) =>
  httpClient.get<List>('/v2/order/buy_page/cards', { params });

export const fetchBuyTourist = (failCb?: FailCb) =>
  httpClient.get<{ commodityModules?: any[] }>('/v2/order/buy_page/tourist', { failCb });

export const fetchSinglePrice = (failCb?: FailCb) =>
  httpClient.get('/v1/online-product/package_price', { failCb });

export const getCommoditiesDetail = (tagOrIds: string[], failCb?: FailCb) =>
  httpClient.ask<List>(
    '/v1/order_ds/commodities/detail_info/_filter_by_tag_or_id',
    { tagOrIds },
    { failCb },
  );

type Availability = Record<string, boolean | undefined>;

/** Tells for each product whether a stored sample is enough to buy it: for none where there is no sample. */
export const fetchReuseSampleAvailable = (tagOrIds: string[] = [], options?: HttpOptions) =>
  httpClient
    .ask<Availability>(
      '/v1/order/nn2c_commodities/available_4_purchase',
      { tagOrIds },
      { failCb: () => {}, timeout: 10_000, ...options },
    )
    .catch((error) => {
      if (!isNotThere(toApiError(error))) throw error;
      return { code: resultCodes.SUCCESS, data: {} as Availability };
    });

/** Examples of reports, and the film of the purchase landing. */
export const newUserViewList = () =>
  httpClient.get<List>('/v1/user-trace/ab_test/new_user_view/home');

export const getPromotionsBanner = () =>
  httpClient.get<List>('/v1/order_ds/promotions', {
    params: { filter: 'IMG' },
    isOptional: true,
  });

/** `param` is the order for the payment service: nothing is paid yet. */
export const payOrder = async (orderId: string, payType: 'ALIPAY_APP' | 'WXPAY_APP') =>
  httpClient.ask<{ param: any }>(path`/v1/order/pay/${orderId}`, { payType });
