import { appConstants } from '@/core/constants';
import { environment } from '@/core/environment';
import { reportConstants } from '@/core/products/products';
import { path } from '@/core/requests/path';
import { getUrlParams } from '@/core/utils';

const { moduleUri } = reportConstants;

/** Web path of a report item; the empty text for a module without item pages. */
export const reportUrl = (module?: string, entryId?: string | number) => {
  if (!module || !Object.hasOwn(moduleUri, module)) return '';
  return moduleUri[module as keyof typeof moduleUri] + (entryId ? path`/${entryId}` : '');
};

/** Full address of a page: a path belongs to the service's own site. */
export const setUrl = (address?: string, appBarcode?: string, detectionBarcode?: string) => {
  if (!address) return '';
  let full = address.trim();
  if (!/^(https?|file):\/\//i.test(full)) {
    full = environment.webUrl + (full.startsWith('/') ? full : `/${full}`);
  }
  const params: Record<string, string | undefined> = {
    app_barcode: appBarcode,
    // What has a meaning of its own in an address stays encoded: "#", "%", "&", "+" and "=". A lone
    // "%" is encoded first, because nothing could be decoded beside it.
    ...getUrlParams(full.replace(/%(?=2[356b]|3d|(?![\da-f]{2}))/gi, '%25')),
    ...(detectionBarcode && { detection_barcode: detectionBarcode }),
  };
  // Pages expect the values as they are, not encoded.
  const query = Object.entries(params).map(([name, value = '']) => `${name}=${value}`);
  const [page] = full.split(/[?#]/);
  // Only with its slash a bare host counts as a page of the service.
  return `${page}${/^https?:\/\/[^/]+$/i.test(page) ? '/' : ''}?${query.join('&')}`;
};

export const isBigReportRoute = (routeKey: string) =>
  appConstants.bigReportRoute.some((prefix) => routeKey.startsWith(prefix));
