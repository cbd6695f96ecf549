import type { World } from '../../world';
import { picture, scene, type Topic } from '../pictures';
import { itemsOf, type ReportItem } from './items';
import { stateOf } from './lists';
import { nutrientGenes } from './nutrientRecord';
import { describeText, type ItemText } from './place';
import { nutrientOf, resultOf } from './results';

interface PregnancyNutrient extends ItemText {
  topic: Topic;
  /** How much to take in each part of a pregnancy, with a usual and with a higher need. */
  amounts: [period: string, usual: string, more: string][];
  advice: string;
  theory: string;
}

const nutrients: Record<string, PregnancyNutrient> = {
  叶酸: {
    topic: 'broccoli',
    englishName: 'Folate',
    description: '叶酸帮助宝宝的神经管在怀孕头四周闭合，所以要在备孕时就开始补充。',
    amounts: [
      ['备孕与早期', '每天 400 微克', '每天 800 微克'],
      ['中期', '每天 400 微克', '每天 600 微克'],
      ['晚期', '每天 400 微克', '每天 600 微克'],
    ],
    advice: '多吃深绿色蔬菜、豆类和柑橘，并按下面的量服用叶酸片。',
    theory:
      '<p>食物中的叶酸要经过几步才能变为身体可用的形式。MTHFR 酶负责最后一步，它的活性因基因型而异：AG 型约为 GG 型的 65%，AA 型约为 30%。</p>',
    article: [
      '为什么备孕时就要吃叶酸',
      'pregnancy',
      '宝宝的神经管在受孕后第 28 天左右闭合，这时很多妈妈还不知道自己怀孕了。提前三个月开始补充，能使神经管缺陷减少约七成。',
    ],
    references: [
      [
        'van der Put NM 等. ',
        'Mutated methylenetetrahydrofolate reductase as a risk factor for spina bifida. ',
        'Lancet, 1995, 346: 1070-1071.',
      ],
    ],
  },
  DHA: {
    topic: 'meal',
    englishName: 'Docosahexaenoic Acid',
    description: 'DHA 是大脑和视网膜的组成部分。怀孕的最后三个月，宝宝需要得最多。',
    amounts: [
      ['早期', '每天 200 毫克', '每天 200 毫克'],
      ['中期', '每天 200 毫克', '每天 300 毫克'],
      ['晚期', '每天 200 毫克', '每天 300 毫克'],
    ],
    advice: '每周吃两到三次三文鱼、鲈鱼等含汞较低的鱼，不吃鱼可以选择藻油。',
    theory:
      '<p>身体能把植物油中的 α-亚麻酸转化为 DHA，但效率很低。FADS1 和 ELOVL2 基因影响其中的两步。</p>',
    article: [
      '孕期怎样放心吃鱼',
      'meal',
      '选小的、吃草的或养殖的鱼，避开鲨鱼、剑鱼和大型金枪鱼。彻底做熟，不吃生鱼片。',
    ],
    references: [
      [
        'Xie L, Innis SM. ',
        'Genetic variants of the FADS1 FADS2 gene cluster are associated with altered (n-6) and (n-3) essential fatty acids in plasma and erythrocyte phospholipids in women during pregnancy and in breast milk during lactation. ',
        'Journal of Nutrition, 2008, 138: 2222-2228.',
      ],
    ],
  },
  钙: {
    topic: 'milk',
    englishName: 'Calcium',
    description: '宝宝的骨骼需要约 30 克钙。吃得不够时，身体会从妈妈的骨骼中取用。',
    amounts: [
      ['早期', '每天 800 毫克', '每天 1000 毫克'],
      ['中期', '每天 1000 毫克', '每天 1200 毫克'],
      ['晚期', '每天 1000 毫克', '每天 1200 毫克'],
    ],
    advice: '每天 500 毫升牛奶或酸奶，加上豆腐和绿叶菜，并常晒太阳。',
    theory:
      '<p>维生素 D 打开肠道吸收钙的通道，VDR 基因编码接收它的受体。CASR 基因则调节血液中钙的多少。</p>',
    article: [
      '小腿抽筋就是缺钙吗',
      'milk',
      '不一定。孕中期以后的抽筋也可能来自疲劳或受凉。睡前拉伸小腿，白天少久站，症状仍然明显时请告诉产检医生。',
    ],
    references: [
      [
        "O'Seaghdha CM 等. ",
        'Common variants in the calcium-sensing receptor gene are associated with total serum calcium levels. ',
        'Human Molecular Genetics, 2010, 19: 4296-4303.',
      ],
    ],
  },
};

const needsMore = (barcode: string, item: ReportItem) =>
  ['raised', 'slight'].includes(resultOf(barcode, item).tone);

const demandOf = (barcode: string, item: ReportItem) =>
  resultOf(barcode, item).text.replace('需求', '');

const amountsOf = (barcode: string, item: ReportItem) =>
  nutrients[item.name].amounts.map(([name, usual, more]) => ({
    name,
    value: needsMore(barcode, item) ? more : usual,
  }));

/** Everything that a report says about a nutrient in pregnancy. */
export const pregnancyRecord = (barcode: string, item: ReportItem) => {
  const { advice, theory, ...text } = nutrients[item.name];
  return {
    ...describeText(item.name, text),
    result: demandOf(barcode, item),
    suggest: needsMore(barcode, item)
      ? `你比大多数人更需要${item.name}。${advice}`
      : `你的基因没有增加对${item.name}的需求。${advice}`,
    detailSuggest: { name: '建议摄入量', value: amountsOf(barcode, item) },
    theory,
    genes: nutrientGenes(barcode, nutrientOf(item)),
  };
};

export const PREGNANCY_CLASS = '5902bf2f0cf2b3003253da10';

export const pregnancyClass = (world: World, barcode: string) => {
  const items = itemsOf('pregnancy');
  return {
    id: PREGNANCY_CLASS,
    chineseName: '孕期营养',
    description:
      '怀孕时需要更多的营养，需要多少因人而异。下面是根据你的基因给出的建议，请与产检医生一起决定怎样补充。',
    showShelfIds: items.map(({ id }) => id),
    items: items.map((item) => ({
      id: item.id,
      name: item.name,
      value: demandOf(barcode, item),
      undetected: stateOf(world, barcode, item).undetected,
      unDetection: 0,
      icon: scene(nutrients[item.name].topic, 'square'),
    })),
    advices: ['早期', '中期', '晚期'].map((name, index) => ({
      icon: picture(`group/${encodeURIComponent(`孕${name}`)}`),
      name,
      value: items.map((item) => ({
        name: item.name,
        value: amountsOf(barcode, item)[index].value,
      })),
    })),
  };
};
