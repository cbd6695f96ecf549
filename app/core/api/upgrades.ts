import { type FailCb, httpClient } from '@/core/requests/httpClient';
import { path } from '@/core/requests/path';
import type { List } from './replies';

export const getDetectionList = (barcode: string) =>
  httpClient.get<List>('/v2/order/upgrade/upgrade_module', { params: { barcode } });

export const getSingleProductActivityInfo = (barcode: string) =>
  httpClient.get<List>('/v2/order/upgrade/single_product/buy_page/ad_bars/me', {
    params: { barcode },
  });

export const getSingleProductInfo = (current_barcode: string, failCb?: FailCb) =>
  httpClient.get<List>('/v2/order/upgrade/entrance/buy_page/_filter_by_single_product', {
    params: { current_barcode },
    failCb,
  });

export const fetchActivityModal = async (barcode: string) =>
  httpClient.get<{
    hasTipModal: boolean;
    bannerImg?: string;
    title?: string;
    subTitle?: string;
    type?: string;
  }>(path`/v3/coupons/upgrade/tips/${barcode}`, { isOptional: true });
