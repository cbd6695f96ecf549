import type { ReportItem } from '../../lists/v2/ReportItemRow';

export interface Drug extends ReportItem {
  /** 1 and below 0 call for care, 2 says nothing. */
  result?: number;
  strResult?: string;
  applicableDiseases?: string[];
  drugForDiseaseCategories?: { diseaseName: string; sort: number }[];
  toBeOnline?: boolean;
}

export interface DiseaseChip {
  name: string;
  sort: number;
  childList: Drug[];
}

/** The drugs by the disease that they are for, behind a chip that holds them all. */
export const toDiseaseChips = (drugs: Drug[]): DiseaseChip[] => {
  // One place in the order is one chip, whatever its diseases are called.
  const chips = new Map<number, DiseaseChip>();
  for (const drug of drugs) {
    for (const { diseaseName, sort } of drug.drugForDiseaseCategories ?? []) {
      const chip = chips.get(sort) ?? { name: diseaseName, sort, childList: [] };
      chips.set(sort, chip);
      if (!chip.childList.includes(drug)) chip.childList.push(drug);
    }
  }
  const byDisease = [...chips.values()].sort((one, other) => one.sort - other.sort);
  return [{ name: '全部', sort: 0, childList: drugs }, ...byDisease];
};
