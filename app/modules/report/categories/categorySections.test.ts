import { CVD_PRODUCT_ID, TUMOR_PRODUCT_ID } from '@/core/products/products';
import { setRemoteProfiles } from '@/core/products/profiles';
import { kit } from '@/core/state/testPersons';
import { toSections } from './categorySections';
import type { ReportCategory } from './types';

const items = [{ itemId: '1' }];
const owning = (id: string) => kit('a1', 'NGS', { product: { id, type: 'NGS', name: '' } });

const idsOf = (category: ReportCategory, ...detections: ReturnType<typeof kit>[]) =>
  toSections(category, detections).map(({ data }) => data.map(({ itemId }) => itemId).join());

const risks = (...names: string[]): ReportCategory => ({
  name: '疾病风险',
  categoryType: 'CATEGORIES',
  categories: names.map((name) => ({ name, items })),
});

test('sections are the sub-categories with rows, one list, or none', () => {
  const categories = [
    { name: 'A', items },
    { name: 'B', items: [] },
    { name: 'C', hidden: true, items },
  ];
  expect(toSections({ categoryType: 'CATEGORIES', categories })).toMatchObject([
    { name: 'A' },
    { name: 'C', hidden: true },
  ]);
  expect(toSections({ categoryType: 'ITEMS', items, categories })).toEqual([
    { key: 'items', data: items },
  ]);
  expect(toSections({ categoryType: 'DEEP_LINK', items, categories })).toEqual([]);
});

test('a deep test is offered to those who lack it', () => {
  const tumors: ReportCategory = {
    categoryType: 'CATEGORIES',
    categories: [{ name: '遗传性肿瘤' }, { name: '其他', items }],
  };
  expect(idsOf(tumors)).toEqual(['NGS', '1']);
  expect(idsOf(tumors, owning(TUMOR_PRODUCT_ID))).toEqual(['1']);

  expect(idsOf(risks('心脏', '大脑'))).toEqual(['1', '1,CVD']);
  expect(idsOf(risks('心脏', '大脑'), owning(CVD_PRODUCT_ID))).toEqual(['1', '1']);
  expect(idsOf({ ...risks('心脏'), name: '其他' })).toEqual(['1']);
});

test('a deep test counts as owned when it is part of the main product', () => {
  setRemoteProfiles([
    {
      productId: 'set',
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
  const bundle = (...ids: string[]) =>
    kit('a1', 'SET', {
      product: { id: 'set', type: 'SET', name: '', refProducts: ids.map((id) => ({ id })) },
    });
  expect(idsOf(risks('心脏'), bundle('main', CVD_PRODUCT_ID))).toEqual(['1']);
  expect(idsOf(risks('心脏'), bundle(CVD_PRODUCT_ID))).toEqual(['1,CVD']);
  setRemoteProfiles([]);
});
