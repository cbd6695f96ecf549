import { mainHttpClient } from '@/core/requests/mainHttpClient';
import { path } from '@/core/requests/path';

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
