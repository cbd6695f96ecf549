import type { List } from '@/core/api/replies';
import { mainHttpClient } from '@/core/requests/mainHttpClient';
import { path } from '@/core/requests/path';

const getPage = (address: string, barcode: string, page: number, size: number) =>
  mainHttpClient.get<List>(address, { params: { barcode, page, size } });

export const getLaboratoryList = (barcode: string, page: number, size: number) =>
  getPage('/api/laboratory/prototype_items/me', barcode, page, size);

/** Those that have become items of the report as well. */
export const getAllLaboratoryList = (barcode: string, page: number, size: number) =>
  getPage('/api/laboratory/prototype_items/ignored_hatch/me', barcode, page, size);

export const getLaboratoryItemDetail = async (id: string, barcode: string) =>
  mainHttpClient.get(path`/api/laboratory/prototype_items/${id}/me`, { params: { barcode } });

export const getLaboratoryItemResult = async (id: string, barcode: string) =>
  mainHttpClient.get(path`/api/laboratory/prototype_results/${id}/me`, { params: { barcode } });

/** Tells that the user has opened a project. */
export const postHandleLogs = async (barcode: string, id: string) =>
  mainHttpClient.post(
    path`/api/laboratory/prototype_items/${id}/handle_logs`,
    {},
    { params: { barcode } },
  );

/** The item of the report that a project has become. */
export const getPrototypeReport = async (id: string) =>
  mainHttpClient.get(path`/v1/laboratory/prototype_report_relates/${id}`);

export const getCertificateInfo = async (id: string, barcode: string) =>
  mainHttpClient.get(path`/v3/report/certificates/${id}/me`, { params: { barcode } });

/** Tells that the user has seen the certificate of a project. */
export const submitCertificateLog = async (id: string, barcode: string) =>
  mainHttpClient.put(path`/v3/report/certificates/${id}/me/read_date`, undefined, {
    params: { barcode },
  });

/** An article on how research works here. */
export interface UserGuideItem {
  id: string;
  title: string;
}

export const getBanners = (barcode: string, type: string) =>
  mainHttpClient.get<List<UserGuideItem>>('/api/laboratory/banners', { params: { barcode, type } });
