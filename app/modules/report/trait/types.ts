import type { ItemDetail } from '../detail/types';
import type { Ratio } from '../rareGene/RadioCanvasAndRareGeneEntrty';

interface FamilyResult {
  barcode?: string;
  value?: { colorType?: number; result?: string };
}

export interface TraitDetail extends ItemDetail {
  result?: string;
  additionResult?: string;
  suggest?: string;
  ratios?: Ratio[];
  myRatioId?: string;
  rareGeneInfo?: string;
  rareGeneStar?: number;
  father?: FamilyResult;
  mother?: FamilyResult;
  me?: FamilyResult;
}
