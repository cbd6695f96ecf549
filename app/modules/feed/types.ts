import type { FeedEntry, GridEntry } from '@/core/stores/FeedStore';

interface FeedContent {
  id?: string;
  title?: string;
  summary?: string;
  articleType?: string;
  /** Who has written it. */
  from?: string;
  headImageUrl?: string;
  shareImageUrl?: string;
  listImageUrl?: string;
  bannerImg?: string;
  notShowTitle?: boolean;
  jumpUrl?: string;
  titleFontColor?: string;
  tagFontColor?: string;
}

/** An article, an activity, a gene card: whatever the home lists. */
export interface FeedItem extends FeedEntry {
  id: string;
  /** Its kind: a value of `feedItemModule`, or one that this version does not know. */
  module: string;
  /** "deeplink" opens `deeplinkUrl` in place of the kind's own page. */
  type?: string;
  deeplinkUrl?: string;
  relateId?: string;
  pushDate?: number;
  data?: FeedContent;
}

/** The kinds of items that are listed. */
export const feedItemModule = {
  article: 'article',
  preferentialGuide: 'preferentialGuide',
  brightCard: 'brightCard',
  geneticKnowledge: 'geneticKnowledge',
  activityGuide: 'activityGuide',
  itemsUpdate: 'itemsUpdate',
} as const;

export interface FeedGridItem extends GridEntry {
  name: string;
  icon?: { imgUrl?: string; width?: number; height?: number };
  module: string;
  order?: number;
  extras?: {
    commodityId?: string;
    commodityTag?: string;
    /** A purchase activity is on. */
    activityTag?: string;
    commodityRoute?: string;
    commodityName?: string;
    [field: string]: any;
  };
}
