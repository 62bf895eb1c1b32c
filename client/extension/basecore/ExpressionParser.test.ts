import { ExpressionParser } from '#client/extension/basecore/ExpressionParser';
import { expect, test } from 'vitest';

const parser = new ExpressionParser();
parser.register('floor', () => 3);
parser.register('view', () => 'BagView');
parser.register('has', ([family]) => ['1', '2'].includes(family!));
parser.register('count', (values) => values.length);

test.each([
  ['', true],
  ['floor', 3],
  ['floor == 3 && !has(7)', true],
  ['floor >= 4 || has( 2 )', true],
  ["view() != 'BagView'", false],
  ['!(floor < 3 || has(1)) && floor', false],
  ["count(a, 'b c', 3)", 3],
])('%s', (expression, value) => {
  expect(parser.run(expression)).toBe(value);
});

test.each([
  ['flor == 3', 'no condition "flor"'],
  ['(floor == 3', '")" is missing'],
  ['floor 3', '"3" is one too many'],
  ['floor == ', 'no condition ""'],
  ['floor & 3', "can't be read"],
])('%s is refused', (expression, reason) => {
  expect(() => parser.run(expression)).toThrow(reason);
});
