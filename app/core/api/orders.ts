import { type FailCb, httpClient } from '@/core/requests/httpClient';
import { mainHttpClient } from '@/core/requests/mainHttpClient';
import { path } from '@/core/requests/path';

interface List<T = any> {
  list: T[];
}

const silent: FailCb = () => {};
const client_type = 'APP';

// Shop

export const fetchBuyHomeData = (params: Record<string, unknown>) =>
  httpClient.get<List>('/v2/order/buy_page/cards', { params });

export const fetchBuyTourist = (failCb?: FailCb) =>
  httpClient.get<List>('/v2/order/buy_page/tourist', { failCb });

export const fetchSinglePrice = (failCb?: FailCb) =>
  httpClient.get('/v1/online-product/package_price', { failCb });

export const getCommoditiesDetail = (tagOrIds: string[], failCb?: FailCb) =>
  httpClient.post<List>(
    '/v1/order_ds/commodities/detail_info/_filter_by_tag_or_id',
    { tagOrIds },
    { failCb },
  );

/** Tells for each product whether a stored sample is enough to buy it. */
export const fetchReuseSampleAvailable = (tagOrIds: string[] = [], failCb = silent) =>
  httpClient.post<Record<string, boolean | undefined>>(
    '/v1/order/nn2c_commodities/available_4_purchase',
    { tagOrIds },
    { failCb },
  );

export const getPromotionsBanner = () =>
  httpClient.get<List>('/v1/order_ds/promotions', { params: { filter: 'IMG' } });

/** `param` is the order for the payment service. */
export const payOrder = async (
  orderId: string,
  payType: 'ALIPAY_APP' | 'WXPAY_APP',
  failCb?: FailCb,
) => httpClient.post<{ param: any }>(path`/v1/order/pay/${orderId}`, { payType }, { failCb });

// Upgrades of a kit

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
  }>(path`/v3/coupons/upgrade/tips/${barcode}`);

// Coupons and activities

export const couponQualificationCheck = (biz_code: string, failCb = silent) =>
  httpClient.get<{ result: boolean }>('/v1/order/page_coupon/claim_qualified', {
    params: { biz_code },
    failCb,
  });

export const getCouponByBizCode = (
  { bizCode, productId, bizUniKey }: { bizCode: string; productId?: string; bizUniKey?: string },
  failCb = silent,
) =>
  httpClient.post<{
    showPop: boolean;
    popInfo?: { popPicUrl: string; popTitle: string; popDesc: string };
  }>('/v1/order/page_coupon/bind_pop', undefined, {
    params: { biz_code: bizCode, product_id: productId, biz_uni_key: bizUniKey },
    failCb,
  });

export const couponShareQRcode = async (couponId: string) =>
  httpClient.get(path`/v1/activity/qrcodes/coupon_share/${couponId}`);

export const fetchCouponActivityInfoByScene = async (scene: string, failCb?: FailCb) =>
  httpClient.get<List>(path`/v1/order/coupon_activities/${scene}`, { failCb });

export const fetchOldUserScenes = () =>
  httpClient.get<{ shareSceneInfos: { shareScene: string; [field: string]: any }[] }>(
    '/v1/activity/oldusers/share_scenes',
  );

export const getBalanceTips = async (position: string, current_barcode: string) =>
  httpClient.get<{ showTip: boolean; [field: string]: any }>(
    path`/v1/activity/pledge_retreat/tips/${position}`,
    { params: { current_barcode } },
  );

/** Whether a place of the app (a value of `userShareScene`) leads to the invitation campaign. */
export const fetchShareSceneConfig = async (scene: string, current_barcode: string) =>
  mainHttpClient.get<{
    showEntrance: boolean;
    activityId: string;
    deepLinkUrl?: string;
    shareImage?: string;
  }>(path`/v1/activity/ancestry_gifts/entrances/${scene}`, { params: { current_barcode } });

export const getFissionPostersInfo = (barcode: string, activity_source: string) =>
  httpClient.get<List>('/v1/activity/ancestry_gifts/posters', {
    params: { barcode, activity_source },
  });

export const getShareIds = (body: object[]) =>
  httpClient.post<List>('/v1/wechat/unify_share/_filter_by_share_types', body);

// Couriers that carry samples back

export interface DeliverInfo {
  name: string;
  mobile: string;
  address: { province: string; city: string; district: string; detail: string };
}

export interface ExpressOrder {
  mobile: string;
  contact: string;
  barcodeStatusList: any[];
  expressCode: string;
  addressInfo: any;
  sendStartTime: any;
}

export const fetchCanSendBackBarcodes = (barcode: string) =>
  httpClient.get<{
    list: { barcode: string; suit?: boolean; [field: string]: any }[];
    providers: { shipWay: string; [field: string]: any }[];
  }>('/v1/sct_detection_status/express/barcodes/can_go_back', { params: { barcode, client_type } });

export const fetchSfOrderList = (state?: number, failCb?: FailCb) =>
  httpClient.get<List>('/v1/sct_detection_status/express', {
    params: { state: state || undefined },
    failCb,
  });

export const fetchOrderDetailStatus = async (mailNO: string) =>
  httpClient.get<{ barcodes: any[]; securityExplainUrl?: string; [field: string]: any }>(
    path`/v1/sct_detection_status/express/${mailNO}`,
  );

export const mergeSfOrder = async (mailNO: string, barcodes: string[]) =>
  httpClient.put(path`/v1/sct_detection_status/express/${mailNO}/barcodes`, barcodes);

export const removeOrder = async (mailNO: string) =>
  httpClient.delete(path`/v1/sct_detection_status/express/${mailNO}`);

export const submitDeliverInfo = ({
  barcode,
  deliverInfo,
  failCb,
}: {
  barcode: string;
  deliverInfo: DeliverInfo;
  failCb?: FailCb;
}) =>
  httpClient.put('/v1/sct_detection_status/express/confirm_address', deliverInfo, {
    params: { barcode },
    failCb,
  });

export const submitExpressOrder = ({ failCb, ...order }: ExpressOrder & { failCb?: FailCb }) =>
  httpClient.post('/v1/sct_detection_status/express/repeat_express_order', order, {
    params: { client_type },
    failCb,
  });
