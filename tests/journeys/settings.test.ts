/*
 * Works the settings panel through taps and checks what SettingModule and AudioMgr hold
 * afterwards. openSettings() goes from the start screen to the panel, so it can be called again
 * after each new start. The values are read after that start, which shows that they were stored
 * and not just kept in memory. The zone given to play() decides which languages are on offer.
 */
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { SettingModule } from '#client/module/setting/SettingModule';
import { play, type Game } from '#tests/play';
import { expect, test } from 'vitest';

async function openSettings(game: Game): Promise<void> {
  await game.tap('gp_start');
  await game.view('HangUpView').tap('playerHead');
  await game.tap('btn_setting');
}

test('what the player switches off stays off', async () => {
  const game = await play({ account: 'new' });
  await openSettings(game);
  await game.tap('gp_music');
  await game.tap('gp_effect');
  // The choice "never" is kept as an idle time of 0, which the check after the reload expects.
  await game.tap('永不');
  expect([AudioMgr.Ins.bgmEnabled, AudioMgr.Ins.soundEnabled]).toEqual([false, false]);

  await game.reload();
  await openSettings(game);
  const { bgmEnable, soundEnable, powerSaveIdleTime } = SettingModule.Ins;
  expect([bgmEnable, soundEnable, powerSaveIdleTime, AudioMgr.Ins.bgmEnabled]).toEqual([false, false, 0, false]);
  const keys = ['10', '20', '30', 'never'].map((name) => game.view('SettingPanel').part(name).shows('on'));
  expect(keys).toEqual([false, false, false, true]);
  expect(game.view('SettingPanel').shows('btn_switchAccount')).toBe(false);
});

test('another language takes effect with a new start, once the player has agreed', async () => {
  const game = await play({ account: 'new', agent: { zone: 'GAT' } });
  // Fixes the voice language that the label shows first, so that the cancelled choice can be
  // compared with 0.
  SettingModule.Ins.languageVoice = 0;
  await openSettings(game);
  expect(game.label('lb_curlan')).toBe('繁體-粵語');
  await game.tap('btn_lan');
  await game.tap('繁體-粵語');
  await game.tap('繁體-國語');
  await game.tap('btn_cancle');
  expect([SettingModule.Ins.languageVoice, game.shows('settingPanel')]).toEqual([0, true]);

  await game.tap('繁體-國語');
  // The steps of time are explicit here: 0.4 s after the touch the panel still stands, at 0.6 s it
  // is gone.
  game.touch(game.part('btn_confirm').node.middle);
  await game.pass(0.4);
  expect(game.shows('settingPanel')).toBe(true);
  await game.pass(0.2);
  expect(game.shows('settingPanel')).toBe(false);
  await game.pass(2);
  // openSettings() begins with the start button, so this also needs the game to be back at its
  // start screen.
  await openSettings(game);
  expect(game.label('lb_curlan')).toBe('繁體-國語');
});

test('a zone with one language offers no other', async () => {
  const game = await play({ account: 'new', agent: { zone: 'KR' } });
  await openSettings(game);
  expect(game.view('SettingPanel').shows('btn_lan')).toBe(false);
});
