import { toDate } from '@/core/utils';

const DAY = 24 * 3_600_000;

/** How long ago a member was active, as closely as others may know. */
export const getLastActiveDate = (moment?: number) => {
  if (!moment) return '';
  const days = Math.floor((Date.now() - moment) / DAY);
  if (days < 3) return '3 天内活跃';
  if (days < 7) return '7 天内活跃';
  return days < 30 ? '1 个月内活跃' : '1 个月前活跃';
};

/** For how long a user has been a member. The day of the month doesn't count. */
export const getRegisterDate = (moment?: number) => {
  if (!moment) return '';
  const monthsOf = (date: Date) => date.getFullYear() * 12 + date.getMonth();
  const months = Math.max(1, monthsOf(toDate(Date.now())) - monthsOf(toDate(moment)));
  const parts = [
    [Math.floor(months / 12), '年'],
    [months % 12, '个月'],
  ];
  return ['已注册', ...parts.filter(([count]) => count).flat()].join(' ');
};
