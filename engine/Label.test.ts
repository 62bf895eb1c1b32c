/*
 * Checks how text breaks into lines, first through `wrap` and `pieces` alone with a made-up
 * measure, then through a Label in a real world. The label tests cover its three ways to deal with
 * a size, which it picks from the width and height its node starts with.
 */
import { Label } from '#engine/Label';
import { pieces, words, wrap } from '#engine/text/wrap';
import { World } from '#engine/World';
import { instantiate } from '#prefab/instantiate';
import type { Text } from 'pixi.js';
import { afterEach, beforeEach, expect, test } from 'vitest';

/**
 * Characters below U+0100 count half, others one. In "Chào mừng" the ừ lies above, so eight halves
 * and a one make exactly 5.
 */
const wide = (text: string): number => [...text].reduce((sum, character) => sum + (character < '\u0100' ? 0.5 : 1), 0);

// In the second row 首 would still fit into the first line, but the comma would then start the
// next, so both move down.
test.each([
  ['中文在任何两个字之间都可以换行', 5, ['中文在任何', '两个字之间', '都可以换行']],
  ['标点不在行首，也不在行尾（括号）', 6, ['标点不在行', '首，也不在行', '尾（括号）']],
  ['获得 gold coins 12345', 6, ['获得 gold', 'coins 12345']],
  ['Chào mừng bạn trở lại', 5, ['Chào mừng', 'bạn trở', 'lại']],
  ['averyveryverylongword', 4, ['averyver', 'yverylon', 'gword']],
  ['下面有三把钥匙，两把就能开门。', 14, ['下面有三把钥匙，两把就能', '开门。']],
  ['第一行\n\n第三行', 9, ['第一行', '', '第三行']],
])('%s breaks into lines', (text, width, lines) => {
  expect(wrap(text, width, wide)).toEqual(lines);
});

test('a language may keep its own letters together', () => {
  const { last, first } = words;
  expect(pieces('한국어 번역')).toHaveLength(5);
  // `words` is shared with the code under test. With the Hangul syllables added, five single
  // pieces become two words.
  Object.assign(words, { last: /[a-zA-Z0-9%\uAC00-\uD7A3]+$/, first: /^[a-zA-Z0-9%\uAC00-\uD7A3]/ });
  expect(pieces('한국어 번역')).toEqual(['한국어 ', '번역']);
  Object.assign(words, { last, first });
});

let world: World;
beforeEach(() => void (world = new World()));
afterEach(() => world.destroy());

function label(node: { width?: number; height?: number }, string: string): Label {
  const made = instantiate({ ...node, components: { Label: { string, fontSize: 20 } } });
  world.root.addChild(made);
  return made.getComponent(Label)!;
}

test('a text gives its node a size, follows a width, or shrinks into what there is', () => {
  const free = label({}, '四个汉字');
  // Four characters of size 20 make 80; one line is 20 × 1.25 = 25 high.
  expect([Math.round(free.node.width), free.node.height]).toEqual([80, 25]);
  free.string = '六个汉字在此';
  expect(Math.round(free.node.width)).toBe(120);

  // Four characters fit into 80, so nine need three lines of 25.
  const column = label({ width: 80 }, '四个汉字四个汉字四');
  expect([column.node.width, column.node.height]).toEqual([80, 75]);

  const written = (box: Label) => (box.node.view.children[0] as Text).text;
  // Five characters at 20 need 100. The text shrinks to 16, the smallest size allowed (80% of 20),
  // where they take 80.
  const box = label({ width: 80, height: 26 }, '五个汉字在');
  expect([written(box), Math.round(box.node.view.getLocalBounds().width)]).toEqual(['五个汉字在', 80]);
  box.string = '这里有十二个汉字写在一起';
  expect(written(box)).toBe('这里有十…');
  // A number of which a part is missing would be another one.
  box.string = 'x1234567890万';
  expect(written(box)).toBe('x1234567890万');
  expect([box.node.width, box.node.height]).toEqual([80, 26]);
  // A height of 42 has room for two lines of 16 × 1.25 = 20, so here it wraps before it is cut.
  expect(written(label({ width: 82, height: 42 }, '这里有十二个汉字写在一起'))).toBe('这里有十二\n个汉字写…');
});
