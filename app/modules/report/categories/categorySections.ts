import { CVD_PRODUCT_ID, reportConstants, TUMOR_PRODUCT_ID } from '@/core/products/products';
import { getRefProductMainId } from '@/core/products/profiles';
import type { Detection } from '@/core/types';
import type { CategoryReportItem, DeepTest, ReportCategory, SubCategory } from './types';

export interface CategorySection extends Omit<SubCategory, 'items'> {
  key: string;
  data: CategoryReportItem[];
}

const deepTest = (itemId: string, entryConfig: DeepTest): CategoryReportItem => ({
  itemId,
  extras: { entryConfig },
});

const tumorTest = deepTest('NGS', {
  title: '遗传性肿瘤',
  subtitle: '深度检测',
  desc: '筛查20种癌症',
  tags: ['胃肠癌', '乳腺癌', '前列腺癌...'],
  icon: 'ic_72_tumor',
});

const heartTest = deepTest('CVD', {
  title: '遗传性心血管疾病',
  subtitle: '深度检测',
  desc: '15种心血管疾病',
  tags: ['心源性猝死', '心肌病', '心律不齐...'],
  icon: 'ic_72_heart',
});

/** Bought by itself, or as a part of the person's main product. */
const owns = (detections: Detection[], productId: string) =>
  detections.some((detection) => {
    if (detection.product.id === productId) return true;
    const mainId = getRefProductMainId(detection);
    const parts = (detection.product.refProducts ?? []).map(({ id }) => id);
    return !!mainId && parts.includes(mainId) && parts.includes(productId);
  });

/** The sections of a category, with an offer where the person lacks the deep test of a subject. */
export const toSections = (
  category: ReportCategory,
  detections: Detection[] = [],
): CategorySection[] => {
  const { categoryType, categories = [], items = [] } = category;
  if (categoryType === reportConstants.categoryType.items) {
    return items.length > 0 ? [{ key: 'items', data: items }] : [];
  }
  if (categoryType !== reportConstants.categoryType.categories) return [];

  return categories
    .map(({ items: own, ...section }, index) => {
      const data = [...(own ?? [])];
      if (section.name === '遗传性肿瘤' && !owns(detections, TUMOR_PRODUCT_ID)) {
        data.push(tumorTest);
      }
      const isLast = index === categories.length - 1;
      if (category.name === '疾病风险' && isLast && !owns(detections, CVD_PRODUCT_ID)) {
        data.push(heartTest);
      }
      return { ...section, key: String(index), data };
    })
    .filter(({ data }) => data.length > 0);
};
