import type { ItemText, Place } from '../place';

export interface Drug extends ItemText {
  /** What some people's genes call for: -2 with caution, -1 less, 1 more. */
  dose: -2 | -1 | 1;
  /** How their body treats it. */
  reason: string;
  advice: string;
  places: Place[];
  /** What can happen to them, as the gene table explains it. */
  sideEffect?: string;
  /** Products that hold the substance. */
  brands: string[];
  pharmacokinetics: string;
  forDiseases: string;
  adverseReactions: string;
  interaction: string;
}
