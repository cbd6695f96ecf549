import type { ItemText } from '../place';

export interface Carrier extends ItemText {
  variants: [gene: string, locus: string, chromosome: number | string][];
}

/** What every carrier should know, whatever the disease. */
export const carrierAdvice =
  '携带者自己一般不会患病。只有夫妻双方都携带同一疾病的突变时，每个孩子才有 25% 的可能患病。准备怀孕时，请和伴侣一起做遗传咨询。';
