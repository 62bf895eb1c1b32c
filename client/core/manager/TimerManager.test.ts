import { TimerManager } from '#client/core/manager/TimerManager';
import { serverDate, serverWeekday } from '#client/rules/serverDate';
import { passTime, stopClock } from '#tests/time';
import { beforeEach, expect, test } from 'vitest';

const DAY = 86400;
const at = (text: string) => Date.parse(`${text}+08:00`) / 1000;

beforeEach(() => stopClock('2024-03-04T12:00:00+08:00'));

test('the clock follows the server, on real time', () => {
  const timer = TimerManager.Ins;
  expect(timer.getServerTime()).toBe(at('2024-03-04T12:00:00'));
  timer.setServerTime(at('2024-03-09T23:59:50'));
  timer.setOpenServerTime(at('2024-03-08T22:00:00'));
  expect(timer.getServerOpenDays()).toBe(1);
  expect(timer.getLeftTime([24, 0, 0])).toBe(10);
  passTime(60, { hidden: true });
  expect(timer.getServerTime(false)).toBe(at('2024-03-10T00:00:50'));
  expect(timer.getServerOpenDays()).toBe(2);
  expect(timer.getTimeInDaysAfterServerOpen(7)).toBe(at('2024-03-15T22:00:00'));
});

test.each([
  ['2024-03-04T10:00:00', '2024-03-04T23:00:00', 0],
  ['2024-03-04T10:00:00', '2024-03-05T00:00:00', 0],
  ['2024-03-04T10:00:00', '2024-03-05T00:00:01', 1],
  ['2024-03-04T10:00:00', '2024-03-05T09:00:00', 1],
  ['2024-03-04T10:00:00', '2024-03-06T00:00:01', 2],
])('days from %s to %s: %i', (a, b, days) => {
  expect(TimerManager.Ins.getHowManyDayAtoB(at(a), at(b))).toBe(days);
});

test('a device in another zone sees the calendar of the server', () => {
  const zone = process.env.TZ;
  process.env.TZ = 'America/New_York';
  try {
    const date = serverDate(at('2024-03-10T02:30:00'));
    expect([date.getMonth(), date.getDate()]).toEqual([2, 10]);
    expect(serverWeekday(at('2024-03-10T23:00:00'))).toBe(7);
    expect(serverWeekday(at('2024-03-11T00:00:00'))).toBe(1);
  } finally {
    process.env.TZ = zone;
  }
});

test('texts of times', () => {
  const timer = TimerManager.Ins;
  expect([0, 59.9, 3661, DAY - 1, 25 * 3600, 360000].map((seconds) => timer.getFormatBySecond1(seconds)))
    .toEqual(['00:00:00', '00:00:59', '01:01:01', '23:59:59', '25:00:00', '100:00:00']);
  expect(timer.getFormatBySecond1(3661, '-')).toBe('01-01-01');
  expect([-1, 59, 60, 90, 3600, 3661, DAY, 31 * DAY + 7200].map((seconds) => timer.getFormatBySecond2(seconds)))
    .toEqual(['0秒', '59秒', '1分钟', '1分30秒', '1小时', '1小时1分', '1天', '31天2小时']);
  expect([-5, 3661, DAY + 1].map((seconds) => timer.getFormatBySecond3(seconds))).toEqual(['00:00:00', '01:01:01', '1天00:00:01']);
  expect([3600, -1].map((left) => timer.getFormatBySecond4(timer.getServerTime() + left))).toEqual(['1小时', '已过期']);
  expect([0, 5, 3600, 4 * DAY, 70 * DAY].map((seconds) => timer.getTimeLeftDescBySecond(seconds)))
    .toEqual(['在线', '1分钟前', '1小时前', '4天前', '2个月前']);
});
