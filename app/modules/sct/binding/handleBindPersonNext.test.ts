import { setCheckProgressInfo } from '@/core/api/sampleActions';
import { alertService } from '@/core/overlays/alertService';
import { toastService } from '@/core/overlays/toastService';
import { fakeService } from '@/core/requests/fakeService';
import type { BindStepConfig, CheckProgressInfo } from '@/core/sampleTypes';
import { stateStore } from '@/core/state/store';
import { sctStore } from '@/core/stores/SctStore';
import { navigator } from '@/navigation/navigator';
import { choosePerson, startKit } from './bindingData';
import { handleBindPersonNext } from './handleBindPersonNext';

const alert = jest.spyOn(alertService, 'alert').mockImplementation(() => {});
const toast = jest.spyOn(toastService, 'show').mockImplementation(() => {});
const push = jest.spyOn(navigator, 'push').mockImplementation(() => {});
const top = jest.spyOn(navigator, 'getCurrentRouteStack');

const known = {
  id: 'p1',
  basic: { name: '林建国', sex: 1, surname: '林', nation: '满族', birthplace: '福建省' },
};
let service: ReturnType<typeof fakeService>;

beforeEach(() => {
  jest.clearAllMocks();
  top.mockReturnValue([{ routeName: 'sct/barcode', key: 'barcode' }]);
  service = fakeService();
  sctStore.resetBindingSctData();
  startKit('800-0000-0001', 'GENETIC');
});

const know = (fields: (string | BindStepConfig)[], rest: CheckProgressInfo = {}) => {
  const configs = fields.map((field) => (typeof field === 'string' ? { field } : field));
  stateStore.dispatch(setCheckProgressInfo({ configs, ...rest }));
};
const opened = () => push.mock.calls.map(([route]) => route);

test('opens nothing without the list of steps, and does not skip an unknown one', async () => {
  stateStore.dispatch(setCheckProgressInfo({}));
  await handleBindPersonNext({ currentField: 'instructions' });
  expect(toast).toHaveBeenCalledTimes(1);

  know(['voiceConsent', 'authorize']);
  await handleBindPersonNext({ nextIndex: 0 });
  await new Promise((resolve) => setTimeout(resolve));
  expect(alert).toHaveBeenCalledTimes(1);
  expect(opened()).toEqual([]);
});

test.each([
  [false, null, 'usercenter/authorize'],
  [false, 5, 'sct/bind/select-collect-date'],
  [true, null, 'sct/bind/select-collect-date'],
  [null, undefined, 'sct/bind/select-collect-date'],
])('collected %s on day %s leads to %s', async (collected, collectDate, route) => {
  know(['collected', 'collectDate', 'authorize']);
  sctStore.setBindingSctData({ collected, collectDate });
  await handleBindPersonNext({ currentField: 'collected' });
  expect(opened()).toEqual([route]);
});

test('the checks of a kit as steps of their own show only where there is something to check', async () => {
  const checks = ['replace', 'upgrade', 'coupleCheck'];
  know(checks);
  await handleBindPersonNext({ nextIndex: 0 });
  expect(opened()).toEqual(['sct/bind/check']);

  push.mockClear();
  const offer = { fromId: '1', toId: '2', fromName: '', toName: '' };
  const coupleBarcode = { barcode: 'b', sex: 0 };
  know(checks, { upgradeExperimentOptions: [offer], coupleBarcode });
  await handleBindPersonNext({ nextIndex: 0 });
  const params = (): any => push.mock.lastCall?.[1];
  await params().callback();
  await params().defaultCallback();
  expect(opened()).toEqual(['sct/bind/upgrade-check', 'sct/bind/couple-check', 'sct/bind/check']);
});

const persons = [{ persons: [known] }];
test.each([
  ['persons', { code: 0, data: { bindablePersons: persons } }, 'sct/person-select', 'p1'],
  ['nobody', { code: 0, data: { bindablePersons: [] } }, 'sct/bind/username', null],
  ['a failure', { code: 5000 }, 'sct/bind/username', null],
])('with %s to choose from', async (_, body, route, personId) => {
  know([{ field: 'person', configs: [{ field: 'name' }, { field: 'surname' }] }]);
  choosePerson(known, true);
  sctStore.setBindingSctData({ authorize: 1, appellation: 'father' });
  service.answer = () => ({ body });
  await handleBindPersonNext({ nextIndex: 0 });
  expect(opened()).toEqual([route]);
  expect(sctStore.bindingSctData.personId).toBe(personId);
  if (personId) return;
  // The steps begin with what was known; what none of them asks for is gone.
  expect(sctStore.bindingSctData).toMatchObject({
    useOldSample: false,
    authorize: 0,
    appellation: undefined,
    name: '林建国',
    surname: '林',
    nation: '',
    birthplace: '',
    sex: null,
  });
});

test('a reply for a screen that was left opens nothing', async () => {
  know([{ field: 'person' }]);
  service.answer = () => {
    top.mockReturnValue([{ routeName: 'feed/home', key: 'home' }]);
    return { body: { code: 0, data: { bindablePersons: persons } } };
  };
  await handleBindPersonNext({ nextIndex: 0 });
  expect(opened()).toEqual([]);
});

test('consents go with no other kit, what was typed stays', () => {
  const answers = {
    name: '小满',
    appellation: 'children',
    personId: 'p1',
    authorize: 1,
    researchAgree: true,
    openAncestryFunction: true,
    coupleConfirmed: true,
    upgradeExperimentMapping: { 1: '2' },
    collectDate: 5,
  };
  sctStore.setBindingSctData(answers);
  startKit('800-0000-0001', 'GENETIC');
  expect(sctStore.bindingSctData).toMatchObject(answers);

  startKit('800-0000-0002', 'HP');
  expect(sctStore.bindingSctData).toMatchObject({
    barcode: '800-0000-0002',
    productType: 'HP',
    name: '小满',
    appellation: 'children',
    personId: null,
    authorize: 0,
    researchAgree: undefined,
    openAncestryFunction: undefined,
    coupleConfirmed: false,
    upgradeExperimentMapping: undefined,
    collectDate: undefined,
  });
});

test('names of a place never stand beside the codes of another', () => {
  sctStore.setBindingSctData({ birthplace: '浙江省', birthplaceCode: '33' });
  choosePerson(known, false);
  expect(sctStore.bindingSctData).toMatchObject({ birthplace: '福建省', birthplaceCode: '' });
});
