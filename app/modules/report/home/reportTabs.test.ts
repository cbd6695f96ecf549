import { setRemoteProfiles } from '@/core/products/profiles';
import type { Detection } from '@/core/types';
import { getHomeKind, getReportTabs } from './reportTabs';

const detection = (type: string, id: string, rest: object = {}, hasReport = true) =>
  ({ barcode: `${type}-${id}`, hasReport, product: { type, id, name: '', ...rest } }) as Detection;

const tabsOf = (...detections: Detection[]) => getReportTabs({ detections });
const labelsOf = (...detections: Detection[]) => tabsOf(...detections).map((tab) => tab.tabLabel);

const gene = detection('GENETIC', '201573');
const expansion = detection('PCR_HEALTHY_EXPAND', '201590');
const paternal = detection('Y', '201566');
const tumor = detection('NGS', '201605', { name: '遗传性肿瘤' });
const stomach = detection('HP', '201584');

afterEach(() => setRemoteProfiles([]));

it.each([
  ['nothing', [], []],
  ['paternal lines alone', [paternal, detection('PCR_Y', '201567')], []],
  ['two generations of gene report', [detection('HEALTH_ANCESTRY_V3', '1'), gene], ['遗传基因']],
  ['an expansion pack beside a gene report', [expansion, gene], ['遗传基因']],
  ['an expansion pack of its own', [paternal, expansion], ['生活健康升级包']],
  [
    'the products in their order',
    [stomach, tumor, gene],
    ['遗传基因', '遗传性肿瘤', '胃幽门螺旋杆菌'],
  ],
  ['one product twice', [tumor, tumor], ['遗传性肿瘤']],
  [
    'two products of a type',
    [tumor, detection('NGS', '7', { name: '其他' })],
    ['遗传性肿瘤', '其他'],
  ],
  ['a product without a name', [detection('NGS', '7')], []],
])('makes tabs for %s', (_, detections, labels) => {
  expect(labelsOf(...detections)).toEqual(labels);
});

it('says where each tab leads', () => {
  const [first, second] = tabsOf(tumor, detection('HEALTH_ANCESTRY_V3', '1', { reportType: 'x' }));
  expect(first).toEqual({
    tabType: 'GENETIC',
    tabLabel: '遗传基因',
    productType: 'HEALTH_ANCESTRY_V3',
    productId: '1',
    reportType: 'x',
  });
  expect(second.tabType).toBe('NGS-201605');
  expect([first, second].map(getHomeKind)).toEqual(['gene', 'general']);
});

it('leaves the parts of a reported bundle to the bundle, and the person as it was', () => {
  setRemoteProfiles([
    {
      productId: 'bundle',
      capabilities: [],
      attributes: {
        tabName: '套装',
        tabOrder: 20,
        reportHomeComponent: 'general',
        barcodePriority: 1,
        refProductMainId: '201573',
      },
    } as never,
  ]);
  const refProducts = ['201573', '201605', '201584'].map((id) => ({ id }));
  const bundle = (hasReport: boolean) => detection('SET', 'bundle', { refProducts }, hasReport);
  const detections = [bundle(true), { ...stomach, hasReport: false }, tumor, gene];
  const before = structuredClone(detections);

  expect(labelsOf(...detections)).toEqual(['遗传基因', '套装']);
  expect(detections).toEqual(before);
  expect(labelsOf(bundle(false), stomach)).toEqual(['胃幽门螺旋杆菌', '套装']);
});
