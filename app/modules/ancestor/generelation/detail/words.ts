import { dayLength } from '@/core/utils';
import type { ParentSide } from '../../api/relatives';

export const pronounOf = (sex?: number) => (sex === 0 ? '她' : '他');

export const parentOf = ({ fromParent }: ParentSide) => (fromParent === 0 ? '母亲' : '父亲');

const nameParent = (side: ParentSide) => [parentOf(side), side.fromName].filter(Boolean).join(' ');

const relationTo = (sex: number | undefined, parents: string, all = '') =>
  `${pronounOf(sex)}和你健康报告-遗传对比中你的${parents} ${all}有基因关系。`;

/** Through whom a relative is related, in one sentence. */
export const getTitleText = (sides: ParentSide[], sex?: number) => {
  if (sides.length === 2) return relationTo(sex, sides.map(nameParent).join(' 以及'), '都');
  return sides.length === 1 ? relationTo(sex, nameParent(sides[0])) : '';
};

export const getFromParentsText = (sides: ParentSide[], sex?: number) =>
  sides.length === 2
    ? {
        title: `${pronounOf(sex)}和你的父母都有基因关系`,
        explanation: relationTo(sex, sides.map(nameParent).join('、'), '都'),
      }
    : {
        title: `你们的基因关系来自你${parentOf(sides[0])}`,
        explanation: relationTo(sex, nameParent(sides[0])),
      };

export const getLoginTimeText = (loginDate?: number) => {
  const days = (Date.now() - (loginDate ?? Number.NaN)) / dayLength;
  if (days < 3) return '3 天内活跃';
  if (days < 7) return '7 天内活跃';
  return days < 30 ? '1 个月内活跃' : '1 个月前活跃';
};
