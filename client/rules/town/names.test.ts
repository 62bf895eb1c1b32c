/*
 * Draws many names from a fixed seed, then checks that saying them in each language keeps them
 * distinct, short enough and traceable to the original.
 */
import { FORBIDDEN_IN_NAMES } from '#client/rules/player';
import { seeded } from '#client/rules/random';
import { drawName, GUILD, meantBy, saidIn, toSend } from '#client/rules/town/names';
import { expect, test } from 'vitest';

/** How long a name may be. Latin letters are half as wide as others. */
const LONGEST: Record<string, number> = { '': 12, tw: 12, kr: 12, ja: 12, vi: 20 };

test('in every language the town has as many names as in Chinese, each fits and is found again', () => {
  const random = seeded(1);
  // Draws 0, 9, 18 and so on pass `GUILD`; the set drops repeats, so the counts below compare
  // distinct names.
  const names = [...new Set(Array.from({ length: 5000 }, (_, count) => drawName(random, count % 9 ? undefined : GUILD)))];
  expect(names.length).toBeGreaterThan(2500);
  for (const [language, longest] of Object.entries(LONGEST)) {
    const said = names.map((name) => saidIn(language, toSend(name)));
    expect(new Set(said).size, language).toBe(names.length);
    expect(said.filter((name) => [...name].length > longest || FORBIDDEN_IN_NAMES.test(name)), language).toEqual([]);
    // Upper case makes sure that the search ignores case; it may find other names besides.
    for (const [place, name] of said.entries()) if (place % 20 === 0) expect(meantBy(name.toUpperCase()), name).toContain(names[place]);
  }
});

test('only names of the town change, wherever in a text they stand', () => {
  // 小灯 goes through `toSend` too, yet must come out unchanged.
  const text = JSON.stringify([toSend('快乐的小狐狸'), toSend('阿福爱吃布丁'), toSend('小灯'), 3]);
  expect(saidIn('kr', text)).toBe('["행복한여우","푸딩 좋아하는 복이","小灯",3]');
  expect(saidIn('vi', text)).toBe('["Cáo Vui Vẻ","Tí Thích Pudding","小灯",3]');
});
