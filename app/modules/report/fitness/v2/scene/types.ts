export interface FitnessSceneItem {
  id: string;
  icon?: string;
  title: string;
  result?: string;
  /** Any number says that there is no usual result; 1, that the item is tested again. */
  type?: number;
  toBeOnline?: boolean;
  tags?: string[];
  itemStatus?: number;
  itemDescription?: string;
}

/** What most modules of a scene begin with. */
export interface SceneText {
  moduleTitle?: string;
  /** HTML */
  description?: string;
}

export interface Knowledge {
  icon?: string;
  title: string;
  /** Plain text or HTML. */
  content?: string;
}

export interface RatioModule {
  /** Percent of power; the rest is endurance. */
  powerRatio: number;
  ratioDescription?: string;
}

export interface RecoveryModule {
  /** From slow to fast. `own` marks the person's grade. */
  resultList?: { shortResult: string; own?: boolean }[];
  resultSuggest?: string;
}

export interface ProblemModule extends SceneText {
  icon?: string;
  other?: string[];
}

/** A class of sport items with everything that the genes say of it. */
export interface FitnessSceneRecord {
  id: string;
  chineseName?: string;
  itemStatus?: number;
  result?: string;
  additionalSuggest?: string;
  ratioModule?: RatioModule;
  recoveryResultModule?: RecoveryModule;
  interpretations?: SceneText & { list?: Knowledge[] };
  resultModule?: SceneText & { items?: FitnessSceneItem[] };
  humanFigureModule?: { items?: FitnessSceneItem[] };
  personalProblemModule?: ProblemModule;
}
