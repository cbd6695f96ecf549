import { action, makeObservable, observableRef } from 'mobx';
import { appConstants } from '@/core/constants';
import { assertList, BaseStore } from '@/core/stores/BaseStore';
import { addStore } from '@/core/stores/storeMap';

declare module '@/core/stores/storeMap' {
  interface StoreMap {
    researchDescriptionStore: ResearchDescriptionStore;
  }
}

/** An explanation that the service publishes; empty until it has come. */
export interface Description {
  key?: string;
  name?: string;
  /** A text or HTML. */
  content?: string;
}

const fields = [
  'auc',
  'quesProcessDesp',
  'healthRecordSearchDefault',
  'researchAllergenSearchDec',
] as const;

/** Explanations that the research screens share. */
export class ResearchDescriptionStore extends BaseStore {
  declare auc: Description;
  declare quesProcessDesp: Description;
  declare healthRecordSearchDefault: Description;
  declare researchAllergenSearchDec: Description;

  constructor() {
    super();
    makeObservable(this, {
      auc: observableRef,
      quesProcessDesp: observableRef,
      healthRecordSearchDefault: observableRef,
      researchAllergenSearchDec: observableRef,
      reset: action,
      initProcessExplanation: action,
    });
  }

  reset() {
    for (const field of fields) this[field] = {};
  }

  initProcessExplanation(list: Description[]) {
    assertList(list, 'dataList');
    for (const description of list) {
      const field = fields.find((one) => appConstants.descriptionKey[one] === description.key);
      if (field) this[field] = description;
    }
  }
}

export const researchDescriptionStore = addStore(
  'researchDescriptionStore',
  new ResearchDescriptionStore(),
);
