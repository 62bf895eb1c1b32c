import { beforeAll, expect, test } from 'vitest';
import { GameSprite } from '#client/extension/components/GameSprite';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { receiveReward } from '#client/module/hangup/receiveReward';
import { SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import { heroCode } from '#content/tables/hero/codes';
import { PAUSE, SPOTS, enterSection, progress, reports, strikeUntil } from '#tests/campaign';
import { loadContent } from '#tools/content/load';

beforeAll(loadContent);

test('a new player wins by taps at the first try, and finds friends who fight for him', async () => {
  const game = await enterSection();
  expect(HangUpModule.Ins.rolePos).toMatchObject({ x: -230, y: 150 });
  expect(await strikeUntil(game, () => progress() === '1/2')).toBeLessThan(30);
  await strikeUntil(game, () => UIMgr.Ins.isOpen('HeroGetView'));
  expect(progress()).toBe('2/1');
  // Both introduce themselves first.
  for (let friend = 0; friend < 2; friend++) await game.tap('closeBtn');
  await game.pass(1);
  expect(game.view('CommonRewardView').items('list').length).toBeGreaterThan(1);
  await game.pass(5);
  expect(UIMgr.Ins.isOpen('CommonRewardView')).toBe(false);
  await strikeUntil(game, () => progress() === '2/2');
  await game.pass(1);
  await game.reload();
  await game.tap('gp_start');
  expect(progress()).toBe('2/2');
  expect(game.view('HangUpView').label('lb_wave')).toBe('2/5');
});

test('who has no team stands in its place himself', async () => {
  await enterSection(5);
  expect(HangUpModule.Ins.rolePos).toMatchObject({ x: -170, y: -62 });
});

test('the strip tells what each wave is, and the last one leads to the next section', async () => {
  const game = await enterSection(3, 'late game');
  const lanterns: string[] = [];
  for (const next of ['3/2', '3/3', '3/4', '3/5', '4/1']) {
    await game.pass(0.6);
    const icons = game.view('HangUpView').part('icons').node.children.filter(({ x, opacity }) => Math.abs(x) < 1 && opacity > 0);
    lanterns.push(...icons.map((icon) => icon.getComponent(GameSprite)!.source.split('_').at(-1)!));
    await strikeUntil(game, () => progress() === next);
  }
  expect(lanterns).toEqual(['guaiwu2', 'guaiwu2', 'guaiwu2', 'boss', 'bxg']);
});

test('what the fight brings opens at home, also when the player has just turned to another screen, or wants to', async () => {
  const game = await enterSection(3);
  const reward = new SClientReward_GameDef_S2C({ items: [{ type: 1, code: 2, num: 5 }] });
  const tapHeroes = (): void => game.touch(game.part('btn_hero').node.middle);
  const open = () => ['HeroMainView', 'CommonRewardView'].filter((name) => UIMgr.Ins.isOpenAndShowed(name));
  tapHeroes();
  receiveReward(reward);
  await game.pass(1);
  expect(open()).toEqual(['HeroMainView']);
  await game.view('MainView').tap('btn_risk');
  await game.pass(1);
  expect(open()).toEqual(['CommonRewardView']);
  game.touch({ x: 300, y: 620 });
  await game.pass(1);
  expect(open()).toEqual([]);
  receiveReward(reward);
  tapHeroes();
  await game.pass(1);
  expect(open()).toEqual(['CommonRewardView']);
});

test('whoever joins after a boss introduces himself, and leaves by himself', async () => {
  const game = await enterSection(3);
  receiveReward(new SClientReward_GameDef_S2C({ items: [{ type: 2, code: heroCode(1, 1), num: 1 }, { type: 1, code: 2, num: 5 }] }), true);
  await game.pass(2);
  expect(game.view('HeroGetView').label('heroName')).toBe('赤尾');
  await game.pass(4);
  expect(UIMgr.Ins.isLayerFree(UILayerType.View)).toBe(true);
});

test('a win tells who is left and how often the player struck, a defeat only the latter', async () => {
  const game = await enterSection(4, 'late game');
  const sent = reports();
  const { x, y } = game.view('HangUpView').part('battle_layer').node.toWorld({ x: SPOTS[0][0], y: SPOTS[0][1] });
  for (let taps = 0; taps < 7; taps++) {
    game.touch({ x, y });
    await game.pass(0.1);
  }
  while (!sent.mock.calls.length) await game.pass(PAUSE);
  const [{ livesList, ...win }] = sent.mock.calls[0]!;
  expect(win).toMatchObject({ result: 1, clickNum: 7, battleUuid: expect.any(String) });
  expect(livesList!.length).toBeGreaterThan(0);
  expect(livesList!.every(({ key }) => Math.floor(key / 1000) === 1)).toBe(true);

  await game.host.control.run('state', { account: 'ann', set: { riskLayer: 300 } });
  await game.reload();
  await game.tap('gp_start');
  sent.mockClear();
  while (!sent.mock.calls.length) await game.pass(PAUSE);
  expect(sent.mock.calls[0]![0]).toEqual({ result: 2, clickNum: 0 });
  expect(progress()).toBe('300/1');
});
