import { environment } from '@/core/environment';
import { toPageValue } from '@/core/utils';
import type { BuyCommodity } from '../types';

/** The page that sells a commodity, with what it needs to know of it. */
export const getPurchaseAddress = ({
  landPageUrl = '',
  commodityId,
  name,
  commodityDescPagePicTag,
}: BuyCommodity) => {
  const [, origin, path, query] =
    /^([a-z][a-z\d+.-]*:\/\/[^/?#]*)?([^?#]*)(\?[^#]+)?/i.exec(landPageUrl) ?? [];
  const extra = `commodityId=${toPageValue(commodityId)}&name=${toPageValue(name)}&commodityDescPagePicTag=${toPageValue(commodityDescPagePicTag)}`;
  return `${origin ?? environment.webUrl}${path}${query ? `${query}&` : '?'}${extra}`;
};
