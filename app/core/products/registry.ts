/** What a product can do; screens ask for these, never for the product's type. */
export const CAPABILITY_REGISTRY = {
  ANCESTRY: 'ancestry',
  GENE_RELATIVES: 'gene-relatives',
  FAMILY_TRACE: 'family-trace',
  ACCURATE_TRACE: 'accurate-trace',
  ACCENT_STYLE: 'accent-style',
  HAPLOGROUP_ICON: 'haplogroup-icon',
  CONSULTANT_ENTRY: 'consultant-entry',
  GENE_TAB_GROUPED: 'gene-tab-grouped',
  BARCODE_SWITCHABLE: 'barcode-switchable',
  AUTHORIZE_REQUIRED: 'authorize-required',
  STANDARD_SERIES: 'standard-series',
  HEALTH_SEARCH_SUPPORTED: 'health-search-supported',
  PCR_EXPAND_NESTED: 'pcr-expand-nested',
  RESEARCH_AGREE: 'research-agree',
  COLLECT_DATE: 'collect-date',
  CHIP_RAW_DATA_DOWNLOAD: 'chip-raw-data-download',
  PATERNAL_DATA_DOWNLOAD: 'paternal-data-download',
  SHAREABLE: 'shareable',
  HEALTH_REDIRECT: 'health-redirect',
  NO_SERVICE_AGREEMENT: 'no-service-agreement',
  ELECTRONIC_REPORT: 'electronic-report',
  Y_FULL_SEQUENCE: 'y-full-sequence',
} as const;

export type Capability = (typeof CAPABILITY_REGISTRY)[keyof typeof CAPABILITY_REGISTRY];

/** How the report home, the report lists and binding treat a product. */
export interface ProfileAttributes {
  /** Badge that the ancestry screens draw beside a person. */
  iconType: 'genetic' | 'y' | 'pcr_y' | null;
  tabKey: string | null;
  /** Label of the tab on the report home; null: no tab of its own. */
  tabName: string | null;
  tabOrder: number | null;
  tabAlias: string[];
  reportHomeComponent: 'gene' | 'pcr-expand' | 'general';
  reportRoute: string;
  reportCategory: unknown;
  detectionType: string | null;
  /** The lowest is preferred. */
  barcodePriority: number;
  needConfirmBirthday: boolean;
  supportSubmodules: string[];
  reportListApi: string | null;
  reportListUniformityType: string | null;
  reportModule: string | null;
  productActivity: string | null;
  supportPlatform: string;
  firstReportPopupVariant: 'genetic' | 'y' | null;
  reportHomeModuleBackground: object | null;
  upgradeTargetCommodity: string | null;
  hideAppTabBar: boolean;
  detectionGroupField: 'name' | 'type' | 'id';
  /** Lowest app build that may bind the product. */
  minVersion: number;
  refProductMainId: string | null;
  reportHomeCustomTools: any[];
}

type AttributeRegistry = {
  [Name in keyof ProfileAttributes]: { required: boolean; legacyDefault: ProfileAttributes[Name] };
};

export const ATTRIBUTE_REGISTRY: AttributeRegistry = {
  iconType: { required: false, legacyDefault: null },
  tabKey: { required: false, legacyDefault: null },
  tabName: { required: true, legacyDefault: null },
  tabOrder: { required: true, legacyDefault: 999 },
  tabAlias: { required: false, legacyDefault: [] },
  reportHomeComponent: { required: true, legacyDefault: 'general' },
  reportRoute: { required: false, legacyDefault: '' },
  reportCategory: { required: false, legacyDefault: null },
  detectionType: { required: false, legacyDefault: null },
  barcodePriority: { required: true, legacyDefault: 999 },
  needConfirmBirthday: { required: false, legacyDefault: false },
  supportSubmodules: { required: false, legacyDefault: [] },
  reportListApi: { required: false, legacyDefault: null },
  reportListUniformityType: { required: false, legacyDefault: null },
  reportModule: { required: false, legacyDefault: null },
  productActivity: { required: false, legacyDefault: null },
  supportPlatform: { required: false, legacyDefault: 'ALL' },
  firstReportPopupVariant: { required: false, legacyDefault: null },
  reportHomeModuleBackground: { required: false, legacyDefault: null },
  upgradeTargetCommodity: { required: false, legacyDefault: null },
  hideAppTabBar: { required: false, legacyDefault: false },
  detectionGroupField: { required: false, legacyDefault: 'name' },
  minVersion: { required: false, legacyDefault: 0 },
  refProductMainId: { required: false, legacyDefault: null },
  reportHomeCustomTools: { required: false, legacyDefault: [] },
};

export interface ProductProfile {
  productId?: string;
  /** A product without any is hidden from the app. */
  capabilities: readonly string[];
  /** The server may send attributes that this version does not know. */
  attributes: Partial<ProfileAttributes> & Record<string, unknown>;
}
