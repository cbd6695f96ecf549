import type { BindingSctData } from '@/core/sampleTypes';
import { stateStore } from '@/core/state/store';
import { emptyBinding, sctStore } from '@/core/stores/SctStore';
import type { BindablePerson } from './person/bindablePersons';
import { findStep } from './steps';

const pick = <Field extends keyof BindingSctData>(fields: readonly Field[]) => {
  const empty = emptyBinding();
  return Object.fromEntries(fields.map((field) => [field, empty[field]]));
};

/** Answers about one kit, which must not go with another. What was typed about a person stays. */
const kitFields = [
  'personId',
  'useOldSample',
  'authorize',
  'researchAgree',
  'openAncestryFunction',
  'collected',
  'collectDate',
  'upgradeExperimentMapping',
  'coupleConfirmed',
] as const;

export const startKit = (barcode: string, productType?: string) =>
  sctStore.setBindingSctData({
    ...(barcode !== sctStore.bindingSctData.barcode && pick(kitFields)),
    barcode,
    productType,
  });

const isAsked = (...names: string[]) => {
  const { configs } = stateStore.getState().user.checkProgressInfo;
  return names.some((name) => findStep(configs, name));
};

/** What was answered for the person chosen before, and no step will ask again. */
const forgetOthersAnswers = () =>
  pick(
    (['appellation', 'authorize', 'openAncestryFunction'] as const).filter(
      (field) => !isAsked(field),
    ),
  );

/**
 * The steps begin with what was typed or known of the person before. What no step asks for would go
 * with the new person unseen.
 */
export const startNewPerson = () => {
  const { coupleConfirmed } = sctStore.bindingSctData;
  sctStore.setBindingSctData({
    ...forgetOthersAnswers(),
    ...(!isAsked('sex') && !coupleConfirmed && pick(['sex'])),
    ...(!isAsked('surname') && pick(['surname'])),
    ...(!isAsked('birthday') && pick(['birthday'])),
    ...(!isAsked('nation') && pick(['nation'])),
    ...(!isAsked('birthplace', 'ancestral') && pick(['birthplace', 'birthplaceCode'])),
    personId: null,
    useOldSample: false,
  });
};

/** Takes over what is known of an existing person. */
export const choosePerson = ({ id, basic = {} }: BindablePerson, useOldSample: boolean) =>
  sctStore.setBindingSctData({
    ...forgetOthersAnswers(),
    name: basic.name,
    surname: basic.surname,
    sex: basic.sex,
    birthday: basic.birthday,
    birthplace: basic.birthplace,
    // The codes of another place must not stay beside these names.
    birthplaceCode: basic.birthplaceCode ?? '',
    nation: basic.nation,
    personId: id,
    useOldSample,
  });
