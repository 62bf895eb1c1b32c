import { UIMgr } from '#client/extension/ui/UIMgr';
import { getStrongWay } from '#client/module/battle/views/strongWays';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { NoticeImg } from '#client/module/notice/NoticeImg';
import { heroCode } from '#content/tables/hero/codes';
import { ITEM } from '#content/tables/items/codes';
import { gold } from '#content/tables/values';
import { grant, present } from '#host/game/booking';
import { heroesOf } from '#host/module/hero/heroes';
import { enterSection, PAUSE, reports } from '#tests/campaign';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

const isFighting = (): boolean => HangUpModule.Ins.battleData.uuid !== '';

test('after a defeat the player sees how near it was and what would help, one tap away; the next fight waits for him', async () => {
  const game = await enterSection(298, 'late game');
  const sent = reports();
  const home = game.view('HangUpView');
  while (!home.shows('gp_lost')) await game.pass(PAUSE);
  expect([sent.mock.calls.length, isFighting(), home.shows('100%')]).toEqual([1, false, true]);
  // Four other places have called until now.
  expect(game.view('MainView').part('btn_hero').node.find(NoticeImg.NodeName)?.activeInTree).toBe(true);
  await game.pass(1.8);
  expect([home.shows('gp_lost'), isFighting()]).toEqual([true, false]);
  await game.pass(1.5);
  expect([home.shows('gp_lost'), isFighting()]).toEqual([false, true]);

  while (!home.shows('gp_lost')) await game.pass(PAUSE);
  expect(home.shows('升级宠物')).toBe(true);
  while (home.shows('gp_lost')) await game.pass(PAUSE);
  // Ten draws bring somebody strong, whatever else could be done.
  game.host.gameServer.game.change(() => present(game.player, [[3, ITEM.gashaponTicket, 10]]));
  await game.pass(2);
  UIMgr.Ins.close('CommonRewardView');
  while (!home.shows('gp_lost')) await game.pass(PAUSE);
  await home.tap('招募宠物');
  await game.pass(60);
  expect([UIMgr.Ins.isOpen('GashaponMainView'), isFighting()]).toEqual([true, false]);
  await game.view('GashaponMainView').tap('btn_close');
  await game.pass(1);
  expect(isFighting()).toBe(true);
});

test('somebody at home who would be stronger after a little training is a reason to change the team', async () => {
  const game = await enterSection(28, 'new');
  const { game: server } = game.host.gameServer;
  /** What everybody knows first, and a polar bear. */
  const [friends, bear] = [[53, 54, 55, 56, 57].map((family) => [2, heroCode(family), 1] as const), [2, heroCode(11), 1] as const];
  const first = async (): Promise<string> => {
    await game.reload();
    await game.tap('gp_start');
    return getStrongWay()[0]!.name;
  };
  server.change(() => {
    for (const { uuid } of grant(game.player, friends).heros) Object.assign(heroesOf(game.player).get(uuid)!, { level: 40 });
  });
  expect(await first()).not.toBe('调整阵容');
  server.change(() => grant(game.player, [bear, gold(1_000_000)]));
  expect(await first()).toBe('调整阵容');
  // Who can't train him would only be weaker.
  server.change(() => void game.player.state.money.fill(0));
  expect(await first()).not.toBe('调整阵容');
});
