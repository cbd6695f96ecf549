import type { Drug } from './drug';
import { heart } from './heart';
import { infection } from './infection';
import { nerves } from './nerves';
import { pain } from './pain';

/** By the name that the catalogue gives them. */
export const drugs: Record<string, Drug> = { ...heart, ...pain, ...nerves, ...infection };
