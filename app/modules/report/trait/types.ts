import type { Ratio } from '../detail/RadioCanvasAndRareGeneEntrty';
import type { ItemDetail } from '../detail/types';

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
