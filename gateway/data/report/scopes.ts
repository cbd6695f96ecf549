import { kits } from '../persons';
import type { ProductName } from '../products';
import { itemsOf, type ReportModule, reportItems } from './items';

/** The items of a module by name, or the first so many. */
type Scope = Partial<Record<ReportModule, string[] | number>>;

/** What a product looks at; one that isn't here looks at everything. */
const scopes: Partial<Record<ProductName, Scope>> = {
  growth: { fitness: 10, nutrition: 12, trait: 14 },
  sport: { fitness: 10, trait: 5, disease: ['骨质疏松', '高血压', '静脉血栓'] },
  fitness: { fitness: 15 },
  pregnancy: { pregnancy: 3 },
  commonDiseases: { disease: 12 },
  threeHighs: { disease: ['2 型糖尿病', '高血压', '高脂血症'] },
  twoCancers: { disease: ['乳腺癌', '宫颈癌'] },
  cardiacArrest: { disease: ['长 QT 综合征', 'Brugada 综合征', '冠心病'] },
};

const products = new Map(kits().map(({ barcode, product }) => [barcode, product]));

export const itemsInScope = (barcode: string, module: ReportModule) => {
  const scope = scopes[products.get(barcode) ?? 'genetic'];
  if (!scope) return itemsOf(module);
  const wanted = scope[module] ?? 0;
  if (typeof wanted === 'number') return itemsOf(module).slice(0, wanted);
  return reportItems.filter((item) => item.module === module && wanted.includes(item.name));
};
