import { dayLength } from '@/core/utils';
import type { ClanRelation } from '../api/clansmen';

export const clanSorts = {
  COMMON_ANCESTOR_YEAR_ASC: '按共祖时间',
  DISCOVERY_TIME_ASC: '按发现时间',
};

export type ClanSort = keyof typeof clanSorts;

type Band = [title: string, most: number];

const days: Band[] = [
  ['3天内', 3],
  ['7天内', 7],
  ['1个月内', 30],
  ['1个月以前', Number.POSITIVE_INFINITY],
];

const years: Band[] = [
  ['2500 年内', 2500],
  ['5000 年内', 5000],
  ['10000 年内', 10_000],
  ['16500 年内', 16_500],
  ['16500 年以上', Number.POSITIVE_INFINITY],
];

/** Cuts a list into titled sections by its order. What has no value comes last. */
export const formatGeneOriginData = (list: ClanRelation[], sort: string) => {
  const isByYear = sort === 'COMMON_ANCESTOR_YEAR_ASC';
  const bands = isByYear ? years : days;
  const measureOf = ({ commonAncestorYear, reportProduceTime = Number.NaN }: ClanRelation) =>
    isByYear ? Number(commonAncestorYear) : (Date.now() - reportProduceTime) / dayLength;
  const bandOf = (row: ClanRelation) =>
    bands.find(([, most]) => measureOf(row) <= most) ?? bands[bands.length - 1];
  return bands
    .map((band) => ({ key: band[0], data: list.filter((row) => bandOf(row) === band) }))
    .filter(({ data }) => data.length > 0);
};
