import { type FailCb, httpClient } from '@/core/requests/httpClient';
import { path } from '@/core/requests/path';
import type { List } from './replies';

const client_type = 'APP';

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
