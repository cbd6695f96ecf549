import { behaviour } from './behaviour';
import { body } from './body';
import { looks } from './looks';
import { senses } from './senses';
import type { Trait } from './trait';

/** By the name that the catalogue gives them. */
export const traits: Record<string, Trait> = { ...looks, ...body, ...senses, ...behaviour };
