/** One training move. */
export interface FitnessItem {
  id: string;
  img?: string;
  fitnessExampleVideo?: string;
  name: string;
  /** How many sets. */
  time?: string;
  intensity?: string;
  rest?: string;
  fatBurnHeartRateRangeString?: string;
  trainTime?: string;
  stretchTime?: string;
}

/** A place for a move, or a fixed instruction. */
export interface PlanSlot {
  id: string;
  title: string;
  category?: string;
  /** The instruction. */
  content?: string;
  /** The chosen move. */
  fitnessItemVO?: FitnessItem | null;
}

export interface PlanSection {
  title: string;
  description?: string;
  items?: PlanSlot[];
}

export interface TrainingDayTemplate {
  id: string;
  name: string;
  planCategoryTemplateList?: PlanSection[];
}

export interface ExercisePlanOverview {
  name?: string;
  trainName?: string;
  /** "LOW" for beginners, who have a single day. */
  fitnessRank?: string;
  fitnessRankName?: string;
  startColor?: string;
  endColor?: string;
  fitnessPlanTemplateList?: TrainingDayTemplate[];
}
