import { mainHttpClient } from '@/core/requests/mainHttpClient';
import { path } from '@/core/requests/path';
import { stateStore } from '@/core/state/store';

const listAt = (address: string) => (barcode: string) =>
  mainHttpClient.get(address, { params: { barcode } });

// Lists of the modules

export const getDiseaseList = listAt('/v3/report/disease/overview');
export const getPhysiqueList = listAt('/v3/report/trait');
export const getTraitList = listAt('/v4/report/trait/class');
export const getNutritionList = listAt('/v3/report/nutrition');
export const getInheritList = listAt('/v3/report/inherit');
export const getDrugClassify = listAt('/v4/report/drug/class');

export const getDrugList = (classId: string | number, barcode: string) =>
  mainHttpClient.get(path`/v4/report/drug/class/${classId}`, { params: { barcode } });

// One item

const requestDetail = (address: string, barcode: string, just_specified_data: string | undefined) =>
  mainHttpClient.get(address, { params: { barcode, just_specified_data } });

type GetDetail = (barcode: string, itemId: string, justSpecifiedData?: string) => Promise<any>;

export const getDiseaseDetail: GetDetail = (barcode, itemId, part) =>
  requestDetail(path`/v4/report/disease/${itemId}`, barcode, part);
export const getInheritDetail: GetDetail = (barcode, itemId, part) =>
  requestDetail(path`/v4/report/inherit/${itemId}`, barcode, part);
export const getDrugDetail: GetDetail = (barcode, itemId, part) =>
  requestDetail(path`/v4/report/drug/${itemId}`, barcode, part);
export const getTraitDetail: GetDetail = (barcode, itemId, part) =>
  requestDetail(path`/v4/report/trait/${itemId}`, barcode, part);
export const getNutritionDetail: GetDetail = (barcode, itemId, part) =>
  requestDetail(path`/v4/report/nutrition/${itemId}`, barcode, part);

/** These two take the item first. */
export const getFitnessDetail: GetDetail = (itemId, barcode, part) =>
  requestDetail(path`/v4/report/fitness/${itemId}`, barcode, part);
export const getTumorDetail: GetDetail = (itemId, barcode, part) =>
  requestDetail(path`/v3/report/tumor/${itemId}`, barcode, part);

export const fetchRareGene = (type: string, itemId: string) =>
  mainHttpClient.get(path`/api/report/${type}/rare_gene/${itemId}`, {
    params: { barcode: stateStore.getState().user.currentBarcode },
  });
