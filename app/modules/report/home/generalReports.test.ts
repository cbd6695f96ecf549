import { environment } from '@/core/environment';
import { setRemoteProfiles } from '@/core/products/profiles';
import { fakeService } from '@/core/requests/fakeService';
import { navigator } from '@/navigation/navigator';
import { fetchGeneralReportList, openGeneralReport } from './generalReports';

const currentPerson = { id: 'p1', defaultBarcode: 'main', basic: {}, detections: [] };

const profile = (attributes: object) =>
  setRemoteProfiles([
    {
      productId: 'new',
      capabilities: [],
      attributes: {
        tabName: null,
        tabOrder: 1,
        reportHomeComponent: 'general',
        barcodePriority: 1,
        ...attributes,
      },
    },
  ] as never);

afterEach(() => {
  setRemoteProfiles([]);
  jest.restoreAllMocks();
});

it.each([
  ['HPV', 'product_types/hpv', { person_id: 'p1' }],
  ['NGS', 'product_types/ngs', { person_id: 'p1', product_id: 'x' }],
  ['CVD', 'product_types/ngs', { person_id: 'p1', product_id: 'x' }],
  ['GUT_HEALTH', 'uniformity/product_types', { person_id: 'p1', type: 'GUT_HEALTH' }],
])('asks for the samples of %s where its profile says', async (type, address, params) => {
  const service = fakeService();
  await fetchGeneralReportList({ currentPerson, detection: { product: { type, id: 'x' } } });
  expect(service.last.url.pathname).toBe(`/v3/report/${address}`);
  expect(Object.fromEntries(service.last.url.searchParams)).toMatchObject(params);
});

it('follows a profile that came later, and has no samples where none is named', async () => {
  const service = fakeService();
  const detection = { product: { type: 'LATER', id: 'new' } };
  profile({ reportListApi: 'getDeepDiseaseListByProduct' });
  await fetchGeneralReportList({ currentPerson, detection });
  expect(service.last.url.pathname).toBe('/v3/report/deep_disease');

  for (const reportListApi of ['constructor', null]) {
    profile({ reportListApi });
    const { data } = await fetchGeneralReportList({ currentPerson, detection });
    expect(data.list).toEqual([]);
  }
  expect(service.requests).toHaveLength(1);
});

it('opens the progress, the document or the page of a report', () => {
  const push = jest.spyOn(navigator, 'push').mockImplementation(() => {});
  environment.webUrl = 'https://web.example.com';
  const open = (product: object, hasReport = true) => {
    openGeneralReport({
      currentPerson,
      detection: { product },
      item: { barcode: 'b1', hasReport },
    });
    return push.mock.lastCall;
  };

  expect(open({ type: 'HPV' }, false)).toEqual(['sct/detail/sct-status', { barcode: 'b1' }]);
  expect(open({ type: 'CARRIER_SCREENING' })).toEqual([
    'v2/report/reportpdf',
    { barcode: 'b1', type: 'CARRIER_SCREENING', title: 'Selvora检测报告' },
  ]);
  profile({ tabName: 'HPV分型检测' });
  expect(open({ id: 'new' })?.[1]).toMatchObject({ title: 'HPV分型检测报告' });
  profile({ reportRoute: '/report/new', hideAppTabBar: true });
  expect(open({ id: 'new', reportType: 'a b' })).toEqual([
    'report/detail/webview',
    {
      webUri:
        'https://web.example.com/report/new?app_barcode=main&detection_barcode=b1&report_type=a%20b&hideAppTabBar=true',
      headerConfig: { middle: { type: 'avatarText' } },
    },
  ]);
});
