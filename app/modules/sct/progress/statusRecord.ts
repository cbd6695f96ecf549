import type { SctStatusRecord } from '@/core/state/types';

export const ExpressStatus = { canBackToSend: 1, lookDetail: 2, sendBackBySelf: 4 } as const;
export const ExpressType = { bind: 'BIND', resample: 'RESAMPLE', defaultType: 'DEFAULT' } as const;
export const ReturnStatus = {
  waitPostman: 'WAIT_POSTMAN',
  waitLabGot: 'RETURNED_WAIT_LAB_GOT',
  waitLabReceipt: 'RETURNED_WAIT_LAB_RECEIPT',
} as const;
export const StatusTipType = {
  text: 'TEXT',
  hpVideo: 'HP_COLLECTION_VIDEO',
  hpVVideo: 'HPV_COLLECTION_VIDEO',
} as const;

export interface StatusTip {
  type?: string;
  key?: string;
  name?: string;
}

export interface StatusExtras {
  hasReport?: boolean;
  sampleCollection?: { needSampleCollect?: boolean };
  resample?: { canConfirmAddress?: boolean };
  express?: { expressStatus?: number; type?: string; returnStatus?: string; mailNO?: string };
}

export interface CurrentStatus {
  id?: string | number;
  title?: string;
  normalDescription?: string;
  /** Something went another way than planned. */
  notExpectedDescription?: string;
  /** Goes before both descriptions. */
  notice?: string;
  /** Stands at the top of the page. */
  announcement?: string;
  failed?: boolean;
  tip?: StatusTip | null;
  extras?: StatusExtras;
}

export interface StatusStep {
  id?: string;
  date?: number | string;
  statusDesc?: string;
  extras?: { extraStr?: string };
}

export interface SctStatusEntry {
  barcode: string;
  currentStatus?: CurrentStatus;
  /** The newest step first. */
  list?: StatusStep[];
}

export const getEntries = (record?: SctStatusRecord): SctStatusEntry[] => record?.statusList ?? [];

export const hasTip = (tip?: StatusTip | null): tip is StatusTip => !!tip?.name;
