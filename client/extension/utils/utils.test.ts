import { Mathf } from '#client/extension/basecore/Mathf';
import { DateUtils } from '#client/extension/utils/DateUtils';
import { EnumUtils } from '#client/extension/utils/EnumUtils';
import { RandomUtils } from '#client/extension/utils/RandomUtils';
import { expect, test } from 'vitest';

test('numbers are limited, cut and led along a curve', () => {
  expect([-1, 0.5, 2].map((value) => Mathf.clamp(value, 0, 1))).toEqual([0, 0.5, 1]);
  expect([10.03, 1.23456, 12345.6, 0.99999].map((value) => Mathf.limitFloor(value, 4))).toEqual([10.03, 1.2345, 12345.6, 0.9999]);
  const [start, control, end] = [{ x: 0, y: 0 }, { x: 5, y: 10 }, { x: 10, y: 0 }];
  expect([0, 0.5, 1].map((fraction) => Mathf.bezier2(start, control, end, fraction))).toEqual([start, { x: 5, y: 5 }, end]);
});

test('a date fills the fields of its pattern', () => {
  const time = Date.parse('2024-03-04T05:06:07+08:00');
  expect(DateUtils.formatTime(time, 'yyyy年MM月dd日  hh:mm:ss')).toBe('2024年03月04日  05:06:07');
});

test('an enumeration lists its members, not the way back from their values', () => {
  enum Numeric {
    Zero,
    Minus = -2,
    Text = 'text',
  }
  expect(EnumUtils.getValues(Numeric).cloneJsList()).toEqual([0, -2, 'text']);
  expect(EnumUtils.getDic(Numeric).getKeys().cloneJsList()).toEqual(['Zero', 'Minus', 'Text']);
});

test('a random whole number takes both ends', () => {
  const drawn = new Set(Array.from({ length: 200 }, () => RandomUtils.getRandomInt(1, 3)));
  expect([...drawn].sort()).toEqual([1, 2, 3]);
});
