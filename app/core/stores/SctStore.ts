import { action, makeObservable, observableRef } from 'mobx';
import { BaseStore } from './BaseStore';
import { addStore } from './storeMap';

const emptyBinding = () => ({
  nation: '',
  barcode: '',
  name: '',
  /** 1 male, 0 female. */
  sex: null as number | null,
  surname: '',
  /** Milliseconds since the epoch once chosen. */
  birthday: '' as number | string,
  /** Area names, and the matching codes, separated by blanks. */
  birthplace: '',
  birthplaceCode: '',
  /** Consent to keep the sample. */
  authorize: 0 as number | boolean,
  collected: null as boolean | null,
  collectDate: undefined as number | string | null | undefined,
  productType: '',
  /** The existing person to bind to; null for a new one. */
  personId: null as string | null,
  openAncestryFunction: undefined as boolean | undefined,
  researchAgree: undefined as boolean | number | undefined,
  /** Relation of the person to the user; null for "other". */
  appellation: undefined as string | null | undefined,
  configKey: 'DETECTION_PRODUCT_CONFIG_NEW',
  bindClient: 'APP',
  refBarcode: undefined as string | undefined,
  useOldSample: false,
  /** For an upgrade: from the old experiment id to the new one. */
  upgradeExperimentMapping: undefined as Record<string, string> | undefined,
  coupleConfirmed: false,
});

export type BindingSctData = ReturnType<typeof emptyBinding>;

/** The binding in progress of a sample tube to a tested person. */
export class SctStore extends BaseStore {
  declare bindingSctData: BindingSctData;

  constructor() {
    super();
    makeObservable(this, {
      bindingSctData: observableRef,
      reset: action,
      resetBindingSctData: action,
      setBindingSctData: action,
    });
  }

  reset() {
    this.bindingSctData = emptyBinding();
  }

  resetBindingSctData() {
    this.reset();
  }

  setBindingSctData(data?: Partial<BindingSctData> & Record<string, unknown>) {
    this.bindingSctData = { ...this.bindingSctData, ...data };
  }
}

export const sctStore = addStore('sctStore', new SctStore());
