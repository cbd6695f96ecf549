import { getLastActiveDate, getRegisterDate } from './memberDates';

const now = new Date(2026, 4, 15, 12).getTime();
const day = 24 * 3_600_000;
beforeEach(() => jest.useFakeTimers({ now }));

test.each([
  [0, '3 天内活跃'],
  [2.99, '3 天内活跃'],
  [3, '7 天内活跃'],
  [7, '1 个月内活跃'],
  [29.9, '1 个月内活跃'],
  [30, '1 个月前活跃'],
])('active %d days ago', (days, text) => {
  expect(getLastActiveDate(now - days * day)).toBe(text);
});

test.each([
  [2026, 5, '已注册 1 个月'],
  [2026, 2, '已注册 3 个月'],
  [2025, 11, '已注册 6 个月'],
  [2025, 5, '已注册 1 年'],
  [2024, 7, '已注册 1 年 10 个月'],
  [2023, 3, '已注册 3 年 2 个月'],
])('registered in %d-%d', (year, month, text) => {
  expect(getRegisterDate(new Date(year, month - 1, 28).getTime())).toBe(text);
});

test('without a date there is no text', () => {
  expect([getLastActiveDate(), getRegisterDate(0)]).toEqual(['', '']);
});
