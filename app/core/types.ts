/** The envelope of every reply; `code` 0 is success. */
export interface ApiReply<T = any> {
  code: number;
  data: T;
  message?: string;
  errorInfo?: { message?: string } & Record<string, unknown>;
}

/** What every failed call rejects with. */
export interface ApiError {
  errorCode: number | string;
  errorMsg?: string;
}

export interface Product {
  id: string;
  type: string;
  name: string;
  supportSubmodules?: string[];
  [field: string]: unknown;
}

/** One barcode of a person. */
export interface Detection {
  barcode: string;
  hasReport?: boolean;
  product: Product;
  [field: string]: unknown;
}

export interface PersonBasic {
  name?: string;
  sex?: number;
  birthday?: number;
  avatar?: string;
  [field: string]: unknown;
}

/** A tested person of the account, own or shared. */
export interface DetectionPerson {
  id: string;
  userId?: string;
  defaultBarcode?: string;
  isSampleReport?: boolean;
  basic: PersonBasic;
  share?: { isShare?: boolean; count?: number; [field: string]: unknown };
  detections: Detection[];
  [field: string]: unknown;
}

export interface DetectionPersons {
  list: DetectionPerson[];
  page: number;
  size?: number;
  count: number;
  shareCount: number;
  bindCount: number;
  isEnd: boolean;
}
