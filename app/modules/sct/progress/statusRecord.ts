import type { SctStatus } from '@/core/sampleTypes';

/** What the service says of a sample on its way to the laboratory. */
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

export type StatusExtras = NonNullable<SctStatus['extras']>;
export type StatusTip = NonNullable<SctStatus['tip']>;
