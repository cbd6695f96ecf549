import { environment } from '@/core/environment';
import { setRemoteProfiles } from '@/core/products/profiles';
import { fakeService } from '@/core/requests/fakeService';
import type { Detection } from '@/core/types';
import { advancedEntries, getPurchaseAddress, getVisibleEntries } from './advancedEntries';

const service = fakeService();
const allTags = ['ngs_x', 'cvd_x', 'diabetes_reuse_sample', 'flagship'];

const detection = (id: string, rest: object = {}, hasReport = true): Detection => ({
  barcode: id,
  hasReport,
  product: { id, type: '', name: '', ...rest },
});

/** Includes the tests for tumours and the heart. */
const bundle = (hasReport?: boolean) =>
  detection(
    'bundle',
    { refProducts: ['main', '201605', '201609'].map((id) => ({ id })) },
    hasReport,
  );

beforeEach(() => {
  service.requests.length = 0;
  service.answer = ({ body = '' }) => {
    const list = JSON.parse(body).tagOrIds.map((commodityTag: string) => ({ commodityTag }));
    return { body: { code: 0, data: { list } } };
  };
  setRemoteProfiles([
    {
      productId: 'bundle',
      capabilities: [],
      attributes: {
        tabName: null,
        tabOrder: 1,
        reportHomeComponent: 'general',
        barcodePriority: 1,
        refProductMainId: 'main',
      },
    },
  ]);
});

test.each<[string, Detection[], string[], string[] | undefined]>([
  ['nothing', [], ['NGS', 'CVD', 'DIABETES', 'WGS_FLAGSHIP'], allTags],
  [
    'one of them',
    [detection('201609')],
    ['NGS', 'DIABETES', 'WGS_FLAGSHIP'],
    ['ngs_x', ...allTags.slice(2)],
  ],
  ['a bundle', [bundle()], ['NGS', 'CVD', 'DIABETES', 'WGS_FLAGSHIP'], allTags.slice(2)],
  ['a bundle in the laboratory', [bundle(false)], ['DIABETES', 'WGS_FLAGSHIP'], allTags.slice(2)],
  ['everything', [bundle(), detection('202601'), detection('202602')], ['NGS', 'CVD'], undefined],
])('who has %s is offered the rest', async (_, detections, shown, asked) => {
  const entries = await getVisibleEntries({ detections });
  expect(entries.map(({ key }) => key)).toEqual(shown);
  expect(service.requests.map(({ body = '' }) => JSON.parse(body).tagOrIds)).toEqual(
    asked ? [asked] : [],
  );
});

test('without the shop only what the person has is left', async () => {
  service.answer = () => ({ status: 500, body: { code: 5000 } });
  expect((await getVisibleEntries({ detections: [bundle()] })).map(({ key }) => key)).toEqual([
    'NGS',
    'CVD',
  ]);
});

test('the shop learns the product, its campaign if there is one, and where the buyer comes from', () => {
  environment.webUrl = 'https://web.example.com';
  const [tumor, , , genome] = advancedEntries.map(getPurchaseAddress);
  const rest = 'hideModal=true&traces={"scene":"report_v2_home"}';
  expect(tumor).toBe(
    `https://web.example.com/webview/ltv?commodityId=ngs_x&activityTag=cvd_x&${rest}`,
  );
  expect(genome).toBe(`https://web.example.com/webview/ltv?commodityId=flagship&${rest}`);
});
