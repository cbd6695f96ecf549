import { picture } from '../../data/pictures';
import { describeItem, groupsOf, listOf, overviewOf } from '../../data/report/lists';
import type { Family } from '../../family';
import { fail } from '../../reply';

const groupColors = [
  ['#6f8df7', '#4a63d9'],
  ['#35b8a6', '#1c8f86'],
  ['#f2a65a', '#dd7a2f'],
  ['#a684ea', '#7757d6'],
];

/** Products that hold a drug's substance. */
const brands: Record<string, string[]> = {
  华法林: ['华法林钠片'],
  氯吡格雷: ['硫酸氢氯吡格雷片'],
  辛伐他汀: ['辛伐他汀片', '依折麦布辛伐他汀片'],
  布洛芬: ['布洛芬缓释胶囊', '布洛芬混悬液', '复方布洛芬片'],
  可待因: ['磷酸可待因片', '复方磷酸可待因溶液'],
  对乙酰氨基酚: ['对乙酰氨基酚片', '氨酚伪麻美芬片', '复方氨酚烷胺片'],
  二甲双胍: ['盐酸二甲双胍片', '二甲双胍缓释片'],
  阿莫西林: ['阿莫西林胶囊', '阿莫西林克拉维酸钾片'],
};

/** The lists of the modules, in both generations. */
const lists: Family = ({ get, world }) => {
  const reported = (account: Parameters<typeof world.kitFor>[0], barcode: string | undefined) => {
    const kit = world.kitFor(account, barcode);
    if (kit.stage !== 'reported') fail(2200, '报告尚未发布');
    return kit.barcode;
  };

  get('/v3/report/disease/overview', ({ account, query }) => {
    const barcode = reported(account, query.barcode);
    return {
      list: listOf(world, barcode, 'disease'),
      overview: overviewOf(world, barcode, 'disease'),
    };
  });

  for (const module of ['inherit', 'nutrition', 'trait'] as const) {
    get(`/v3/report/${module}`, ({ account, query }) => ({
      list: listOf(world, reported(account, query.barcode), module),
    }));
  }

  get('/v4/report/trait/class', ({ account, query }) => {
    const barcode = reported(account, query.barcode);
    return {
      list: groupsOf(barcode, 'trait').map(({ name, items }, index) => ({
        id: `trait-${index}`,
        name,
        icon: picture(`group-card/${encodeURIComponent(name)}`),
        startColor: groupColors[index % groupColors.length][0],
        endColor: groupColors[index % groupColors.length][1],
        items: items.map((item) => describeItem(world, barcode, item)),
      })),
    };
  });

  get('/v3/report/drug/class', ({ account, query }) => ({
    list: groupsOf(reported(account, query.barcode), 'drug').map(({ name, items }, index) => ({
      id: `drug-${index}`,
      name,
      total: items.length,
    })),
  }));

  get('/v3/report/drug/class/:name', ({ account, params, query }) => {
    const barcode = reported(account, query.barcode);
    const group = groupsOf(barcode, 'drug').find(({ name }) => name === params.name);
    if (!group) return fail(2013, '没有这一类药物');
    return {
      list: group.items.map((item) => ({
        ...describeItem(world, barcode, item),
        commonDrug: brands[item.name] ?? [],
      })),
    };
  });
};

export default lists;
