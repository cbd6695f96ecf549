import { compareStructural } from 'mobx';
import { askToSendAgain, toApiError } from '@/core/requests/apiError';
import { joinPage } from '@/core/requests/joinPage';
import { resultCodes } from '@/core/resultCodes';
import { getPersonInfoSelector } from '@/core/state/selectors';
import type { ApiReply } from '@/core/types';
import {
  deleteAllergenByIdApi,
  deleteUserDiagnoses,
  getUserAllergenList,
  getUserDiagnosesList,
  postUserAllergens,
  postUserDiagnosesList,
  type UserAllergy,
  type UserDiagnosis,
} from '../api/healthRecords';

/** The names that a form has tried to store: what the record holds of them by now is the form's. */
export const nothingTried = () => ({ diseases: new Set<string>(), allergies: new Set<string>() });

/** By this the service knows whose record it is. It may be another one than when a form was opened. */
export const getKit = (personId: string) =>
  getPersonInfoSelector({ personId }).defaultBarcode ?? '';

interface NewEntries {
  barcode: string;
  diagnoses: UserDiagnosis[];
  allergies: UserAllergy[];
}

type Entry = Partial<UserDiagnosis & UserAllergy>;

type FetchPage<One> = (
  barcode: string,
  page: number,
  size: number,
) => Promise<ApiReply<{ list?: One[] }>>;

interface Kind<One extends Entry> {
  fetch: FetchPage<One>;
  add: (barcode: string, entries: One[]) => Promise<unknown>;
  remove: (barcode: string, id: string) => Promise<unknown>;
}

const diseases: Kind<UserDiagnosis> = {
  fetch: getUserDiagnosesList,
  add: postUserDiagnosesList,
  remove: deleteUserDiagnoses,
};

const allergens: Omit<Kind<UserAllergy>, 'add'> = {
  fetch: getUserAllergenList,
  remove: deleteAllergenByIdApi,
};

const nameOf = ({ diseaseName, allergenName = '' }: Entry) => diseaseName ?? allergenName;

const essence = ({ diagnoseInfo, allergyInfo, ...entry }: Entry) => [
  nameOf(entry),
  diagnoseInfo?.diagnoseAge ?? allergyInfo?.initialOccuranceAge,
  ...(allergyInfo?.allergySymptoms ?? []).map(({ symptomDesc }) => symptomDesc),
];

/** Whether a list holds an entry just as it is. */
export const isIn = (list: Entry[], entry: Entry) =>
  list.some((one) => compareStructural(essence(one), essence(entry)));

const SIZE = 10;
/** More than anybody records: a service that goes on has lost count. */
const MOST_PAGES = 50;

/** One kind of a record, to its end. */
export const readRecord = async <One extends Entry>(fetch: FetchPage<One>, barcode: string) => {
  let entries: One[] = [];
  for (let page = 0; page < MOST_PAGES; page += 1) {
    const list = (await fetch(barcode, page, SIZE)).data?.list ?? [];
    const known = entries.length;
    entries = joinPage(entries, list, (entry) => entry.id ?? nameOf(entry));
    if (list.length < SIZE || entries.length === known) break;
  }
  return entries;
};

const store = async <One extends Entry>(
  { fetch, add, remove }: Kind<One>,
  barcode: string,
  entries: One[],
  tried: Set<string>,
) => {
  if (!entries.length && !tried.size) return;
  const compare = async () => {
    const there = (await readRecord(fetch, barcode)).filter(({ access }) => access === 1);
    return {
      known: there.filter((one) => !tried.has(nameOf(one))).map(nameOf),
      outdated: there.filter((one) => tried.has(nameOf(one)) && !isIn(entries, one)),
      missing: entries.filter((entry) => !isIn(there, entry)),
    };
  };

  const { known, outdated, missing } = await compare();
  const names = entries.map(nameOf);
  const twice = names.filter((name) => known.includes(name)).join('、');
  if (twice) throw { errorCode: resultCodes.SOURCE_ERROR, errorMsg: `您已经记录过${twice}` };
  for (const name of names) tried.add(name);
  try {
    await Promise.all(outdated.map(({ id = '' }) => remove(barcode, id)));
    if (missing.length) await add(barcode, missing);
  } catch (error) {
    // The answer may have got lost after all was stored.
    const rest = await compare().catch(() => undefined);
    if (!rest) throw askToSendAgain(error);
    if (rest.outdated.length || rest.missing.length)
      throw { ...toApiError(error), open: undefined };
  }
};

/**
 * Stores new entries of a health record, each once and as it was sent last, however often this is
 * tried. What was there before the form sent anything stays as it is, and the user is told.
 */
export const storeEntries = async (
  { barcode, diagnoses, allergies }: NewEntries,
  tried: ReturnType<typeof nothingTried>,
  addAllergies = postUserAllergens,
) => {
  const outcomes = await Promise.allSettled([
    store(diseases, barcode, diagnoses, tried.diseases),
    store({ ...allergens, add: addAllergies }, barcode, allergies, tried.allergies),
  ]);
  const failure = outcomes.find(({ status }) => status === 'rejected');
  if (failure?.status === 'rejected') throw failure.reason;
};
