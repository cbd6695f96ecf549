import { postShareChannel } from '@/core/api/shareLinks';
import { pageTitleMap } from '@/core/pageTitles';
import { navigator } from '@/navigation/navigator';
import { plainParams } from '@/navigation/pageViews';
import { tracker, trackTopics } from '@/navigation/tracker';

export interface ShareData {
  /** The share's id at the service. */
  shareId?: string;
  barcode?: string;
  bizPurpose?: string;
  contentModule?: string;
  shareType?: string;
  shareWay?: string;
  [field: string]: unknown;
}

/** Tells the log and the service where something is shared to; nobody waits for it. */
export const shareDataReport = (shareChannel: string, fields: ShareData = {}) => {
  const router = navigator.getCurrentRouteId();
  // A route may carry whole results: of them the log gets none.
  const routeParams = plainParams(navigator.getCurrentRouteStack().at(-1)?.params);
  tracker(trackTopics.SHARE_SUCCESS, {
    params: {
      pageTitle: pageTitleMap[router],
      router,
      ...fields,
      routeParams,
      barcode: fields.barcode || routeParams.barcode || '',
      shareChannel,
    },
    purpose: { purpose: fields.bizPurpose },
  });
  postShareChannel({ channel: shareChannel, shareId: fields.shareId }).catch(() => {});
};
