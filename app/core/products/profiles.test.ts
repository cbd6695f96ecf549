import type { Detection, DetectionPerson } from '@/core/types';
import * as profiles from './profiles';

const detection = (type: string, more: Partial<Detection> & { id?: string } = {}): Detection => {
  const { id = '', product, ...rest } = more;
  return { barcode: type, ...rest, product: { id, type, name: type, ...product } };
};

const remote = (productId: string, attributes: object = {}, capabilities = ['shareable']) => ({
  productId,
  capabilities,
  attributes: {
    tabName: null,
    tabOrder: 1,
    reportHomeComponent: 'general',
    barcodePriority: 50,
    ...attributes,
  },
});

let warn: jest.SpyInstance;
beforeEach(() => {
  warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  profiles.setRemoteProfiles([]);
});

describe('resolving a profile', () => {
  test('the remote profile beats the product id, which beats the type', () => {
    const odd = detection('GENETIC', { id: '201609' });
    expect(profiles.getReportListApi(odd)).toBe('getNGSProductTypes');
    expect(profiles.supportsAncestry(odd)).toBe(false);
    profiles.setRemoteProfiles([remote('201609', {}, ['ancestry'])]);
    expect(profiles.supportsAncestry(odd)).toBe(true);
    expect(profiles.getReportListApi(odd)).toBeNull();
    expect(warn).not.toHaveBeenCalled();
  });

  test('an unknown product can do nothing and is warned about; no product is no mistake', () => {
    const unknown = detection('constructor', { id: 'x1' });
    expect(profiles.hasCapability(unknown, 'ancestry')).toBe(false);
    expect(warn).toHaveBeenCalledWith(
      '[product-profile] No profile found for productId=x1, productType=constructor, using safe default',
    );
    warn.mockClear();
    expect(profiles.resolveProfile(null).productId).toBe('');
    expect(profiles.getTabOrder({})).toBe(999);
    expect(warn).not.toHaveBeenCalled();
  });

  test('hasProfile asks both tables', () => {
    profiles.setRemoteProfiles([remote('r1')]);
    expect(profiles.hasProfile({ id: 'r1', type: 'none' })).toBe(true);
    expect(profiles.hasProfile({ id: '201605', type: 'none' })).toBe(true);
    expect(profiles.hasProfile({ id: 'none', type: 'HP' })).toBe(true);
    expect(profiles.hasProfile({ id: 'none', type: 'none' })).toBe(false);
  });
});

describe('remote profiles', () => {
  test('only complete ones are taken over, the last of an id', () => {
    profiles.setRemoteProfiles([
      remote('a', { tabOrder: 1 }),
      remote('b', { barcodePriority: undefined, tabName: undefined }),
      null,
      remote('a', { tabOrder: 2 }),
    ]);
    expect([...profiles.getRemoteProfileMap().keys()]).toEqual(['a']);
    expect(profiles.getTabOrder(detection('GENETIC', { id: 'a' }))).toBe(2);
    expect(warn.mock.calls.flat()).toEqual([
      '[product-profile] Profile for productId=b missing required attributes: tabName, barcodePriority',
      '[product-profile] Invalid profile: missing productId',
    ]);
    profiles.setRemoteProfiles({ length: 0 });
    expect(profiles.getRemoteProfileMap().size).toBe(1);
  });

  test('what a remote profile lacks is the default, not the built-in value; null is a value', () => {
    profiles.setRemoteProfiles([remote('g', { reportRoute: null })]);
    const genetic = detection('GENETIC', { id: 'g' });
    expect(profiles.getIconType(genetic)).toBeNull();
    expect(profiles.getReportRoute(genetic)).toBeNull();
    expect(profiles.getDetectionGroupField(genetic)).toBe('name');
  });

  test('submodules: the remote list, else the product’s own, else the built-in one', () => {
    const own = detection('GENETIC', {
      id: 'g',
      product: { supportSubmodules: ['sport15'] } as any,
    });
    expect(profiles.isIncludesAncestors(detection('GENETIC'))).toBe(true);
    expect(profiles.isOnlySport15(own)).toBe(true);
    profiles.setRemoteProfiles([remote('g', { supportSubmodules: ['twoCancer'] })]);
    expect(profiles.isOnlySport15(own)).toBe(false);
    expect(profiles.isIncludesDiseaseReleases(own)).toBe(true);
  });
});

test('built-in profiles share tabs as the report home expects', () => {
  const tab = (type: string) => [
    profiles.getTabKey(detection(type)),
    profiles.getTabName(detection(type)),
    profiles.getTabOrder(detection(type)),
  ];
  expect(tab('HEALTH_ANCESTRY_V3')).toEqual(['GENETIC', '遗传基因', 0]);
  expect(tab('CVD')).toEqual(['CVD', '遗传肿瘤检测|遗传性心血管检测', 3]);
  expect(tab('Y')).toEqual(['Y', null, null]);
});

describe('choosing a detection', () => {
  beforeEach(() => {
    profiles.setRemoteProfiles([
      remote('p0', { barcodePriority: 0 }),
      remote('p100', { barcodePriority: 100 }),
      remote('p999', { barcodePriority: 999 }),
    ]);
  });

  test.each([
    ['a priority of 0 comes last', [['p0'], ['p100']], 'p100'],
    ['a report beats the priority', [['p100'], ['p999', true]], 'p999'],
    [
      'equals keep their order',
      [
        ['p999', true],
        ['p0', true],
      ],
      'p999',
    ],
    ['nothing to choose from', [], ''],
  ])('%s', (_, rows, best) => {
    const list = rows.map(([id, hasReport]) =>
      detection('', { id: id as string, barcode: id as string, hasReport: !!hasReport }),
    );
    expect(profiles.getDefaultBarcode('gone', list)).toBe(best);
    expect(profiles.pickBestBy(list, () => false)).toBeNull();
  });

  test('the default barcode stays while the person has it', () => {
    const list = ['p100', 'p999'].map((id) => detection('', { id, barcode: id }));
    expect(profiles.getDefaultBarcode('p999', list)).toBe('p999');
  });
});

test('a person keeps the detections that the app can show, with their submodules filled in', () => {
  const list = [
    detection('GENETIC', { product: { supportSubmodules: [] } as any }),
    detection('S'),
    detection('UNKNOWN'),
    { barcode: 'bare' } as Detection,
    detection('HP'),
  ];
  const shown = profiles.formatPersonDetections(list);
  expect(shown.map(({ barcode }) => barcode)).toEqual(['GENETIC', 'HP']);
  expect(shown[0].product.supportSubmodules).toContain('disease');
  expect(shown[1].product.supportSubmodules).toEqual([]);
  expect(profiles.formatPersonDetections(undefined)).toEqual([]);
});

test('flat records carry the person over the detection and share nothing with it', () => {
  const person: DetectionPerson = {
    id: 'person',
    userId: 'user',
    basic: { name: '王芳', birthday: new Date(1990, 2, 5).getTime() },
    share: { isShare: true },
    detections: [
      detection('HP', { id: '7', name: 'kit', extra: { a: 1 }, product: { tags: ['x'] } } as any),
    ],
  };
  const [record] = profiles.getPersonDetections(person);
  expect(record).toMatchObject({
    id: 'person',
    barcode: 'HP',
    name: '王芳',
    fullName: '王芳',
    birthday: '1990-3-5',
    birthdayDate: person.basic.birthday,
    productId: '7',
    productType: 'HP',
    productTypeName: 'HP',
    isBind: false,
  });
  expect(record.product).toBeUndefined();
  record.extra.a = 2;
  record.tags.push('y');
  expect(person.detections[0]).toMatchObject({ extra: { a: 1 }, product: { tags: ['x'] } });
});
