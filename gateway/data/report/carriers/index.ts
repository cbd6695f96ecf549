import { blood } from './blood';
import type { Carrier } from './carrier';
import { senses } from './senses';

/** By the name that the catalogue gives them. */
export const carriers: Record<string, Carrier> = { ...blood, ...senses };
