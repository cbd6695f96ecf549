import type { World } from '../../world';
import { products } from '../products';
import { diseasesFor, isComing } from './drugClasses';
import { drugs } from './drugs';
import type { ReportModule } from './items';
import { stateOf } from './lists';
import { itemsIn } from './results';

/** The modules whose items can be found, each with the name by which the app knows its pages. */
const categories: [ReportModule, category: string][] = [
  ['disease', '遗传风险'],
  ['drug', '药物反应'],
  ['nutrition', '营养需求'],
  ['trait', '体质特征'],
  ['inherit', '遗传变异携带'],
  ['fitness', '新运动健身'],
  ['cancer', '遗传性肿瘤'],
];

/** Everything that the search of a report finds. */
export const searchItems = (world: World, barcode: string) => {
  const kit = world.kits.find((one) => one.barcode === barcode);
  const isOnline = !!kit && products[kit.product].isOnlineProduct;
  return categories.flatMap(([module, category]) =>
    itemsIn(barcode, module).map((item) => ({
      id: item.id,
      name: item.name,
      category: module === 'cancer' && isOnline ? 'tumor' : category,
      className: category,
      other: module === 'drug' ? diseasesFor(item.name).map(({ diseaseName }) => diseaseName) : [],
      classify: module === 'drug' ? drugs[item.name].brands : [],
      undetected: stateOf(world, barcode, item).undetected === 1,
      toBeOnline: isOnline && isComing(item),
    })),
  );
};
