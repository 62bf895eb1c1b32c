/*
 * Checks `i18n` with a small table as lookup, and without one.
 */
import { i18n, setGetCodeFun } from '#client/extension/i18n/i18n';
import { afterEach, expect, test } from 'vitest';

// The lookup is state of the module, so each test must leave the identity behind.
afterEach(() => setGetCodeFun((source) => source));

test('a translation may move the values of a template, and a value is never taken for a placeholder', () => {
  const tables = new Map([['{0}在{1}服', '서버 {1}의 {0}'], ['领取', '받기']]);
  setGetCodeFun((source) => tables.get(source) ?? source);

  // The inserted "{1}" stays, because one pass replaces the placeholders.
  expect(i18n`${'{1}'}在${0}服`).toBe('서버 0의 {1}');
  expect(i18n`领取`).toBe('받기');
  expect(i18n('领取')).toBe('받기');
});

test('without a lookup the source text shows', () => {
  expect(i18n`第${0}关${null}`).toBe('第0关null');
});
