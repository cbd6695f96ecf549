export interface PromotionBanner {
  defaultImgUrl?: string;
  deepLinkTargetUrl?: string;
}

/** An example of a report, or the film. */
export interface NewUserView {
  seq: string | number;
  mediaType?: 'VIDEO' | (string & {});
  /** A module of the health report, or "parentage" for a family's story. */
  module?: string;
  title?: string;
  webUrl?: string;
  bgImage?: string;
  mediaUrl?: string;
}
