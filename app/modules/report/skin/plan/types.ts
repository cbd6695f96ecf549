import type { PlanArticle } from '../../plans/PlanArticles';
import type { ResultRow } from '../../plans/ResultRows';

export interface SkinCareProduct {
  id: string;
  image?: string;
  productName?: string;
  /** The ingredients that suit the person's genes. */
  ingredients?: string;
  tags?: string[];
}

/** A kind of products, which is a step of the daily care. */
export interface SkinCareCategory {
  id: string;
  categoryName: string;
  description?: string;
  required?: boolean;
}

export interface SkinCareStep extends SkinCareCategory {
  step?: number;
  icon?: string;
  checkedIcon?: string;
  items?: SkinCareProduct[];
}

export interface SkinPlanRecord {
  skinResult?: string;
  startColor?: string;
  endColor?: string;
  icon?: string;
  skinCareAdvice?: string;
  recommendList?: SkinCareStep[];
  notice?: { title?: string; description?: string };
  article?: { type?: string; list?: PlanArticle[] };
}

/** A name alone, or with a picture. */
export type ArchiveTag = string | { name: string; icon?: string };

export interface ArchiveTagModule {
  moduleTitle?: string;
  list?: ArchiveTag[];
  description?: string;
}

export interface SkinArchiveRecord {
  skinResult?: string;
  resultDesc?: string;
  skinProblemModule?: ArchiveTagModule;
  riskGeneModule?: ArchiveTagModule;
  geneMatchIngredientModule?: ArchiveTagModule;
  skinStatusModule?: {
    moduleTitle?: string;
    list?: ResultRow[];
  };
}

export interface SkinBrand {
  id: string;
  name: string;
}

export interface BrandSection {
  firstLetter: string;
  brandList?: SkinBrand[];
}
