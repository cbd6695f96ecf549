/** What a card of the report home stands for: a category of results, a tool, the expansion pack. */
export interface HomeCategory {
  id: string;
  name?: string;
  /** Addresses of pictures. */
  icon?: string;
  cornerIcon?: string;
  background?: { startColor?: string; endColor?: string };
  tags?: string[];
  /** A value of `productStatus`. */
  itemStatus?: number;
  categoryType?: string;
  deepLink?: { uri?: string };
  extras?: {
    guideModuleUpgradeIcon?: string;
    updateCount?: number;
    upgradeGuideLinkUri?: string;
  };
  moduleId?: string;
  moduleName?: string;
  moduleOrder?: number;
  moduleType?: string;
}

export interface ReportHomeModule {
  id: string;
  name: string;
  order?: number;
  moduleType?: string;
  categories?: HomeCategory[];
}

/** The categories of all modules in their order, each with its module's name. */
export const flattenModules = (modules: ReportHomeModule[] | undefined): HomeCategory[] =>
  (modules ?? []).flatMap(({ id, name, order, moduleType, categories }) =>
    (categories ?? []).map((category) => ({
      ...category,
      moduleId: id,
      moduleName: name,
      moduleOrder: order,
      moduleType,
    })),
  );
