import { mainHttpClient } from '@/core/requests/mainHttpClient';
import { path } from '@/core/requests/path';

// The gene report's home

export const getReportHome = (barcode: string, attribution?: string, put_view_date = false) =>
  mainHttpClient.get('/v3/report/guide/modules/group_by_type', {
    params: { barcode, attribution, put_view_date },
  });

export const getOldHomeStandard = (barcode: string) =>
  mainHttpClient.get('/v4/report/modules', { params: { barcode } });

export const getOldReportHome = (barcode: string) =>
  mainHttpClient.get('/api/report/index', { params: { barcode } });

export const getReportItems = (barcode: string) =>
  mainHttpClient.get('/v3/report/items', { params: { barcode } });

export const getParentRiskShow = (barcode: string) =>
  mainHttpClient.get('/v3/report/gadgets/show', { params: { barcode } });

export interface FirstViewCard {
  imgPath: string;
  posterImgPath?: string;
  name?: string;
}

export interface FirstView {
  firstCard?: FirstViewCard;
  cards?: FirstViewCard[];
  lastCard?: FirstViewCard;
}

export const getFirstEnterReportPosterList = (barcode: string) =>
  mainHttpClient.get<FirstView>('/v3/report/first_view_report_operators/cards', {
    params: { barcode },
  });

export const putReportUpgradeRead = (barcode: string) =>
  mainHttpClient.put(path`/v4/report/update-items/read/upgrade_first_guide/${barcode}`);

export const getReportGuideCategories = (
  barcode: string,
  categoryId: string | number,
  module_id: string | number = '',
) =>
  mainHttpClient.get(path`/v3/report/guide/categories/${categoryId}`, {
    params: { barcode, module_id },
  });

export const getShareLockInfo = (barcode: string, module: string) =>
  mainHttpClient.get('/v3/report/share_to_unlock/me', { params: { barcode, module } });

// The expansion pack

export const getPCRExpandGuideCategory = (barcode: string, product_id: string) =>
  mainHttpClient.get('/v3/report/product_types/pcr_healthy_expand/guide_category', {
    params: { product_id, barcode },
  });

export const getPCRExpandProductTypes = (person_id: string) =>
  mainHttpClient.get('/v3/report/product_types/pcr_healthy_expand', { params: { person_id } });

// Detections of the other products

const typesOf = (type: string) => (person_id: string) =>
  mainHttpClient.get(`/v3/report/product_types/${type}`, { params: { person_id } });

const typesOfProduct = (type: string) => (person_id: string, product_id: string) =>
  mainHttpClient.get(`/v3/report/product_types/${type}`, { params: { person_id, product_id } });

export const getHpvProductTypes = typesOf('hpv');
export const getHpProductTypes = typesOf('hp');
export const getAMHProductTypes = typesOf('amh');
export const getVADEProductTypes = typesOf('vade');
export const getNGSProductTypes = typesOfProduct('ngs');
export const getMyopiaTypes = typesOfProduct('myopia');

export const getUniformityListByType = ({ personId, type }: { personId: string; type: string }) =>
  mainHttpClient.get('/v3/report/uniformity/product_types', {
    params: { person_id: personId, type },
  });

export const getDeepDiseaseListByProduct = ({
  personId,
  productId,
}: {
  personId: string;
  productId: string;
}) =>
  mainHttpClient.get('/v3/report/deep_disease', {
    params: { person_id: personId, product_id: productId },
  });

export const getElectronicReport = ({
  personId,
  module,
  barcode,
  type,
}: {
  personId: string;
  module: string;
  barcode: string;
  type: string;
}) =>
  mainHttpClient.get(path`/v1/electronic_report/${module}/export`, {
    params: { person_id: personId, barcode, type },
  });
