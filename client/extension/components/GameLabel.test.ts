import { beforeEach, expect, test, vi } from 'vitest';
import { LangParser } from '#client/config/LangParser';
import { LanguageType } from '#client/core/zone/LanguageType';
import { GameLabel } from '#client/extension/components/GameLabel';
import { ResourceManager } from '#client/extension/resource/ResourceManager';
import { SettingModule } from '#client/module/setting/SettingModule';
import { Font } from '#engine/assets/Font';
import { Screen } from '#tests/Screen';
import { settled } from '#tests/time';

let screen: Screen;
beforeEach(() => {
  screen = new Screen();
  return () => vi.restoreAllMocks();
});

test.each([
  [LanguageType.Chinese, false, '领取'],
  [LanguageType.Korea, false, '받기'],
  [LanguageType.Korea, true, '领取'],
])('what a designer wrote appears in the language of the player: %s', (language, useSystemFont, shown) => {
  vi.spyOn(SettingModule.Ins, 'language', 'get').mockReturnValue(language);
  vi.spyOn(LangParser, 'getPrefab').mockReturnValue('받기');
  expect(screen.add(GameLabel, { string: '领取', useSystemFont }).string).toBe(shown);
});

test('of several fonts named at once the last one loads, and the label keeps it until the end', async () => {
  const load = vi.spyOn(ResourceManager.sInstance, 'load');
  const text = screen.add(GameLabel);
  text.source = 'resources/fonts/first.fnt';
  text.source = 'resources/fonts/last.ttf';
  await settled();
  expect(load.mock.calls.map(([path, type]) => [path, type])).toEqual([['resources/fonts/last', Font]]);
  const font = text.font!;
  text.source = '';
  await settled();
  expect([text.font, font.references]).toEqual([font, 1]);
  text.node.destroy();
  expect(font.references).toBe(0);
});
