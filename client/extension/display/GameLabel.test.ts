/*
 * Checks the two things a label adds to the engine's text: translation when it loads, and a font
 * named by path. Both tests add the label to a fresh screen, and the font test spies on the
 * resource manager to see what is really requested.
 */
import { GameLabel } from '#client/extension/display/GameLabel';
import { setGetCodeFun } from '#client/extension/i18n/i18n';
import { ResourceManager } from '#client/extension/resource/ResourceManager';
import { Font } from '#engine/assets/Font';
import { Screen } from '#tests/Screen';
import { settled } from '#tests/time';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';

let screen: Screen;
beforeEach(() => {
  screen = new Screen();
  return () => vi.restoreAllMocks();
});

test.each([
  [false, '받기'],
  [true, '领取'],
])('what a designer wrote appears in the language of the player, but for names in a font of the system: %s', (useSystemFont, shown) => {
  // The translators are global, so plain ones are put back for later tests.
  onTestFinished(() => setGetCodeFun((source) => source));
  setGetCodeFun((source) => source, () => '받기');
  expect(screen.add(GameLabel, { string: '领取', useSystemFont }).string).toBe(shown);
});

test('of several fonts named at once the last one loads, and the label keeps it until the end', async () => {
  const load = vi.spyOn(ResourceManager.sInstance, 'load');
  const text = screen.add(GameLabel);
  text.source = 'resources/fonts/first.fnt';
  text.source = 'resources/fonts/last.ttf';
  await settled();
  // Both assignments fall before the queued load runs, so one request goes out, without the file
  // ending.
  expect(load.mock.calls.map(([path, type]) => [path, type])).toEqual([['resources/fonts/last', Font]]);
  const font = text.font!;
  // An empty path loads nothing and leaves the current font in place; only destroying the node
  // gives it back.
  text.source = '';
  await settled();
  expect([text.font, font.references]).toEqual([font, 1]);
  text.node.destroy();
  expect(font.references).toBe(0);
});
