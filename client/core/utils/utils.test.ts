/*
 * Pins down the small helpers for numbers, web texts and pooled vectors by example. The tables
 * give a number and the exact text expected, mostly at the limits where the unit or the rounding
 * changes.
 */
import { EncodeUtils } from '#client/core/utils/EncodeUtils';
import { MathUtils } from '#client/core/utils/MathUtils';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { PosUtils } from '#client/core/utils/PosUtils';
import { setGetCodeFun } from '#client/extension/i18n/i18n';
import { afterEach, expect, test, vi } from 'vitest';

// The text lookup is shared by all tests, so the one that replaces it must not leave its own
// behind.
afterEach(() => setGetCodeFun((source) => source));

// Units begin at 100000, and digits are cut, not rounded: 123456789 is 1.2345亿, where rounding
// would give 1.2346.
test.each([
  [0, '0'],
  [12.5, '12.5'],
  [99999, '99999'],
  [100000, '10万'],
  [100300, '10.03万'],
  [123456, '12.3456万'],
  [100011, '10.0011万'],
  [123456789, '1.2345亿'],
  [99999999, '9999.9999万'],
  [12345678e12, '12345678兆'],
])('%d reads %s', (num, text) => {
  expect(NumberFormatUtils.formatNumStyle1(num)).toBe(text);
  // The same number split into parts for a label has to read the same when joined.
  const label = { prefix: '', value: 0, suffix: '' };
  NumberFormatUtils.formatNumStyleToMathValue(num, label, 'x');
  expect(`${label.prefix}${label.value}${label.suffix}`).toBe(`x${text}`);
});

// The brief form keeps four digits at most and drops zeros at the end: 1740931 is cut to 174.0 and
// reads 174万.
test.each([[99999, 'x99999'], [123456, 'x12.34万'], [1740931, 'x174万'], [1003270, 'x100.3万'], [123456789, 'x1.234亿']])('%d is briefly %s', (num, text) => {
  expect(NumberFormatUtils.formatBrief(num, 'x')).toBe(text);
});

// A gap between digits is read as one 零, however many places it spans, as in 100005.
test.each([
  [0, '零'],
  [10, '一十'],
  [21, '二十一'],
  [100, '一百'],
  [101, '一百零一'],
  [1234, '一千二百三十四'],
  [10000, '一万'],
  [100005, '一十万零五'],
  [101000, '一十万一千'],
  [100000001, '一亿零一'],
  [999900000000, '九千九百九十九亿'],
])('%d is %s', (num, numeral) => {
  expect(NumberFormatUtils.formatToCNNum(num)).toBe(numeral);
});

test('numerals pass through the text lookup; too large a number has none', () => {
  const errors = vi.spyOn(console, 'error').mockReturnValue();
  expect(NumberFormatUtils.formatToCNNum(1e12)).toBeNull();
  expect(errors).toHaveBeenCalledWith('数字单位过大, 暂不支持');
  errors.mockRestore();

  expect(MathUtils.formatNumToCharacter(12)).toBe('十二');
  // Each character is looked up by itself, and one without an entry stays as it is.
  setGetCodeFun((source) => ({ 一: '일', 十: '십', 二: '이' })[source] ?? source);
  expect(NumberFormatUtils.formatToCNNum(12)).toBe('일십이');
});

test('numbers fill up with zeros', () => {
  // A text that is already long enough isn't cut, and a fraction isn't filled up.
  const filled = [[7, 3], [1234, 3], [3.5, 4], [0, 3]].map(([num, width]) => NumberFormatUtils.autoCompleIntPRZero(num!, width!));
  expect(filled).toEqual(['007', '1234', '3.5', '000']);
});

test('texts of web services', () => {
  // `&amp;quot;` is decoded twice, first to `&quot;` and then to the quotation mark.
  expect(EncodeUtils.decodeWebStr('&lt;b&gt;&nbsp;&amp;quot;')).toBe('<b> "');
  expect(EncodeUtils.decodeBase64('aHR0cHM6Ly/mo4Dmn6U=')).toBe('https://检查');
});

test('a vector given back twice has one next user', () => {
  const vector = PosUtils.Ins.impl({ x: 1, y: 2 });
  PosUtils.Ins.recover(vector);
  PosUtils.Ins.recover(vector);
  // Had the vector entered the pool twice, both calls would return the same object and the second
  // would overwrite the first.
  expect(PosUtils.Ins.impl()).not.toBe(PosUtils.Ins.implXYZ(3, 4, 5));
  const own = { x: 0, y: 0, z: 0 };
  // A target passed in is returned itself, in place of a pooled vector.
  expect(PosUtils.Ins.implXYZ(3, 4, 5, own)).toBe(own);
});
