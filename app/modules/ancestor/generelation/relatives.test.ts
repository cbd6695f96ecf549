import type { GeneRelationship } from '../api/relatives';
import { getFromParentsText, getLoginTimeText, getTitleText } from './detail/words';
import { calcNewRelationList, type RelationSort } from './list/calcNewRelationList';
import { toQuery } from './list/filter';

const day = 86_400_000;
const now = Date.parse('2026-01-31T12:00:00Z');
beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

const group = (list: Partial<GeneRelationship>[], sort: RelationSort) =>
  calcNewRelationList(list as GeneRelationship[], sort).map(({ key, data }) => [
    key,
    ...data.map(({ id }) => id),
  ]);

test('relatives stand in one section each, whatever their data', () => {
  const grades = ['10+', '2-3', '9+', '6-9', '5-6', 'x', '1', undefined];
  expect(
    group(
      grades.map((grade) => ({ id: String(grade), grades: grade })),
      'similarity',
    ),
  ).toEqual([
    ['三代以内', '2-3', '5-6'],
    ['三代及以上', '6-9'],
    ['五代及以上', '9+'],
    ['其他', '10+', 'x', '1', 'undefined'],
  ]);
  const ages = { week: 7, month: 7.001, all: 30, older: 30.1, unknown: undefined };
  const rows = Object.entries(ages).map(([id, age]) => ({
    id,
    createdTime: age && now - age * day,
  }));
  expect(group(rows, 'created_time')).toEqual([
    ['本周', 'week'],
    ['本月', 'month', 'all'],
    ['上个月及以前', 'older', 'unknown'],
  ]);
});

test('a whole province or city is asked for without its lower levels', () => {
  const areas = [
    ['35', '0'],
    ['35', '3501', '0'],
    ['35', '3501', '350112'],
  ].map((codes) => codes.map((code) => ({ code, name: '' })));
  expect(toQuery({ surnames: [], areas }).placeCodes).toEqual(['35', '35 3501', '35 3501 350112']);
});

test('the words about a relative', () => {
  const mother = { fromParent: 0, fromName: '陈秀兰' };
  const father = { fromParent: 1, fromName: '林建国' };
  expect(getTitleText([mother, father], 0)).toBe(
    '她和你健康报告-遗传对比中你的母亲 陈秀兰 以及父亲 林建国 都有基因关系。',
  );
  expect(getFromParentsText([father], 1)).toEqual({
    title: '你们的基因关系来自你父亲',
    explanation: '他和你健康报告-遗传对比中你的父亲 林建国 有基因关系。',
  });
  expect([2.9, 3, 29, 30].map((days) => getLoginTimeText(now - days * day))).toEqual([
    '3 天内活跃',
    '7 天内活跃',
    '1 个月内活跃',
    '1 个月前活跃',
  ]);
  expect(getLoginTimeText()).toBe('1 个月前活跃');
});
