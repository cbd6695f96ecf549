export interface BuyCommodity {
  commodityId: string;
  name?: string;
  /** Tells the product, for instance "std_v5". */
  commodityTag?: string;
  landPageUrl?: string;
  commodityDescPagePicTag?: string;
  /** Yuan. */
  actualPrice?: number;
  originalPrice?: number;
  adPictureUrl?: string;
  /** The picture's own size. */
  width?: number;
  height?: number;
  /** Two tiles share a row, unless it is 0. */
  showType?: number;
}

export interface CommodityModule {
  category: string;
  commodities?: BuyCommodity[];
}

export interface BuyPageCard {
  /** Others than these are for newer versions of the app. */
  type: 'STANDARD' | 'COMMODITIES' | 'TOURIST_COMMODITIES' | (string & {});
  title?: string;
  banner?: { imageUrl?: string; linkRoute?: string; width?: number; height?: number };
  priceDesc?: string;
  actualPrice?: number;
  originalPrice?: number;
  userType?: 'NEW_USER' | 'REPURCHASE';
  commodityModules?: CommodityModule[];
}

export interface CommodityDetail {
  id: string;
  name?: string;
  commodityTag?: string;
  landPageUrl?: string;
  commodityDescPagePicTag?: string;
  skuInfos?: {
    actualPrice?: number;
    originalPrice?: number;
    promotionInfos?: { title?: string; desc?: string }[];
  }[];
  adPictureInfo?: Partial<BuyCommodity>;
}
