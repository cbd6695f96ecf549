import { showUpdateTips } from '@/components/showUpdateTips';
import { getWebUrl } from '@/core/environment';
import { STANDARD_PRODUCT_V5 } from '@/core/products/products';
import { stateStore } from '@/core/state/store';
import { feedStore } from '@/core/stores/FeedStore';
import { dlParse } from '@/navigation/deepLinks';
import { navigator } from '@/navigation/navigator';
import { updateReadStatus } from './api';
import type { FeedItem } from './types';

const openPage = (webUri?: string) => navigator.push('buy/banner-webview', { webUri });

export const openArticle = (id = '', module = 'articles') => {
  const { currentBarcode } = stateStore.getState().user;
  const address = `${getWebUrl()}/feed/detail/${encodeURIComponent(id)}`;
  openPage(`${address}?app_barcode=${currentBarcode}&module=${module}`);
};

type Targets = Record<string, ((item: FeedItem) => void) | undefined>;

const targets: Targets = {
  preferentialGuide: () => openPage(`${getWebUrl()}/buy/${STANDARD_PRODUCT_V5}/order`),
  activityGuide: ({ data }) => openPage(data?.jumpUrl),
  itemsUpdate: ({ data }) => openPage(data?.jumpUrl),
  geneticKnowledge: ({ data }) => openArticle(data?.id, 'genetic_articles'),
};

const rowTargets: Targets = {
  ...targets,
  article: ({ data }) => openArticle(data?.id),
  brightCard: ({ relateId }) =>
    navigator.push('v2/report/gene-card/single-card-detail', { itemId: relateId }),
};

const bannerTargets: Targets = {
  ...targets,
  article: ({ relateId }) => openArticle(relateId),
  questionnaire: ({ relateId }) =>
    navigator.push('research/questionnaire/overview', { entryId: relateId }),
};

/** Marks an item of the list as read on this phone. */
export const updateArticleList = (id: string) => {
  const readDate = Date.now();
  feedStore.updateArticleList(
    feedStore.observerArticleList.map((item) => (item.id === id ? { ...item, readDate } : item)),
  );
};

const open = (item: FeedItem, table: Targets, openUnknown: () => void) => {
  const { id, module, type, deeplinkUrl } = item;
  const { isGuest, currentBarcode } = stateStore.getState().user;
  updateArticleList(id);
  if (!isGuest) updateReadStatus({ barcode: currentBarcode, id, module }).catch(() => {});
  if (type === 'deeplink' && deeplinkUrl) dlParse(deeplinkUrl);
  else if (Object.hasOwn(table, module)) table[module]?.(item);
  else openUnknown();
};

export const handleArticlePress = (item: FeedItem) => open(item, rowTargets, () => {});

export const recommendListPress = (item: FeedItem) => open(item, bannerTargets, showUpdateTips);
