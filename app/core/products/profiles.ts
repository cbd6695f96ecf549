import type { Detection, DetectionPerson, Product } from '@/core/types';
import { formatDate } from '@/core/utils';
import { LEGACY_PROFILES } from './legacyProfiles';
import * as submodules from './products';
import {
  ATTRIBUTE_REGISTRY,
  type Capability,
  type ProductProfile,
  type ProfileAttributes,
} from './registry';

export * from './registry';

/** A detection, or a bare wrapper around as much of a product as the caller knows. */
export type DetectionLike = { product?: Partial<Product> | null } | null | undefined;

type Lookup = string | { productId?: string; type?: string } | null | undefined;

let remoteProfileTable: ReadonlyMap<string, ProductProfile> = new Map();

const warn = (message: string) => {
  if (__DEV__) console.warn(`[product-profile] ${message}`);
};

export const getLegacyProfile = (lookup: Lookup): ProductProfile | null => {
  const { productId, type } = typeof lookup === 'string' ? { type: lookup } : (lookup ?? {});
  if (productId) {
    for (const profile of LEGACY_PROFILES.values()) {
      if (profile.productId === productId) return profile;
    }
  }
  return (type && LEGACY_PROFILES.get(type)) || null;
};

export const hasLegacyProfile = (lookup: Lookup) => getLegacyProfile(lookup) !== null;

export const getRemoteProfileMap = () => remoteProfileTable;

export const hasProfile = ({ id, type }: { id?: string; type?: string }) =>
  (!!id && remoteProfileTable.has(id)) || hasLegacyProfile({ productId: id, type });

const attributeNames = Object.keys(ATTRIBUTE_REGISTRY) as (keyof ProfileAttributes)[];
const requiredAttributes = attributeNames.filter((name) => ATTRIBUTE_REGISTRY[name].required);

export const validateProfile = (profile: ProductProfile | null | undefined): boolean => {
  if (!profile?.productId) {
    warn('Invalid profile: missing productId');
    return false;
  }
  const missing = requiredAttributes.filter((name) => profile.attributes?.[name] === undefined);
  if (missing.length > 0) {
    warn(
      `Profile for productId=${profile.productId} missing required attributes: ${missing.join(', ')}`,
    );
    return false;
  }
  return true;
};

export const validateProfiles = (profiles: ProductProfile[]) => profiles.every(validateProfile);

/** Replaces the server's profiles; whatever is no list leaves them as they are. */
export const setRemoteProfiles = (profiles: unknown) => {
  if (!Array.isArray(profiles)) return;
  remoteProfileTable = new Map(
    profiles.filter(validateProfile).map((profile) => [profile.productId, profile]),
  );
};

const buildSafeDefault = (productId = ''): ProductProfile => ({
  productId,
  capabilities: [],
  attributes: Object.fromEntries(
    attributeNames.map((name) => [name, ATTRIBUTE_REGISTRY[name].legacyDefault]),
  ),
});

export const resolveProfile = (detection: DetectionLike): ProductProfile => {
  const product = detection?.product;
  if (!product) return buildSafeDefault();
  const { id, type } = product;
  const profile = (id && remoteProfileTable.get(id)) || getLegacyProfile({ productId: id, type });
  if (profile) return profile;
  warn(`No profile found for productId=${id}, productType=${type}, using safe default`);
  return buildSafeDefault(id);
};

/** A null is a value; only what is absent falls back. */
export function getAttribute<Name extends keyof ProfileAttributes>(
  detection: DetectionLike,
  name: Name,
): ProfileAttributes[Name];
export function getAttribute(detection: DetectionLike, name: string): unknown;
export function getAttribute(detection: DetectionLike, name: string): unknown {
  const product = detection?.product;
  const remote = product?.id ? remoteProfileTable.get(product.id)?.attributes[name] : undefined;
  if (remote !== undefined) return remote;
  if (name === 'supportSubmodules' && product?.supportSubmodules !== undefined) {
    return product.supportSubmodules;
  }
  const resolved = resolveProfile(detection).attributes[name];
  if (resolved !== undefined) return resolved;
  return ATTRIBUTE_REGISTRY[name as keyof ProfileAttributes]?.legacyDefault;
}

const capabilitiesOf = (detection: DetectionLike): readonly string[] => {
  const { capabilities } = resolveProfile(detection);
  return Array.isArray(capabilities) ? capabilities : [];
};

export const hasCapability = (detection: DetectionLike, capability: string) =>
  capabilitiesOf(detection).includes(capability);

const can = (capability: Capability) => (detection: DetectionLike) =>
  hasCapability(detection, capability);

export const supportsAncestry = can('ancestry');
export const hasRelatives = can('gene-relatives');
export const hasAccurateTrace = can('accurate-trace');
export const isYLikeType = hasAccurateTrace;
export const hasAccentStyle = can('accent-style');
export const hasHaplogroupIcon = can('haplogroup-icon');
export const hasConsultantEntry = can('consultant-entry');
export const isGeneTabGrouped = can('gene-tab-grouped');
export const isAuthorizeRequired = can('authorize-required');
export const isStandardSeries = can('standard-series');
export const supportsHealthSearch = can('health-search-supported');
export const isPcrExpandNested = can('pcr-expand-nested');
export const isResearchAgreeRequired = can('research-agree');
export const isCollectDateRequired = can('collect-date');
export const canDownloadRawData = can('chip-raw-data-download');
export const canDownloadPaternalData = can('paternal-data-download');
export const isShareable = can('shareable');
export const isHealthRedirect = can('health-redirect');
export const hasNoServiceAgreement = can('no-service-agreement');
export const hasElectronicReport = can('electronic-report');
export const isYFullSequence = can('y-full-sequence');

const read =
  <Name extends keyof ProfileAttributes>(name: Name) =>
  (detection: DetectionLike) =>
    getAttribute(detection, name);

export const getBarcodePriority = read('barcodePriority');
export const getDetectionType = read('detectionType');
export const getIconType = read('iconType');
export const getRefProductMainId = read('refProductMainId');
export const getReportHomeComponent = read('reportHomeComponent');
export const getReportListApi = read('reportListApi');
export const getReportModule = read('reportModule');
export const getReportRoute = read('reportRoute');
export const getTabKey = read('tabKey');
export const getTabName = read('tabName');
export const getTabOrder = read('tabOrder');

export const getDetectionGroupField = (detection: DetectionLike) =>
  getAttribute(detection, 'detectionGroupField') || 'name';
export const getMinVersion = (detection: DetectionLike) =>
  getAttribute(detection, 'minVersion') || 0;
export const getNeedConfirmBirthday = (detection: DetectionLike) =>
  getAttribute(detection, 'needConfirmBirthday') || false;
export const shouldHideAppTabBar = (detection: DetectionLike) =>
  getAttribute(detection, 'hideAppTabBar') || false;
export const getTabAlias = (detection: DetectionLike) => getAttribute(detection, 'tabAlias') || [];
export const getReportHomeCustomTools = (detection: DetectionLike) => {
  const tools = getAttribute(detection, 'reportHomeCustomTools');
  return Array.isArray(tools) ? tools : [];
};
export const getReportHomeModuleBackgroundConfig = (detection: DetectionLike) => {
  const background = getAttribute(detection, 'reportHomeModuleBackground');
  return typeof background === 'object' ? background : null;
};

export const getSubmodules = (detection: DetectionLike) => {
  const names = getAttribute(detection, 'supportSubmodules');
  return Array.isArray(names) ? names : [];
};

const onSubmodules =
  (test: (names: submodules.Submodules) => boolean) => (detection: DetectionLike) =>
    test(getSubmodules(detection));

export const isIncludesAncestors = onSubmodules(submodules.isIncludesAncestors);
export const isIncludesChild36s = onSubmodules(submodules.isIncludesChild36s);
export const isIncludesChildTalents = onSubmodules(submodules.isIncludesChildTalents);
export const isIncludesDiseases = onSubmodules(submodules.isIncludesDiseases);
export const isIncludesDiseaseReleases = onSubmodules(submodules.isIncludesDiseaseReleases);
export const isIncludesHeartDiseases = onSubmodules(submodules.isIncludesHeartDiseases);
export const isIncludesPregnancies = onSubmodules(submodules.isIncludesPregnancies);
export const isIncludesSport15s = onSubmodules(submodules.isIncludesSport15s);
export const isIncludesSport18s = onSubmodules(submodules.isIncludesSport18s);
export const isIncludesStandards = onSubmodules(submodules.isIncludesStandards);
export const isIncludesStandardsSport15 = onSubmodules(submodules.isIncludesStandardsSport15);
export const isIncludesThreeHighs = onSubmodules(submodules.isIncludesThreeHighs);
export const isIncludesTwoCancers = onSubmodules(submodules.isIncludesTwoCancers);
export const isOnlySport15 = onSubmodules(submodules.isOnlySport15);
export const isStandardVersionNoSports = onSubmodules(submodules.isStandardVersionNoSports);

type DetectionList = Detection[] | null | undefined;

export const pickDetectionsBy = (detections: DetectionList, capability: string) =>
  (detections ?? []).filter((detection) => hasCapability(detection, capability));

export const isNoGeneDetections = (detections: DetectionList) =>
  !detections?.some(supportsAncestry);

/** Prefers kits with a report, then the lowest priority, then the first of the list. */
export const pickBestBy = (
  detections: DetectionList,
  test: (detection: Detection) => boolean,
): Detection | null => {
  const passing = (detections ?? []).filter((detection) => test(detection));
  const reported = passing.filter((detection) => detection.hasReport);
  const priority = (detection: Detection) => getBarcodePriority(detection) || 999;
  const [best = null] = (reported.length > 0 ? reported : passing).sort(
    (one, other) => priority(one) - priority(other),
  );
  return best;
};

/**
 * The detections that the app may show. Fills `supportSubmodules` in the very products it is
 * given, so hand it records of your own.
 */
export const formatPersonDetections = (detections?: DetectionList): Detection[] => {
  return (detections ?? []).filter((detection) => {
    if (!detection?.product) return false;
    const { product } = detection;
    if (!product.supportSubmodules?.length) {
      product.supportSubmodules = resolveProfile(detection).attributes.supportSubmodules ?? [];
    }
    return capabilitiesOf(detection).length > 0;
  });
};

export const getDefaultBarcode = (
  defaultBarcode: string | null | undefined,
  detections: DetectionList,
): string => {
  const kept = detections?.find(({ barcode }) => barcode === defaultBarcode);
  return (kept ?? pickBestBy(detections, () => true))?.barcode ?? '';
};

/** One flat record a detection, for lists that show person and product side by side. */
export const getPersonDetections = (person: DetectionPerson): Record<string, any>[] => {
  const { id, userId, isSampleReport, basic, share } = person;
  return person.detections.map(({ product, ...detection }) => {
    const { id: productId, type, name, ...productRest } = product;
    return {
      ...structuredClone(detection),
      id,
      userId,
      isSampleReport,
      ...basic,
      fullName: basic.name,
      birthdayDate: basic.birthday,
      birthday: formatDate(basic.birthday, 'yyyy-MM-dd', false),
      productId,
      productType: type,
      productTypeName: name,
      ...structuredClone(productRest),
      isBind: !share?.isShare,
    };
  });
};
