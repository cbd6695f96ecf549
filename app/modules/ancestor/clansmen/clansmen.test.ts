import { type ClanRelation, readDistribution } from '../api/clansmen';
import { formatPlace, isFiltered, noFilter, toBody } from './filter';
import { formatGeneOriginData } from './sections';

const day = 86_400_000;
const area = (name: string, code = name) => ({ name, code });
const row = (name: string, rest: Partial<ClanRelation>): ClanRelation => ({
  barcode: name,
  name,
  commonAncestorYear: 0,
  ...rest,
});
const shapeOf = (list: ClanRelation[], sort: string) =>
  formatGeneOriginData(list, sort).map(({ key, data }) => [key, data.map(({ name }) => name)]);

it('cuts the clansmen by the time to their ancestor or since they were found', () => {
  const list = [
    row('a', { commonAncestorYear: 2501, reportProduceTime: Date.now() - 3.5 * day }),
    row('b', { commonAncestorYear: 2500, reportProduceTime: Date.now() + day }),
    row('c', { commonAncestorYear: undefined as never }),
    row('d', { commonAncestorYear: 16_500, reportProduceTime: Date.now() - 40 * day }),
  ];
  expect(shapeOf(list, 'COMMON_ANCESTOR_YEAR_ASC')).toEqual([
    ['2500 年内', ['b']],
    ['5000 年内', ['a']],
    ['16500 年内', ['d']],
    ['16500 年以上', ['c']],
  ]);
  expect(shapeOf(list, 'DISCOVERY_TIME_ASC')).toEqual([
    ['3天内', ['b']],
    ['7天内', ['a']],
    ['1个月以前', ['c', 'd']],
  ]);
});

it('asks for places by their codes, and names them in short', () => {
  const beijing = [area('北京市', '11'), area('市辖区', '1101'), area('全部', '0')];
  const search = { ...noFilter, nativePlaces: [beijing, [area('福建省', '35')]] };
  expect(toBody(search).birthplaceCodes).toEqual([
    { provinceCode: '11', cityCode: '1101', districtCode: '0' },
    { provinceCode: '35' },
  ]);
  expect(toBody(noFilter).birthplaceCodes).toBeUndefined();
  expect(formatPlace(beijing)).toBe('北京市');
  expect(formatPlace([area('重庆市'), area('市辖区'), area('渝中区')])).toBe(
    '重庆市 市辖区 渝中区',
  );
  expect([search, { ...noFilter, includeDownstream: false }, noFilter].map(isFiltered)).toEqual([
    true,
    true,
    false,
  ]);
});

it('bears a distribution without names or shares', () => {
  const lists = {
    provinceDistributions: [{ province: '福建省' }, { ratio: 0.2 }],
    surnameProportions: [{ surname: '林' }, { surname: '陈', ratio: 0.1 }, {}],
  };
  expect(readDistribution(lists as never)).toEqual({
    provinceDistributions: [{ province: '福建省', ratio: 0 }],
    surnameProportions: [{ surname: '陈', ratio: 0.1 }],
  });
  expect(readDistribution()).toEqual({ provinceDistributions: [], surnameProportions: [] });
});
