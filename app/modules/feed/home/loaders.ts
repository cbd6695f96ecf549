import { fetchCouponActivityInfoByScene } from '@/core/api/coupons';
import { fetchReuseSampleAvailable } from '@/core/api/shop';
import { appConstants } from '@/core/constants';
import { latest } from '@/core/requests/latest';
import { getCurrentSctPersonSelector } from '@/core/state/selectors';
import { stateStore } from '@/core/state/store';
import { feedStore } from '@/core/stores/FeedStore';
import { remoteConfigStore } from '@/core/stores/RemoteConfigStore';
import {
  type FeedQuery,
  getFeedAd,
  getFeedBannerList,
  getFeedGridAreaData,
  getFeedList,
} from '../api';
import type { FeedGridItem } from '../types';
import { decorateGrid, makeUpgradeEntry } from './decorateGrid';

const couponScene = 'cvd_tumor_rebuy';
const onFirstPage = 'activityGuide,itemsUpdate';
const notInList = 'questionnaire,insight';

export interface HomeReply {
  /** The replies to the requests that the home cannot do without. */
  response: object[];
  gridData: FeedGridItem[];
}

type FailCb = (error: any) => void;

/** A new first page makes the later pages of the old one void, as a change of person does. */
let series = 0;
const newest = latest(() => {
  const { token, currentPersonId, currentBarcode } = stateStore.getState().user;
  return [token, currentPersonId, currentBarcode, series];
});

const dataOf = (result: PromiseSettledResult<{ data: any }>) =>
  result.status === 'fulfilled' ? result.value.data : undefined;

/**
 * Loads the first page of the home into the feed store: all of it or, when the articles or the grid
 * fail, nothing. Calls back neither way once another person or another first page is wanted.
 */
export const fetchFeedHome = async (
  bannerQuery: FeedQuery,
  feedQuery: FeedQuery,
  successCb?: (reply: HomeReply) => void,
  failCb?: FailCb,
): Promise<void> => {
  series += 1;
  const person = getCurrentSctPersonSelector(stateStore.getState());
  const reuseTags = remoteConfigStore.configs[appConstants.descriptionKey.productsVMap];
  const hidden = `brightCard,insight${person.share?.isShare ? ',questionnaire' : ''}`;

  const results = await newest(() =>
    Promise.allSettled([
      getFeedBannerList({ ...bannerQuery, includeModules: onFirstPage, excludeModules: hidden }),
      getFeedList({ ...feedQuery, includeModules: onFirstPage, excludeModules: notInList }),
      getFeedAd(person.id),
      getFeedGridAreaData(),
      fetchCouponActivityInfoByScene(couponScene, () => {}),
      fetchReuseSampleAvailable(Object.keys(reuseTags)),
    ]),
  );
  if (!results) return;
  const [banners, articles, advertisements, grid, activities, reusable] = results;
  const failure = [articles, grid].find(({ status }) => status === 'rejected');
  if (articles.status === 'rejected' || grid.status === 'rejected') {
    failCb?.((failure as PromiseRejectedResult).reason);
    return;
  }

  try {
    feedStore.initRecommendList(dataOf(banners)?.list ?? []);
    feedStore.initArticleList({
      articleList: articles.value.data.list,
      adArticleList: dataOf(advertisements)?.list ?? [],
      count: feedQuery.count,
    });
    const upgrade = makeUpgradeEntry(stateStore.getState().user.detectionUpgradeInfo);
    const gridData = decorateGrid([...grid.value.data.list, ...upgrade], {
      activities: dataOf(activities)?.list ?? [],
      isReusable: dataOf(reusable) ?? {},
      reuseTags,
    });
    feedStore.initGridData(gridData);
    successCb?.({ response: [articles.value, grid.value], gridData });
  } catch (error) {
    failCb?.(error);
  }
};

/** Appends a further page of articles. */
export const fetchArticleList = (
  query: FeedQuery,
  successCb?: (reply: object) => void,
  failCb?: FailCb,
) => {
  newest(() =>
    getFeedList({ ...query, includeModules: 'activityGuide', excludeModules: notInList }),
  )
    .then((reply) => {
      if (!reply) return;
      feedStore.addArticleList(reply.data.list, query.count);
      successCb?.({});
    })
    .catch((error) => failCb?.(error));
};
