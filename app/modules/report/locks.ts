import { appConstants } from '@/core/constants';
import { reportConstants } from '@/core/products/products';

/** The current detection has not unlocked it. */
export const isLocked = ({ productStatus }: { productStatus?: number }) =>
  productStatus === appConstants.productStatus.lock;

/** Shows a lock, which the service decides apart from that. */
export const hasLock = ({ tags }: { tags?: string[] }) =>
  !!tags?.includes(reportConstants.tagConfig.lockIcon);
