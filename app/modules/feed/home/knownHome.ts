import { runInAction } from 'mobx';
import { appEvents, eventType } from '@/core/appEvents';
import { stateStore } from '@/core/state/store';
import { appStorage } from '@/core/storage';
import { feedStore } from '@/core/stores/FeedStore';
import type { HomeParts } from './HomeFeed';

const key = 'feedHome';

interface KnownHome {
  owner: string;
  articleList: typeof feedStore.articleList;
  recommendList: typeof feedStore.recommendList;
  gridData: typeof feedStore.gridData;
  baselineId: string;
  isListEnd: boolean;
  parts: HomeParts;
}

/** Results are in it: nobody else may see it. */
const getOwner = () => {
  const { userId, currentPersonId, currentBarcode } = stateStore.getState().user;
  return [userId, currentPersonId, currentBarcode].join();
};

/** Keeps what the home shows, for the next start. */
export const rememberHome = (parts: HomeParts) => {
  const { articleList, recommendList, gridData, baselineId, isListEnd } = feedStore;
  const lists = { articleList, recommendList, gridData, baselineId, isListEnd };
  const data: KnownHome = { owner: getOwner(), ...lists, parts };
  appStorage.save({ key, data }).catch(() => {});
};

/** Puts back what the home showed last; nothing when that was somebody else's. */
export const recallHome = async () => {
  const known = await appStorage.load<KnownHome>({ key }).catch(() => undefined);
  if (known?.owner !== getOwner()) return undefined;
  runInAction(() => {
    feedStore.initRecommendList(known.recommendList);
    feedStore.initGridData(known.gridData);
    feedStore.updateArticleList(known.articleList);
    feedStore.baselineId = known.baselineId;
    feedStore.isListEnd = known.isListEnd;
  });
  return known;
};

appEvents.on(eventType.CLEAR_STORE, () => {
  appStorage.remove({ key }).catch(() => {});
});
