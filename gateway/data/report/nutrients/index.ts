import { minerals } from './minerals';
import type { Nutrient } from './nutrient';
import { vitamins } from './vitamins';

/** By the name that the catalogue gives them. */
export const nutrients: Record<string, Nutrient> = { ...vitamins, ...minerals };
