/** A class of what the genes say of the skin. */
export interface SkinCategory {
  categoryId: string;
  name: string;
  sceneClassifyIcon?: string;
  startColor?: string;
  endColor?: string;
  productStatus?: number;
  tags?: string[];
  hasNewUpdate?: boolean;
  /** Says why there is no result yet; without it there is one. */
  resultDescription?: string;
  /** -1 once a repeated test has brought a result. */
  undetected?: number;
}

/** The way to the skin care plan, and what its questions begin with. */
export interface SkinPlanCard {
  title?: string;
  planClassifyIcon?: string;
  startColor?: string;
  endColor?: string;
  tags?: string[];
  productStatus?: number;
  /** There is no plan yet: questions come first. */
  showGuide?: boolean;
  questionnaireId?: string;
  guide?: { backgroundImage?: string; description?: string };
}

export interface SkinClasses {
  sceneResult?: { list?: SkinCategory[] };
  skinPlan?: SkinPlanCard;
}

export interface SkinResult {
  id: string;
  icon?: string;
  title?: string;
  detail?: string;
  /** Any number means that there is no result, one other than 0 that it is tested again. */
  other?: number;
  hasNewUpdate?: boolean;
  undetected?: number;
}

export interface IngredientRow {
  id: string;
  icon?: string;
  title?: string;
  detail?: string;
}

export interface SkinSceneReport {
  chineseName?: string;
  resultModule?: { textLists?: SkinResult[] };
  /** With `other` neither the text nor the picture shows. */
  skinProblemModule?: { other?: unknown; description?: string; icon?: string };
  ingredientModule?: { moduleTitle?: string; description?: string; textLists?: IngredientRow[] };
}

export interface IngredientGene {
  gene?: string;
  locus: string;
  genePointAlias?: string;
  /** The person's two alleles. */
  type?: string;
  result?: string;
  resultText?: string;
  knowledge?: { description?: string };
  mutationGeneType?: string;
}

export interface SkinIngredient {
  icon?: string;
  title?: string;
  description?: string;
  alias?: string;
  features?: string;
  genes?: IngredientGene[];
}
