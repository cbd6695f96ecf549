const twoDigits = (value: number) => String(value).padStart(2, '0');

/** Replaces the first yyyy, MM, dd, HH, mm and ss of the pattern; nothing in gives nothing out. */
export function formatDate(moment: Date | number, pattern?: string, pad?: boolean): string;
export function formatDate(
  moment: Date | number | null | undefined,
  pattern?: string,
  pad?: boolean,
): string | null | undefined;
export function formatDate(
  moment: Date | number | null | undefined,
  pattern = 'yyyy年MM月dd日',
  pad = true,
) {
  if (moment === null || moment === undefined) return moment;
  const date = typeof moment === 'number' ? new Date(moment) : moment;
  const ofDay = pad ? twoDigits : String;
  return pattern
    .replace('yyyy', String(date.getFullYear()))
    .replace('MM', ofDay(date.getMonth() + 1))
    .replace('dd', ofDay(date.getDate()))
    .replace('HH', twoDigits(date.getHours()))
    .replace('mm', twoDigits(date.getMinutes()))
    .replace('ss', twoDigits(date.getSeconds()));
}

const dayLength = 24 * 60 * 60 * 1000;

/** The time of a message: with the time of day up to the day before yesterday, then the date. */
export const formatDateWithType = (moment: number) => {
  const daysAgo = (new Date().setHours(0, 0, 0, 0) - moment) / dayLength;
  if (daysAgo > 2) return formatDate(moment, 'yyyy-MM-dd');
  const day = ['今天', '昨天', '前天'][Math.max(0, Math.ceil(daysAgo))];
  return `${day} ${formatDate(moment, 'HH:mm')}`;
};

export const calcAge = (birthDate: Date) => {
  const today = new Date();
  const months = today.getMonth() - birthDate.getMonth();
  const beforeBirthday = months < 0 || (months === 0 && today.getDate() < birthDate.getDate());
  return today.getFullYear() - birthDate.getFullYear() - (beforeBirthday ? 1 : 0);
};
