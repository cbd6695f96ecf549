import { toastService } from '@/core/overlays/toastService';
import { stateStore } from '@/core/state/store';
import { kit, person } from '@/core/state/testPersons';
import { navigator } from '@/navigation/navigator';
import { groupServices } from './CheckService';
import { hasOtherAncestry, initSectionListData } from './personSections';
import { switchPerson } from './switchPerson';

jest.mock('@/core/api/persons', () => ({ getResearchSamples: async () => ({ data: {} }) }));
const pop = jest.spyOn(navigator, 'pop').mockReturnValue();
const popToTop = jest.spyOn(navigator, 'popToTop').mockReturnValue();
const toast = jest.spyOn(toastService, 'show').mockReturnValue();
const stack = jest.spyOn(navigator, 'getCurrentRouteStack');

const product = (type: string, more: object) =>
  kit('b', type, { product: { id: '', type, ...more } });
const earlier = product('GENETIC', { supportSubmodules: ['trait'] });
const online = product('GENETIC', { supportSubmodules: ['trait'], isOnlineProduct: true });
const disease = product('GENETIC', { supportSubmodules: ['disease'], isOnlineProduct: true });
const sport = product('GENETIC', { supportSubmodules: ['sport15'], isOnlineProduct: true });
const other = product('HPV', {});

const start = (detection: object, isGuest = false) => {
  jest.clearAllMocks();
  const ann = person('ann', [{ ...kit('a'), ...detection }]);
  stateStore.dispatch({ type: 'CLEAR_STORE' });
  stateStore.dispatch({ type: 'SAVE_USER_INFO', userInfo: { isGuest } });
  stateStore.dispatch({
    type: 'CHANGE_CURRENT_PERSON',
    currentPersonId: 'ann',
    currentBarcode: 'a',
    currentPerson: ann,
  });
  return ann;
};

test.each([
  ['report/disease/list', earlier, earlier, false, true],
  ['usercenter/home', earlier, earlier, false, false],
  ['report/disease/list', online, earlier, false, false],
  ['report/disease/list', earlier, online, false, false],
  ['usercenter/home', online, disease, false, true],
  ['usercenter/home', online, sport, false, true],
  ['usercenter/home', online, disease, true, false],
  ['report/disease/list', earlier, other, false, false],
])('from %s to another person, case %#', (opener, before, after, isGuest, isTop) => {
  start(before, isGuest);
  const route = { key: opener, id: opener, routeName: opener };
  stack.mockReturnValue([route, { ...route, routeName: 'sct/switch' }] as never);
  switchPerson(person('bob', [after]));
  expect(stateStore.getState().user).toMatchObject({ currentPersonId: 'bob', currentBarcode: 'b' });
  expect([popToTop, pop, toast].map(({ mock }) => mock.calls.length)).toEqual(
    isTop ? [1, 0, 0] : [0, 1, 1],
  );
});

test('the caller may go its own way, and the current person stays', () => {
  const ann = start(online);
  const goOn = jest.fn();
  switchPerson(ann, goOn);
  expect(goOn).not.toHaveBeenCalled();
  switchPerson(person('bob', [online]), goOn);
  expect([goOn.mock.calls.length, pop.mock.calls.length]).toEqual([1, 0]);
});

test('own persons stand before shared ones, in the order of the service', () => {
  const shared = (id: string) => person(id, [], { share: { isShare: true } });
  const sections = initSectionListData([shared('a'), person('b'), shared('c'), person('d')]);
  expect(sections.map(({ title, data }) => [title, ...data.map(({ id }) => id)])).toEqual([
    ['我的检测人', 'b', 'd'],
    ['来自分享', 'a', 'c'],
  ]);
  expect(initSectionListData([])).toEqual([]);
});

test('detections of one product stand together, numbered products first', () => {
  const named = (name: string) => kit(name, 'GENETIC', { product: { type: 'GENETIC', name } });
  const groups = groupServices([named('b'), named('30'), named('a'), named('4'), named('b')]);
  expect(groups.map((group) => group.map(({ barcode }) => barcode))).toEqual([
    ['4'],
    ['30'],
    ['b', 'b'],
    ['a'],
  ]);
});

test.each([
  [[{ hasReport: true }], true],
  [[{ hasReport: false }], false],
  [[{ hasReport: true, barcode: 'now' }], false],
  [[{ hasReport: true, product: { type: 'GENETIC', primerIdentification: 'PCR' } }], false],
  [[{ hasReport: true, product: { type: 'HPV' } }], false],
])('%j can be browsed: %s', (detections, isShown) => {
  const kits = detections.map((one) => ({ ...kit('k'), ...one }));
  expect(hasOtherAncestry(person('p', kits as never), 'now')).toBe(isShown);
});
