/*
 * Plays the campaign by touching the enemy and checks progress, the strip of waves, rewards, the
 * timing of windows and the reports of a battle. `enterSection` starts a game at a section,
 * `strikeUntil` taps until a condition holds, and `progress` gives section and wave, as in '3/2'.
 * Windows at home share one rule that two tests look at from different sides: they wait until the
 * player is there and his finger rests.
 */
import { GameSprite } from '#client/extension/display/GameSprite';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { receiveReward } from '#client/module/hangup/receiveReward';
import { HomeMoments } from '#client/module/main/HomeMoments';
import { WalletModule } from '#client/module/recharge/WalletModule';
import { SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import { heroCode } from '#content/tables/hero/codes';
import { PAUSE, SPOTS, enterSection, progress, reports, strikeUntil } from '#tests/campaign';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

test('a new player wins by taps at the first try, and finds friends who fight for him', async () => {
  const game = await enterSection();
  expect(HangUpModule.Ins.rolePos).toMatchObject({ x: -230, y: 150 });
  // The first wave must fall in fewer than 30 taps, counted by `strikeUntil`.
  expect(await strikeUntil(game, () => progress() === '1/2')).toBeLessThan(30);
  await strikeUntil(game, () => UIMgr.Ins.isOpen('HeroGetView'));
  expect(HangUpModule.Ins.challengeInfo!.sectionId).toBe(2);
  // Both introduce themselves, one after the other; the rest of what the section pays is just his.
  for (let friend = 0; friend < 2; friend++) await game.tap('closeBtn');
  await game.pass(3);
  // With both friends closed, no third window may follow for the rest of the reward.
  expect(UIMgr.Ins.isLayerFree(UILayerType.View)).toBe(true);
  await strikeUntil(game, () => progress() === '3/2');
  await game.pass(1);
  await game.reload();
  await game.tap('gp_start');
  // The wave won before the reload still counts: section 3 begins at its second of five waves.
  expect(progress()).toBe('3/2');
  expect(game.view('HangUpView').label('lb_wave')).toBe('2/5');
});

test('who has no team stands in its place himself', async () => {
  await enterSection(5);
  // The point differs from the first section, where he stands at (-230, 150).
  expect(HangUpModule.Ins.rolePos).toMatchObject({ x: -170, y: -62 });
});

test('the strip tells what each wave is, and the last one leads to the next section', async () => {
  const game = await enterSection(3, 'late game');
  const lanterns: string[] = [];
  // Each entry is the progress that ends a wave: '3/2' appears once wave 1 is won, and '4/1' once
  // the fifth is.
  for (const next of ['3/2', '3/3', '3/4', '3/5', '4/1']) {
    await game.pass(0.6);
    // After 0.6 seconds the strip has come to rest, with the current wave's icon in the middle. A
    // second visible icon there would make the list longer than five and fail the test.
    const icons = game.view('HangUpView').part('icons').node.children.filter(({ x, opacity }) => Math.abs(x) < 1 && opacity > 0);
    // The last part of the picture's name tells the kind of wave.
    lanterns.push(...icons.map((icon) => icon.getComponent(GameSprite)!.source.split('_').at(-1)!));
    await strikeUntil(game, () => progress() === next);
  }
  expect(lanterns).toEqual(['guaiwu2', 'guaiwu2', 'guaiwu2', 'boss', 'bxg']);
});

test("what the fight pays is the player's at once, wherever he is; only somebody new opens a window, at home, and waits for him there", async () => {
  const game = await enterSection(3);
  const newcomer = { type: 2, code: heroCode(1, 1), num: 1 };
  const gold = (): number => WalletModule.Ins.getCurrency(2);
  const purse = gold();
  const isMet = (): boolean => UIMgr.Ins.isOpen('HeroGetView');
  // He leaves home before the reward arrives; that is what holds the window back.
  game.touch(game.part('btn_hero').node.middle);
  receiveReward(new SClientReward_GameDef_S2C({ items: [newcomer, { type: 1, code: 2, num: 5 }] }));
  await game.pass(3);
  // The gold is booked without waiting for the window, while the newcomer stays unannounced.
  expect([gold() - purse, isMet()]).toEqual([5, false]);
  await game.view('MainView').tap('btn_risk');
  await game.pass(1);
  expect(game.view('HeroGetView').label('heroName')).toBe('赤尾');
  // Twenty seconds without a touch: the window must not close by itself.
  await game.pass(20);
  expect(isMet()).toBe(true);
});

test('nothing opens while a finger taps, and what has just opened hears no tap', async () => {
  const game = await enterSection(3);
  const [enemy] = SPOTS;
  const strike = (): void => game.touch(game.view('HangUpView').part('battle_layer').node.toWorld({ x: enemy[0], y: enemy[1] }));
  // Queues the panel for a quiet moment at home, in the place of whatever the game itself would
  // open.
  HomeMoments.Ins.add(() => openView('PlayerInfoPanel', UILayerType.View));
  const isOpen = (): boolean => UIMgr.Ins.isOpen('PlayerInfoPanel');
  // Five strikes 0.8 seconds apart keep the panel away for four seconds, since each begins the
  // wait anew.
  for (let taps = 0; taps < 5; taps++) {
    strike();
    await game.pass(0.8);
    expect(isOpen()).toBe(false);
  }
  // Small steps, so that the next touch comes within a tenth of a second of the opening.
  while (!isOpen()) await game.pass(0.1);
  // Beside the panel: that would close it.
  for (const isStillOpen of [true, false]) {
    // The first touch comes too soon after the opening and is ignored; the second, 1.5 seconds
    // later, closes the panel.
    game.touch({ x: 0, y: 600 });
    await game.pass(1.5);
    expect(isOpen()).toBe(isStillOpen);
  }
});

test('a win tells who is left and how often the player struck, a defeat only the latter', async () => {
  const game = await enterSection(4, 'late game');
  const sent = reports();
  // The enemy's place is worked out once, so all seven touches land on the same spot.
  const { x, y } = game.view('HangUpView').part('battle_layer').node.toWorld({ x: SPOTS[0][0], y: SPOTS[0][1] });
  for (let taps = 0; taps < 7; taps++) {
    game.touch({ x, y });
    await game.pass(0.1);
  }
  // No more touches from here on: the team finishes the fight, and `clickNum` stays at 7.
  while (!sent.mock.calls.length) await game.pass(PAUSE);
  // `livesList` is taken out because who survives can vary; it is checked by rule instead of by
  // value.
  const [{ livesList, ...win }] = sent.mock.calls[0]!;
  expect(win).toMatchObject({ result: 1, clickNum: 7, battleUuid: expect.any(String) });
  expect(livesList!.length).toBeGreaterThan(0);
  // Keys from 1000 to 1999 pass, so a key such as 2001 among the survivors would fail.
  expect(livesList!.every(({ key }) => Math.floor(key / 1000) === 1)).toBe(true);

  await game.host.control.run('state', { account: 'ann', set: { riskLayer: 300 } });
  await game.reload();
  await game.tap('gp_start');
  // Cleared after the new start, so the next report is sure to come from the battle at layer 300.
  sent.mockClear();
  while (!sent.mock.calls.length) await game.pass(PAUSE);
  // Compared as a whole: a defeat carries neither survivors nor a battle's uuid. Nobody has
  // touched the screen, hence 0.
  expect(sent.mock.calls[0]![0]).toEqual({ result: 2, clickNum: 0 });
  // A defeat leaves the player at the wave he was on.
  expect(progress()).toBe('300/1');
});
