/*
 * Opens the game in browsers started with `latinOnly()`, once for each language, and looks for
 * characters that the loaded fonts can't draw. The texts of the screens are gathered as the test
 * passes through them, then each character is drawn on a canvas in the page. Those without a glyph
 * come out as the same shape, so two different characters with equal pixels give a gap away.
 */
import { latinOnly } from '#tests/browser/browser';
import { openGame } from '#tests/browser/openGame';
import { useBrowser } from '#tests/browser/useBrowser';
import { expect, test } from 'vitest';

const browser = useBrowser(latinOnly());

/** Runs in the page: characters that look alike with the fonts that have been loaded so far, as all do that lack a glyph. */
function lookalikes(text: string): string[] {
  // A family may come with quotes of its own, so they are taken off before new ones go round it.
  const loaded = [...document.fonts].filter(({ status }) => status === 'loaded').map(({ family }) => `"${family.replaceAll('"', '')}"`);
  const families = [...new Set(loaded), 'sans-serif'].join();
  const pen = document.createElement('canvas').getContext('2d')!;
  const byShape = new Map<string, string>();
  // The set keeps a repeated character from being its own double, and spaces are left out because
  // all of them look blank.
  for (const character of new Set(text.replace(/\s/g, ''))) {
    // Captions are bold, long texts aren't, and each has fonts of its own.
    const shape = ['normal', 'bold'].map((weight) => {
      // Clears the character before and also resets the font, which therefore has to be set
      // afterwards.
      pen.reset();
      pen.font = `${weight} 40px ${families}`;
      pen.fillText(character, 5, 50);
      return pen.canvas.toDataURL();
    });
    // Characters share a key only if they look alike in both weights.
    byShape.set(shape.join(), (byShape.get(shape.join()) ?? '') + character);
  }
  // Spreading counts whole characters, where `length` would count one outside the basic plane as
  // two.
  return [...byShape.values()].filter((characters) => [...characters].length > 1);
}

/** The host gives each browser the region of its language. */
test.each<{ language: string; zone?: string; locale: string; agree: string; start: string }>([
  { language: 'simplified', locale: 'zh-CN', agree: '同意', start: '点击开始游戏' },
  { language: 'traditional', zone: 'GAT', locale: 'zh-TW', agree: '同意', start: '點擊開始遊戲' },
  { language: 'korean', locale: 'ko-KR', agree: '동의', start: '터치하여 게임 시작' },
  { language: 'japanese', locale: 'ja-JP', agree: '同意する', start: 'ゲームスタート' },
  { language: 'vietnamese', locale: 'vi-VN', agree: 'Đồng ý', start: 'Chạm để bắt đầu' },
])('a device with Latin letters only shows the agreement and the start screen: $language', async ({ language, zone, locale, agree, start }) => {
  const game = await openGame(browser(), { zone, checkConfig: { CloseAutoLogin: 1, CloseAnnouncement: 0 } }, { locale });
  await game.shows(agree);
  // Read before the press, since the agreement gives way to the start screen.
  const texts = await game.texts();
  await game.greeted();
  await game.picture(`agreement-${language}`);
  await game.press(agree);
  await game.shows(start);
  texts.push(...(await game.texts()));
  await game.picture(`start-${language}`);
  expect(await game.page.evaluate(lookalikes, texts.join(''))).toEqual([]);
  expect(game.errors).toEqual([]);
  await game.close();
});

test('a device with Latin letters only names the language of each region in its own letters', async () => {
  const game = await openGame(browser(), { checkConfig: { CloseAutoLogin: 1, CloseAnnouncement: 0 } });
  await game.press('同意');
  await game.shows('点击开始游戏');
  await game.press('切换地区');
  await game.shows('한국어');
  await game.picture('regions');
  expect(await game.page.evaluate(lookalikes, (await game.texts()).join(''))).toEqual([]);
  await game.close();
});
