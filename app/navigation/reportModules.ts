import type { GlyphName } from '@/components/IconFont';
import { gotoProductUpgrade } from '@/components/productUpgrade';
import {
  getDiseaseDetail,
  getDrugDetail,
  getFitnessDetail,
  getInheritDetail,
  getNutritionDetail,
  getTraitDetail,
  getTumorDetail,
} from '@/core/api/reportItems';
import type { NavigationService, RouteTarget } from '@/core/klapp';
import { mainHttpClient } from '@/core/requests/mainHttpClient';
import { path } from '@/core/requests/path';
import { getDetectionSelector } from '@/core/state/selectors';
import { stateStore } from '@/core/state/store';
import type { ApiReply } from '@/core/types';
import { pageIds } from './routes';

type Target = RouteTarget['id'];

/** A module of the health report: how it is named, what colours it has, where its list and items are. */
export interface ReportModuleEntry {
  name: string;
  type: string;
  /** The symbol on its cards. */
  cardIcon?: GlyphName;
  /** Start and end of the gradient on its cards. */
  gradientColor?: readonly [string, string];
  localDescription?: string;
  gotoList?(navigator: Pick<NavigationService, 'push'>): void;
  /** What to push for one item. */
  detail?(passProps: object): RouteTarget & { name: string };
}

interface ModuleRoutes {
  list?: Target;
  detail?: Target;
  /** Where the list has another name than the module. */
  listName?: string;
}

const descriptions: Record<string, string | undefined> = {
  brightCard: '了解你的基因里隐藏着哪些与众不同的亮点。',
  disease: '了解你是否存在可能影响未来健康状况的特定遗传变异位点。',
  trait:
    '了解基因如何影响我们的身体特征和行为倾向。随着我们数据量的增加，分析结果会得到不断的优化。',
  nutrition: '了解你对营养的需求情况。结合实际情况在日常饮食中注意营养和饮食的科学搭配。',
  drug: '了解你对不同药物成份的反应，有些基因差异甚至会导致不良反应，用药时请与你的医生沟通。',
  inherit:
    '了解你是否携带某些遗传变异，虽然这些变异可能不会影响你目前的健康状况，但很可能会遗传给你的后代。',
  cancer: '了解是否携带某些基因遗传的突变，这些突变可能大幅度增加你患癌症或肿瘤的风险。',
  fitness: '了解基因如何影响你的运动表现，帮助你选择更适合的运动健身方式。',
  sport: '了解基因如何影响你的运动表现，帮助你选择更适合的运动健身方式。',
  pregnancy: '了解基因如何影响你孕期营养需求，帮助你更好的适应孕期。',
};

const gradients: Record<string, readonly [string, string] | undefined> = {
  brightCard: ['#38bce7', '#346fd5'],
  disease: ['#8b4eef', '#483cde'],
  trait: ['#29d5ca', '#008cca'],
  nutrition: ['#25d777', '#25af8d'],
  drug: ['#82da1c', '#38ac56'],
  inherit: ['#3bd3f1', '#177fe1'],
  cancer: ['#8b4eef', '#483cde'],
  fitness: ['#f4881c', '#e33600'],
  sport: ['#f4881c', '#e33600'],
  pregnancy: ['#f9b800', '#ff7600'],
  skin_scene: ['#fe7c7c', '#f11f5b'],
};

const cardIcons: Record<string, GlyphName | undefined> = {
  brightCard: 'ic_48_report_bright',
  disease: 'ic_48_report_disease',
  trait: 'ic_48_report_trait',
  nutrition: 'ic_48_report_nutrition',
  drug: 'ic_48_report_drug',
  inherit: 'ic_48_report_inherit',
  cancer: 'ic_48_report_cancer',
  fitness: 'ic_48_report_fitness',
  sport: 'ic_48_report_fitness',
  pregnancy: 'ic_48_report_pregnancy',
  skin_scene: 'ic_48_report_skin',
};

const reportModule = (
  key: string,
  name: string,
  type: string,
  { list, detail, listName = name }: ModuleRoutes = {},
): ReportModuleEntry => ({
  name,
  type,
  cardIcon: cardIcons[key],
  gradientColor: gradients[key],
  localDescription: descriptions[key],
  gotoList: list && ((navigator) => navigator.push({ name: listName, id: list })),
  detail: detail && ((passProps) => ({ name, id: detail, passProps })),
});

/** Reports of the first generation, and what the second has taken over. */
export const reportCategoryMap: Readonly<Record<string, ReportModuleEntry>> = {
  brightCard: reportModule('brightCard', '我的亮点基因', 'BRIGHTCARD', {
    list: pageIds.REPORT_BRIGHT_CARD,
  }),
  disease: reportModule('disease', '遗传风险', 'DISEASE', {
    list: pageIds.HEALTH_RISKS_LIST,
    detail: pageIds.HEALTH_RISKS_DETAIL,
  }),
  trait: reportModule('trait', '遗传特质', 'TRAIT', {
    list: pageIds.PHYSIQUE_LIST,
    detail: pageIds.PHYSIQUE_DETAIL,
  }),
  nutrition: reportModule('nutrition', '营养需求', 'NUTRITION', {
    list: pageIds.NUTRITION_LIST,
    detail: pageIds.NUTRITION_DETAIL,
  }),
  drug: reportModule('drug', '药物反应', 'DRUG', {
    list: pageIds.MEDICINE_CLASSIFY,
    detail: pageIds.DRUG_DETAIL,
  }),
  inherit: reportModule('inherit', '遗传变异携带', 'INHERIT', {
    list: pageIds.INHERIT_LIST,
    detail: pageIds.INHERIT_DETAIL,
  }),
  cancer: reportModule('cancer', '遗传肿瘤', 'CANCER', {
    list: pageIds.CANCER_LIST,
    detail: pageIds.CANCER_DETAIL,
  }),
  fitness: reportModule('fitness', '运动健身', 'FITNESS', {
    list: pageIds.FITNESS_CLASSIFY,
    detail: pageIds.FITNESS_15_DETAIL,
  }),
  pregnancy: reportModule('pregnancy', '孕期营养补充', 'PREGNANCY', {
    list: pageIds.PREGNANCY_GENERAL,
    listName: '孕期营养',
  }),
  sport: reportModule('sport', '运动健身', 'SPORT', { list: pageIds.FITNESS_LIST }),
  fitness_15: reportModule('fitness_15', '运动健身', 'FITNESS_15'),
  update: { name: '产品升级', type: 'UPDATE', gotoList: () => gotoProductUpgrade() },
};

/** Reports of the second generation, whose details are web pages. */
export const reportCategoryMapV2: Readonly<Record<string, ReportModuleEntry>> = {
  disease: reportModule('disease', '遗传风险', 'DISEASE', {
    list: pageIds.HEALTH_RISKS_LIST_V2,
    detail: pageIds.HEALTH_RISKS_DETAIL_V2,
  }),
  inherit: reportModule('inherit', '遗传变异携带', 'INHERIT', {
    list: pageIds.INHERIT_LIST_V2,
    detail: pageIds.INHERIT_DETAIL_V2,
  }),
  drug: reportModule('drug', '药物反应', 'DRUG', {
    list: 'v2/report/drug/classify',
    detail: pageIds.DRUG_DETAIL_V2,
  }),
  trait: reportModule('trait', '遗传特质', 'TRAIT', {
    list: pageIds.TRAIT_LIST_V2,
    detail: pageIds.TRAIT_DETAIL_V2,
  }),
  nutrition: reportModule('nutrition', '营养需求', 'NUTRITION', {
    list: pageIds.NUTRITION_LIST_V2,
    detail: pageIds.NUTRITION_DETAIL_V2,
  }),
  skin_scene: reportModule('skin_scene', '皮肤管理', 'SKIN', {
    list: 'v2/report/skin/classify',
    detail: pageIds.SKIN_SCENE,
  }),
  fitness: reportModule('fitness', '运动健身', 'FITNESS', {
    list: 'v2/report/fitness/classify',
    detail: pageIds.FITNESS_DETAIL_V2,
  }),
  tumor: reportModule('tumor', '遗传性癌症', 'tumor', { detail: pageIds.TUMOR_DETAIL_V2 }),
};

interface DetailRouteEntry {
  detailRoute: Target;
  /** Requests only the text that describes the result. */
  fetchDetailUrl?(barcode: string, itemId: string): Promise<ApiReply>;
}

const RESULT = 'resultDescription';

const firstDetail = (module: string, detailRoute: Target): DetailRouteEntry => ({
  detailRoute,
  fetchDetailUrl: (barcode, itemId) =>
    mainHttpClient.get(path`/v3/report/${module}/${itemId}`, {
      params: { barcode, just_specified_data: RESULT },
    }),
});

export const reportDetailMap: Readonly<Record<string, DetailRouteEntry>> = {
  disease: firstDetail('disease', pageIds.HEALTH_RISKS_DETAIL),
  trait: firstDetail('trait', pageIds.PHYSIQUE_DETAIL),
  nutrition: firstDetail('nutrition', pageIds.NUTRITION_DETAIL),
  drug: firstDetail('drug', pageIds.DRUG_DETAIL),
  inherit: firstDetail('inherit', pageIds.INHERIT_DETAIL),
  cancer: firstDetail('cancer', pageIds.CANCER_DETAIL),
  sport: firstDetail('sport', pageIds.FITNESS_DETAIL),
  fitness: firstDetail('fitness', pageIds.FITNESS_15_DETAIL),
};

export const reportDetailMapV2: Readonly<Record<string, DetailRouteEntry>> = {
  disease: {
    detailRoute: pageIds.HEALTH_RISKS_DETAIL_V2,
    fetchDetailUrl: (barcode, itemId) => getDiseaseDetail(barcode, itemId, RESULT),
  },
  inherit: {
    detailRoute: pageIds.INHERIT_DETAIL_V2,
    fetchDetailUrl: (barcode, itemId) => getInheritDetail(barcode, itemId, RESULT),
  },
  drug: {
    detailRoute: pageIds.DRUG_DETAIL_V2,
    fetchDetailUrl: (barcode, itemId) => getDrugDetail(barcode, itemId, RESULT),
  },
  trait: {
    detailRoute: pageIds.TRAIT_DETAIL_V2,
    fetchDetailUrl: (barcode, itemId) => getTraitDetail(barcode, itemId, RESULT),
  },
  nutrition: {
    detailRoute: pageIds.NUTRITION_DETAIL_V2,
    fetchDetailUrl: (barcode, itemId) => getNutritionDetail(barcode, itemId, RESULT),
  },
  pregnancy: { detailRoute: pageIds.PREGNANCY_DETAIL },
  fitness: {
    detailRoute: pageIds.FITNESS_DETAIL_V2,
    fetchDetailUrl: (barcode, itemId) => getFitnessDetail(itemId, barcode, RESULT),
  },
  tumor: {
    detailRoute: pageIds.TUMOR_DETAIL_V2,
    fetchDetailUrl: (barcode, itemId) => getTumorDetail(itemId, barcode, RESULT),
  },
};

type Generation<Entry> = Readonly<Record<string, Entry>>;

/** Online products look in the second generation first; all others only in the first. */
const choose = <Entry>(
  module: string,
  barcode: string | undefined,
  first: Generation<Entry>,
  second: Generation<Entry>,
): Entry | undefined => {
  // The name may come from a link: "constructor" is no module.
  const entryOf = (table: Generation<Entry>) =>
    Object.hasOwn(table, module) ? table[module] : undefined;
  const isOnline = !!getDetectionSelector(barcode ?? currentBarcode())?.product.isOnlineProduct;
  return (isOnline ? entryOf(second) : undefined) ?? entryOf(first);
};

const currentBarcode = () => stateStore.getState().user.currentBarcode;

/** The module in the generation that fits the kit's product; by default, the current kit's. */
export const getReportModule = (module: string, barcode?: string) =>
  choose(module, barcode, reportCategoryMap, reportCategoryMapV2);

export const getReportDetailRoute = (module: string, barcode?: string) =>
  choose(module, barcode, reportDetailMap, reportDetailMapV2);
