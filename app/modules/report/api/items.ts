import { mainHttpClient } from '@/core/requests/mainHttpClient';
import { path } from '@/core/requests/path';
import { stateStore } from '@/core/state/store';

const listAt = (address: string) => (barcode: string) =>
  mainHttpClient.get(address, { params: { barcode } });

export const getDiseaseList = listAt('/v3/report/disease/overview');
export const getPhysiqueList = listAt('/v3/report/trait');
export const getTraitList = listAt('/v4/report/trait/class');
export const getNutritionList = listAt('/v3/report/nutrition');
export const getInheritList = listAt('/v3/report/inherit');
export const getDrugClassify = listAt('/v4/report/drug/class');

export const getDrugList = (classId: string | number, barcode: string) =>
  mainHttpClient.get(path`/v4/report/drug/class/${classId}`, { params: { barcode } });

export const fetchRareGene = (type: string, itemId: string) =>
  mainHttpClient.get(path`/api/report/${type}/rare_gene/${itemId}`, {
    params: { barcode: stateStore.getState().user.currentBarcode },
  });
