import type { ItemText, Place } from '../place';

/** What can come out, for how many percent of the people, what it means and what to make of it. */
export type Outcome = [result: string, share: number, meaning: string, advice?: string];

export interface Trait extends ItemText {
  outcomes: Outcome[];
  places: Place[];
}
