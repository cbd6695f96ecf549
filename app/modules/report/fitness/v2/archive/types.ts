import type { ResultRow } from '../../../plans/ResultRows';

/** A value with the service's word for it. */
export interface Grade {
  value: number;
  name: string;
}

export interface FitnessArchive {
  /** Kg a month. */
  targetWeight?: number;
  weight?: number;
  fitnessRankName?: string;
  suggest?: string;
  bmiResult?: Grade;
  bodyFatRateResult?: Grade;
  /** Beats a minute. */
  fatBurnHeartRateRange?: { min: number; max: number };
  dietItems?: ResultRow[];
  sportItems?: ResultRow[];
}
