import { getQrcodeUrl, getQrcodeUrlV2, type ShareQrcode } from '@/core/api/shareLinks';
import { stateStore } from '@/core/state/store';
import type { ApiReply } from '@/core/types';
import type { ShareData } from './shareDataReport';

/** Gets the picture, and the id of the share when there is a code for it. */
type SpliceCallback = (path: string, shareId?: string) => void;

const join = async (paths: string[], code?: string) => {
  const { joinPictures } = await import('./joinPictures');
  return joinPictures(paths, code);
};

const splice = async (
  images: string | string[],
  getCode: false | (() => Promise<ApiReply<ShareQrcode>>),
  callback: SpliceCallback,
) => {
  const paths = [images].flat();
  const path = paths.length === 1 ? paths[0] : await join(paths);
  let result: Parameters<SpliceCallback> = [path];
  try {
    const reply = getCode && (await getCode());
    if (reply) result = [await join([path], reply.data.factUrl), reply.data.shareId];
  } catch {
    // The picture goes without a code.
  }
  callback(...result);
};

/**
 * Joins pictures top to bottom and adds a QR code of that kind at the foot. Without a kind, or when
 * the service gives no code, there is none. Rejects when the pictures can't be joined.
 */
export const spliceImgVertical = (
  images: string | string[],
  qrcodeType: number | undefined,
  callback: SpliceCallback,
) => splice(images, !!qrcodeType && (() => getQrcodeUrl(qrcodeType)), callback);

/** The same with a code that belongs to the share described by `shareData`. */
export const spliceImgVerticalV2 = (
  images: string | string[],
  qrcodeType: string | undefined,
  callback: SpliceCallback,
  shareData: ShareData = {},
) => {
  const body = {
    barcode: shareData.barcode || stateStore.getState().user.currentBarcode,
    ...shareData,
  };
  return splice(images, !!qrcodeType && (() => getQrcodeUrlV2(qrcodeType, body)), callback);
};

/** For a picture that is joined already. */
export const spliceQrcodeFooter = spliceImgVertical;
export const spliceQrcodeFooterV2 = spliceImgVerticalV2;
