import type { PlanArticle } from '../../../plans/PlanArticles';

/** One food group's share of the plate. */
export interface DietPlateItem {
  id: string;
  itemTitle: string;
  /** Percent. */
  ratio: number;
  color: string;
  itemDescription?: string;
}

export interface Diet {
  title?: string;
  /** Kcal a day. */
  calorie?: number;
  /** Says why there is no plate. */
  resultDescription?: string;
  items?: DietPlateItem[];
}

export interface ExerciseSummary {
  name?: string;
  trainName?: string;
  fitnessRankName?: string;
  startColor?: string;
  endColor?: string;
  trainPartResult?: string;
  trainGroupResult?: string;
  trainIntensityResult?: string;
  intervalRestResult?: string;
  fatBurnHeartRateRangeString?: string;
  trainTimeResult?: string;
  description?: string;
}

export interface FitnessPlanDetail {
  title?: string;
  headImgURL?: string;
  /** Kg a month. */
  userInfo?: { targetWeight?: number };
  diet?: Diet;
  fitnessPlan?: ExerciseSummary;
  articles?: PlanArticle[];
  articleType?: string;
}

export interface Legend {
  type: string;
  color: string;
  title: string;
}

export interface FoodCategory {
  categoryName: string;
  /** The headers by column, in the order of the columns. */
  itemTitle?: Record<string, string>;
  itemList?: Record<string, string>[];
}

export interface DietItemDetail {
  title?: string;
  description?: string;
  resultTitle?: string;
  resultAdvice?: string;
  /** Names the explanation of how the amount was worked out. */
  key?: string;
  resultDescription?: string;
  tableModule?: {
    moduleTitle?: string;
    moduleDescription?: string;
    legends?: Legend[];
    extraInformation?: string;
    categoryList?: FoodCategory[];
  };
}
