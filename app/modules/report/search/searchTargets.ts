import { pageIds } from '@/core/routes';

interface Target {
  id: (typeof pageIds)[keyof typeof pageIds];
  /** Set where a web page shows the item: it finds items by module and id. */
  module?: string;
}

const disease: Target = { id: pageIds.HEALTH_RISKS_DETAIL };
const inherit: Target = { id: pageIds.INHERIT_DETAIL };

const targets = new Map<string, Target>([
  ['健康风险', disease],
  ['遗传风险', disease],
  ['运动健身', { id: pageIds.FITNESS_DETAIL }],
  ['新运动健身', { id: pageIds.FITNESS_15_DETAIL }],
  ['营养需求', { id: pageIds.NUTRITION_DETAIL }],
  ['体质特征', { id: pageIds.PHYSIQUE_DETAIL }],
  ['遗传变异携带', inherit],
  ['罕见遗传病', inherit],
  ['药物反应', { id: pageIds.DRUG_DETAIL }],
  ['遗传性肿瘤', { id: pageIds.CANCER_DETAIL }],
  ['pregnancy', { id: pageIds.PREGNANCY_DETAIL }],
]);

const diseaseV2: Target = { id: pageIds.HEALTH_RISKS_DETAIL_V2, module: 'disease' };
const inheritV2: Target = { id: pageIds.INHERIT_DETAIL_V2, module: 'inherit' };

const targetsV2 = new Map<string, Target>([
  ['健康风险', diseaseV2],
  ['遗传风险', diseaseV2],
  ['遗传变异携带', inheritV2],
  ['罕见遗传病', inheritV2],
  ['药物反应', { id: pageIds.DRUG_DETAIL_V2, module: 'drug' }],
  ['体质特征', { id: pageIds.TRAIT_DETAIL_V2, module: 'trait' }],
  ['营养需求', { id: pageIds.NUTRITION_DETAIL_V2, module: 'nutrition' }],
  ['新运动健身', { id: pageIds.FITNESS_DETAIL_V2, module: 'fitness' }],
  ['tumor', { id: pageIds.TUMOR_DETAIL_V2, module: 'tumor' }],
]);

/** Where an item of a category is shown. Online products know the screens of both generations. */
export const getSearchTarget = (category: string, isOnlineProduct: boolean) =>
  (isOnlineProduct ? targetsV2.get(category) : undefined) ?? targets.get(category);
