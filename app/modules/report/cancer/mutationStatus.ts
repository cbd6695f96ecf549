import { CORNFLOWER_BLUE, ORANGISH } from '@/components/tokens';

const results = new Map<unknown, { text: string; color: string }>([
  [-1, { text: '发生致病突变', color: ORANGISH }],
  [0, { text: '疑似致病突变', color: ORANGISH }],
  [1, { text: '无致病突变', color: CORNFLOWER_BLUE }],
]);

/** What the tests for a tumour or a gene have found; undefined for what can't be read. */
export const getMutationResult = (mutationStatus: unknown) => results.get(mutationStatus);
