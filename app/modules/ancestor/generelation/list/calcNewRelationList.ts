import { dayLength } from '@/core/utils';
import type { GeneRelationship } from '../../api/relatives';

export interface RelationSection {
  key: string;
  data: GeneRelationship[];
}

const gradeSection = ({ grades }: GeneRelationship) => {
  const steps = Number.parseInt(grades, 10);
  if (steps >= 2 && steps <= 5) return '三代以内';
  if (steps === 6) return '三代及以上';
  return steps > 6 && steps <= 9 ? '五代及以上' : '其他';
};

const timeSection = ({ createdTime }: GeneRelationship) => {
  const age = createdTime ? (Date.now() - createdTime) / dayLength : Number.POSITIVE_INFINITY;
  if (age <= 7) return '本周';
  return age <= 30 ? '本月' : '上个月及以前';
};

const groupings = {
  similarity: { keys: ['三代以内', '三代及以上', '五代及以上', '其他'], keyOf: gradeSection },
  created_time: { keys: ['本周', '本月', '上个月及以前'], keyOf: timeSection },
};

export type RelationSort = keyof typeof groupings;

/** Groups relatives by the way that they are sorted; their order stays. */
export const calcNewRelationList = (
  list: GeneRelationship[],
  sortType: RelationSort,
): RelationSection[] => {
  const { keys, keyOf } = groupings[sortType];
  return keys
    .map((key) => ({ key, data: list.filter((relative) => keyOf(relative) === key) }))
    .filter(({ data }) => data.length > 0);
};
