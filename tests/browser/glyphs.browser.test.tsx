/*
 * Draws sample lines in five languages, and below them each of their letters in a cell of its own,
 * in a browser started with `latinOnly()`. The first cell holds a character that no font has, and
 * the cell after the last letter stays empty. Each letter is then compared by pixels with both,
 * and one that resembles either counts as missing.
 */
import { latinOnly } from '#tests/browser/browser';
import { useGallery } from '#tests/browser/openGallery';
import { decode, difference, type Area } from '#tests/browser/pixels';
import { expect, test } from 'vitest';

const LINES = [
  '简体中文：战斗开始，获得奖励！',
  '繁體中文：戰鬥開始，獲得獎勵！',
  '한국어: 전투 시작, 보상을 받으세요!',
  '日本語：バトル開始、報酬をゲット！',
  'Tiếng Việt: Bắt đầu chiến đấu, nhận thưởng!',
];
/** No font has a glyph for it: it shows what a missing one looks like. */
const MISSING = '\u{E123}';
const SIZE = 44;
/**
 * 15 cells of 44 make 660, which fits the page's width of 720.
 */
const COLUMNS = 15;

const gallery = useGallery(latinOnly());

test.each([
  { component: 'GameLabel', write: (string: string) => ({ GameLabel: { string, fontSize: 30 } }) },
  { component: 'GameRichText', write: (string: string) => ({ GameRichText: { string, fontSize: 30, bold: true } }) },
])('$component draws every letter of every language on a device that has none of them', async ({ component, write }) => {
  // The missing character has to stay at index 0, where the comparison looks for it. The set keeps
  // one cell for each letter, however often it occurs.
  const letters = [MISSING, ...new Set(LINES.join('').replaceAll(' ', ''))];
  // Left and top in pixels of the screenshot: index 16 lies at 44, 444. The nodes count from the
  // page's centre with y upwards, so they convert the same place, and index 0 gets x -338, y 218.
  const placeOf = (index: number) => [(index % COLUMNS) * SIZE, Math.floor(index / COLUMNS) * SIZE + 400] as const;
  const screenshot = await gallery().picture(
    `glyphs-${component}`,
    <node width={720} height={1280}>
      {LINES.map((line, row) => <node y={580 - row * 60} {...write(line)} />)}
      {letters.map((letter, index) => {
        const [left, top] = placeOf(index);
        return <node x={left + SIZE / 2 - 360} y={640 - top - SIZE / 2} {...write(letter)} />;
      })}
    </node>,
  );
  const picture = await decode(screenshot);
  const areaOf = (index: number): Area => [...placeOf(index), SIZE, SIZE];
  const missing: string[] = [];
  for (const [index, letter] of letters.entries()) {
    const asMissing = difference(picture, areaOf(0), areaOf(index));
    const asNothing = difference(picture, areaOf(letters.length), areaOf(index));
    // Index 0 is left out because it would be compared with itself.
    if (index && (asMissing < 0.05 || asNothing < 0.01)) missing.push(letter);
  }
  expect(gallery().errors).toEqual([]);
  expect(missing).toEqual([]);
});
