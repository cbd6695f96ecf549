import { setRemoteProfiles } from '@/core/products/profiles';
import { guestOrNoSctSelector, isLoginSelector, isNoBarcodeUserSelector } from './accountSelectors';
import { createInitialState } from './initialState';
import * as selectors from './selectors';
import { stateStore } from './store';
import { kit, person } from './testPersons';
import type { AppState, UserState } from './types';

jest.mock('@/core/storage', () => ({ appStorage: { save: async () => {} } }));

const stateWith = (user: Partial<UserState>, compareList: AppState['compareItem']['list'] = {}) => {
  const state = createInitialState();
  return {
    ...state,
    user: { ...state.user, ...user },
    compareItem: { ...state.compareItem, list: compareList },
  };
};

const reported = { hasReport: true };

afterEach(() => setRemoteProfiles([]));

describe('finding a person', () => {
  const light = person('a', [kit('1')], { basic: { name: 'light' } });
  const copy = person('a', [kit('1'), kit('2')], { basic: { name: 'paged' } });
  const other = person('b', [kit('3')]);
  const current = person('c', [kit('4')]);
  const incomplete = { ...person('d'), detections: undefined as any };
  const state = stateWith({
    sctPersonList: [incomplete, light],
    detectionPersons: { list: [copy, other] },
    currentPerson: current,
    currentPersonId: 'a',
  });

  test.each([
    ['the light list wins', { personId: 'a' }, light],
    ['the id wins over the barcode', { personId: 'b', barcode: '1' }, other],
    ['a barcode that only the later copy holds', { barcode: '2' }, copy],
    ['the current person comes last', { barcode: '4' }, current],
    ['an unknown id ignores the barcode', { personId: 'x', barcode: '1' }, {}],
    ['nothing asked', { personId: '' }, {}],
  ])('%s', (_, key, found) => {
    expect(selectors.getPersonInfoSelector(key, state)).toEqual(found);
  });

  test('the current person comes from the lists, else from `currentPerson`', () => {
    const currentOf = (user: Partial<UserState>) =>
      selectors.getCurrentSctPersonSelector({ ...state, user: { ...state.user, ...user } });
    expect(currentOf({})).toBe(light);
    expect(currentOf({ currentPersonId: 'x' })).toBe(current);
    expect(currentOf({ currentPersonId: 'x', currentPerson: null })).toEqual({});
  });

  test('the detection of a barcode, from the newest state when none is given', () => {
    expect(selectors.getDetectionSelector('3', state)).toBe(other.detections[0]);
    expect(selectors.getDetectionSelector('9', state)).toBeUndefined();
    expect(selectors.getDetectionSelector('3')).toBeUndefined();
    stateStore.dispatch({ type: 'FETCH_SCT_LIST', data: { sctPersonList: [other] } });
    expect(selectors.getDetectionSelector('3')).toBe(other.detections[0]);
  });

  test('a restored session without lists finds no person', () => {
    const bare = stateWith({ sctPersonList: undefined, detectionPersons: {} });
    expect(selectors.getPersonInfoSelector({ barcode: '1' }, bare)).toEqual({});
    expect(guestOrNoSctSelector(bare)).toBe(true);
  });
});

describe('capabilities of the current person', () => {
  const holding = (...detections: ReturnType<typeof kit>[]) =>
    stateWith({ currentPerson: person('a', detections) });
  const profile = (productId: string, barcodePriority: number) => ({
    productId,
    capabilities: ['ancestry'],
    attributes: { tabName: '', tabOrder: 1, reportHomeComponent: '', barcodePriority },
  });
  const remoteKit = (id: string, more?: object) =>
    kit(id, 'GENETIC', { product: { id, type: 'GENETIC', name: '' }, ...more });

  test('the best barcode: a report first, then the priority, where 0 leads', () => {
    setRemoteProfiles([profile('p0', 0), profile('p100', 100), profile('p999', 999)]);
    const best = (...detections: ReturnType<typeof kit>[]) =>
      selectors.getBarcodeByCapSelector(holding(...detections), 'ancestry');
    expect(best(remoteKit('p100', reported), remoteKit('p0', reported))).toBe('p0');
    expect(best(remoteKit('p100'), remoteKit('p999', reported))).toBe('p999');
    expect(best(kit('hpv', 'HPV'))).toBeNull();
    expect(best()).toBeNull();
  });

  test('the result stays the same record until person or profiles change', () => {
    const state = holding(kit('1'), kit('2', 'HPV'));
    const pick = (from: AppState) => selectors.getDetectionsByCapSelector(from, 'ancestry');
    expect(pick(state).map(({ barcode }) => barcode)).toEqual(['1']);
    expect(pick({ ...state, messageCount: 3 })).toBe(pick(state));
    expect(selectors.hasSNPLocusSct(state)).toBe(true);
  });

  test('profiles that arrive later count at once', () => {
    const state = holding(remoteKit('late', reported));
    expect(selectors.hasSNPLocusSct(state)).toBe(true);
    setRemoteProfiles([{ ...profile('late', 1), capabilities: ['y-full-sequence'] }]);
    expect(selectors.hasSNPLocusSct(state)).toBe(false);
    expect(selectors.hasYReportOut(state)).toBe(true);
  });

  test('a barcode shares the capabilities of its person', () => {
    const state = holding(kit('1'), kit('2', 'Y'));
    const matches = (capability: string) =>
      selectors.checkBarcodeMatchCapSelector({ barcode: '1' }, capability, state);
    expect([matches('accurate-trace'), matches('collect-date')]).toEqual([true, false]);
  });
});

test.each<[string, Partial<UserState>, boolean, boolean, boolean]>([
  ['a guest with persons', { sctPersonList: [person('a')] }, false, true, false],
  [
    'an account with examples only',
    { isGuest: false, sctPersonList: [person('a', [], { isSampleReport: true })] },
    true,
    true,
    true,
  ],
  [
    'an account with a paged person',
    { isGuest: false, detectionPersons: { list: [person('a')] } },
    true,
    false,
    false,
  ],
  ['no session', { token: '', isGuest: false }, false, true, false],
])('%s', (_, user, isLogin, isGuestOrNoSct, isNoBarcode) => {
  const state = stateWith({ token: 't', ...user });
  expect([
    isLoginSelector(state),
    guestOrNoSctSelector(state),
    isNoBarcodeUserSelector(state),
  ]).toEqual([isLogin, isGuestOrNoSct, isNoBarcode]);
});

describe('family comparison', () => {
  const { getCompareItemSelector, getSearchItemSelector, getFamilyCompareRelateSctPersonList } =
    selectors.reportSel;
  const group = (classify: string, ...items: object[]) => ({
    classify,
    name: `${classify}类`,
    items,
  });

  test('members are merged by kind and item, failed ones left out', () => {
    const list = {
      1: [group('d', { name: 'x', id: 1, familyResults: [1] }, { name: 'y' }), { classify: 'e' }],
      2: 5000,
      3: [group('t', { name: 7 }), group('d', { name: 'x', id: 3, familyResults: [3] })],
    };
    const before = structuredClone(list);
    const state = stateWith({}, list);
    expect(getCompareItemSelector(state)).toEqual([
      group('d', { name: 'x', id: 1, familyResults: [1, 3] }, { name: 'y', familyResults: [] }),
      group('t', { name: 7, familyResults: [] }),
    ]);
    expect(list).toEqual(before);
    expect(getSearchItemSelector(state)[2]).toEqual({
      name: '7',
      familyResults: [],
      classifyType: 't',
      class: 't类',
      className: 't类',
    });
    expect(getSearchItemSelector({ ...state, messageCount: 1 })).toBe(getSearchItemSelector(state));
  });

  test("a person's first fitting kit decides", () => {
    const product = { id: '', type: 'GENETIC', name: '', supportSubmodules: ['childTalent'] };
    const child = kit('1', 'GENETIC', { product });
    const state = stateWith({
      sctPersonList: [
        person('child', [child, kit('2')]),
        person('expansion', [kit('3', 'HPV'), kit('4', 'PCR_HEALTHY_EXPAND'), child]),
        person('hpv', [kit('5', 'HPV')]),
      ],
    });
    const persons = getFamilyCompareRelateSctPersonList(state);
    expect(persons.map(({ id }) => id)).toEqual(['expansion']);
  });
});
