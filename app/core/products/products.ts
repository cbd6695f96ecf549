/** The vocabulary of reports and products that the screens share with the server. */
export const reportConstants = {
  questionType: { picker: 'PICKER', optionalInput: 'OPTIONAL_INPUT', radio: 'RADIO' },

  pickerType: {
    height: 'HEIGHT',
    weight: 'WEIGHT',
    bodyFatRate: 'BODYFATRATE',
    targetWeight: 'TARGETWEIGHT',
    restingHeartRate: 'RESTINGHEARTRATE',
  },

  /** Tags that the server puts on report items and cards. */
  tagConfig: {
    lockIcon: 'LOCK_ICON',
    researchLabItem: 'RESEARCH_LAB_ITEM',
    calculatorItem: 'CALCULATOR',
    researchCertificate: 'RESEARCH_CERTIFICATE',
    attention: 'ATTENTION',
    recommendLock: 'RECOMMEND_UNLOCK',
  },

  /** The chip drawn for a tag; other tags draw none. */
  itemTag: {
    RESEARCH_CERTIFICATE: {
      iconName: 'ic_12_lable',
      iconColor: '#ff7d1d',
      tagColor: '#ffecd5',
      tagName: '贡献证书',
    },
    RESEARCH_LAB_ITEM: {
      iconName: 'ic_12_microscope',
      iconColor: '#1f8aff',
      tagColor: '#e6f2ff',
      tagName: '研究所出品',
    },
    CALCULATOR: {
      iconName: 'ic_12_calculator',
      iconColor: '#4d59ea',
      tagColor: '#eaebff',
      tagName: '计算实际风险',
    },
    BRIGHT_CARD: {
      iconName: 'ic_16_star',
      iconColor: '#7983ff',
      tagColor: '#ebecff',
      tagName: '亮点卡片',
    },
    LIFESTYLE_CARD: {
      iconName: 'ic_12_card',
      iconColor: '#34c64f',
      tagColor: '#e1f9e5',
      tagName: '生活方式卡片',
    },
  } as Record<string, ItemTag | undefined>,

  /** Fitness and nutrition: 1 is "not detected", 2 "being tested again". */
  reportUndetected: { normal: 0, unDetection: 1, undetected: 2 },

  /** Report lists: 1 is "being tested again", -1 "tested again and not opened yet". */
  reportDetectStatus: { normal: 0, undetected: 1, detectedNotSee: -1 },

  moduleName: { drug: '药物反应', disease: '遗传风险', trait: '遗传特质', inherit: '遗传变异携带' },

  moduleConstant: { drug: 'drug', disease: 'disease', trait: 'trait', inherit: 'inherit' },

  categoryType: { deepLink: 'DEEP_LINK', categories: 'CATEGORIES', items: 'ITEMS' },

  /** Web path of an item's detail page; the item's id follows after a slash. */
  moduleUri: {
    drug: '/report/drug/detail',
    disease: '/report/disease/detail',
    trait: '/report/traits/detail',
    inherit: '/report/carrier-status/detail',
    nutrition: '/report/nutrition/detail',
    fitness: '/report/fitness/detail',
    tumor: '/report/tumor/detail',
  },

  moduleMap: {
    drug: 'drug',
    disease: 'disease',
    trait: 'traits',
    inherit: 'carrier-status',
    nutrition: 'nutrition',
    tumor: 'tumor',
    parentage: 'ancestry',
  },

  geneCardType: { upgrade: 'upgrade', general: 'general' },

  /** The gene cards that this version can draw. */
  geneCardDisplayType: {
    report: 'report',
    ancestry: 'ancestry',
    nation: 'nation',
    familyTrace: 'familyTrace',
    geneDistribution: 'geneDistribution',
    upgrade: 'upgrade',
    activity: 'activity',
  },

  /** Report page of a product on the service's web host. */
  productWebRoute: {
    HPV: '/report/hpv/detail',
    AMH: '/report/amh',
    VADE: '/report/vade',
    HP: '/report/hp/detail',
    NGS: '/report/ngs/overview',
    CVD: '/report/ngs/overview',
    MYOPIA: '/report/traits/detail/638415dbffa70e021e29ceda',
    GUT_HEALTH: '/report/crc/detail',
  },

  /** Tabs of the report home by product type. */
  tabConfig: {
    GENETIC: { order: 0, tabName: '遗传基因', alias: ['HEALTH_ANCESTRY_V3'] },
    CARRIER_SCREENING: { order: 1, tabName: 'Selvora' },
    GUT_HEALTH: { order: 2, tabName: '结直肠癌早期无创检测' },
    NGS: { order: 3, tabName: '遗传肿瘤检测|遗传性心血管检测' },
    HP: { order: 4, tabName: '胃幽门螺旋杆菌' },
    HPV: { order: 5, tabName: 'HPV分型检测' },
    AMH: { order: 6, tabName: '卵巢健康检测' },
    VADE: { order: 7, tabName: '维生素ADE检测' },
    MYOPIA: { order: 8, tabName: '高度近视检测' },
    PCR_HEALTHY_EXPAND: { order: 9, tabName: '生活健康升级包' },
  } as Record<string, ReportTabConfig | undefined>,
} as const;

interface ItemTag {
  iconName: string;
  iconColor: string;
  tagColor: string;
  tagName: string;
}

interface ReportTabConfig {
  order: number;
  tabName: string;
  /** Further product types shown under the same tab. */
  alias?: string[];
}

export const ancestor99 = '201577';
export const childSingleProduct = '201579';
export const TUMOR_PRODUCT_ID = '201605';
export const CVD_PRODUCT_ID = '201609';
export const DIABETES_PRODUCT_ID = '202601';
export const WGS_FLAGSHIP_PRODUCT_ID = '202602';

/** Names of the report submodules that a product includes. */
export type Submodules = readonly string[] | null | undefined;

const holds = (name: string) => (submodules: Submodules) => submodules?.includes(name) ?? false;

export const isIncludesStandards = holds('standard');
export const isIncludesSport15s = holds('sport15');
export const isIncludesSport18s = holds('sport18');
export const isIncludesChild36s = holds('child36');
export const isIncludesChildTalents = holds('childTalent');
export const isIncludesDiseases = holds('disease');
export const isIncludesThreeHighs = holds('threeHigh');
export const isIncludesTwoCancers = holds('twoCancer');
export const isIncludesHeartDiseases = holds('heartDisease');
export const isIncludesAncestors = holds('ancestor');
export const isIncludesPregnancies = holds('pregnancy');
export const isIncludesDiseaseReleases = (submodules: Submodules) =>
  isIncludesDiseases(submodules) ||
  isIncludesThreeHighs(submodules) ||
  isIncludesTwoCancers(submodules) ||
  isIncludesHeartDiseases(submodules);
export const isIncludesStandardsSport15 = (submodules: Submodules) =>
  isIncludesStandards(submodules) && isIncludesSport15s(submodules);
export const isOnlySport15 = (submodules: Submodules) =>
  submodules?.length === 1 && isIncludesSport15s(submodules);
export const isStandardVersionNoSports = (submodules: Submodules) =>
  isIncludesStandards(submodules) &&
  !isIncludesSport15s(submodules) &&
  !isIncludesSport18s(submodules);

export const isSingleProduct = (productId: string, productIds?: readonly string[] | null) =>
  productIds?.includes(productId) ?? false;

// Commodity codes, by which purchase links and the commerce requests name what is sold. `_V` is
// the same test on a stored sample.
export const STANDARD_PRODUCT = 'standard';
export const STANDARD_PRODUCT_V3 = 'standard_3';
export const STANDARD_PRODUCT_V3_V = 'standard_3_v';
export const STANDARD_PRODUCT_V3_ANCESTRY = 'standard_3_ancestry';
export const STANDARD_PRODUCT_V3_LOVER = 'standard_3_love';
export const STANDARD_PRODUCT_V4 = 'std_v4';
export const STANDARD_PRODUCT_V4_V = 'std_v4_reuse_sample';
export const STANDARD_PRODUCT_V4_ANCESTRY = 'std_v4_reuse_sample_in_zy';
export const STANDARD_PRODUCT_V4_LOVER = 'std_v4_love';
export const STANDARD_PRODUCT_V5 = 'std_v5';
export const STANDARD_PRODUCT_V5_V = 'std_v5_reuse_sample';
export const STANDARD_PRODUCT_V5_ANCESTRY = 'std_v5_reuse_sample_in_zy';
export const STANDARD_PRODUCT_V5_LOVER = 'std_v5_love';
export const ANCES_TRAIT_PRODUCT_KELPA = 'trait';
export const ANCES_TRAIT_PRODUCT_KELPA_V3 = 'trait_3';
export const ANCES_TRAIT_PRODUCT_KELPA_V4 = 'trait_v4';
export const ANCES_TRAIT_PRODUCT_KELPA_V5 = 'trait_v5';
export const ANCES_TRAIT_PRODUCT_KELPA_BAK = 'trait_bak';
export const ANCES_TRAIT_PRODUCT_V3 = 'ances_3';
export const ANCES_TRAIT_PRODUCT_V4 = 'ances_v4';
export const ANCES_TRAIT_PRODUCT_V5 = 'ances_v5';
export const ANCES_TRAIT_PRODUCT_ANCESTRY = 'ances_ances';
export const ANCES_TRAIT_PRODUCT_ANCESTRY_V3 = 'ances_ances_3';
export const ANCES_TRAIT_PRODUCT_ANCESTRY_V4 = 'ances_v4_in_zy';
export const ANCES_TRAIT_PRODUCT_ANCESTRY_V5 = 'ances_v5_in_zy';
export const Y_FULL_PRODUCT = 'y_full';
export const Y_FULL_PRODUCT_V = 'y_full_reuse_sample';
export const PCR_EXTEND_PRODUCT = 'EXP01';

/** The advanced tests by report module. */
export const ADVANCED_PRODUCTS = {
  CVD: 'CVD',
  NGS: 'NGS',
  DIABETES: 'diabetes',
  WGS_FLAGSHIP: 'flagship',
} as const;

export const ADVANCED_PRODUCTS_V: Partial<Record<keyof typeof ADVANCED_PRODUCTS, string>> = {
  CVD: 'cvd_x',
  NGS: 'ngs_x',
  DIABETES: 'diabetes_reuse_sample',
};

/** From a commodity to the same test on a stored sample, until the server replaces the table. */
export const PRODUCTS_V_MAP: Record<string, string> = {
  CVD: 'cvd_x',
  NGS: 'ngs_x',
  [STANDARD_PRODUCT_V4]: STANDARD_PRODUCT_V4_V,
  [STANDARD_PRODUCT_V5]: STANDARD_PRODUCT_V5_V,
  [Y_FULL_PRODUCT]: Y_FULL_PRODUCT_V,
};
