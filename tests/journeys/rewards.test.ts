import { PlayerLevelUpgradeLO } from '#client/config/lo/PlayerLevelUpgradeLO';
import type { RewardTriple } from '#client/config/RewardList';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { prefabs } from '#client/extension/ui/prefabs';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { levelOpenings } from '#client/module/player/levelOpenings';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { WalletModule } from '#client/module/recharge/WalletModule';
import { present } from '#host/game/booking';
import { GameServer } from '#host/game/GameServer';
import { hostParts, stateFolder } from '#tests/hostParts';
import { inMemory } from '#tests/inMemory';
import { play, type Game } from '#tests/play';
import { expect, test, vi } from 'vitest';

const GOLD = 4;
const CLOSE = '点击任意空白地方关闭';

async function enter(parts?: ReturnType<typeof hostParts>): Promise<Game> {
  const game = await play({ account: 'new', parts });
  await game.tap('gp_start');
  return game;
}

const give = (game: Game, ...gift: RewardTriple[]) => game.host.gameServer.game.change(() => present(game.player, gift));
const gold = () => WalletModule.Ins.getCurrency(GOLD);

test('a gift counts once the player has seen it; the captain wears his new level at once, and a line tells what it has paid', async () => {
  const game = await enter();
  give(game, [1, GOLD, 500], [5, 1, 100]);
  await game.pass(1);
  expect(game.view('CommonRewardView').items('list')).toHaveLength(2);
  expect([gold(), PlayerModule.Ins.playerInfo!.level]).toEqual([0, 2]);
  await game.tap(CLOSE);
  expect(gold()).toBe(500);
  const home = game.view('HangUpView');
  expect([home.part('playerHead').label('level'), home.label('lb_news')]).toEqual(['Lv.2', '你升到了2级！ +20']);
  await game.pass(2);
  expect(UIMgr.Ins.isLayerFree(UILayerType.View)).toBe(true);
  await home.tap('gp_news');
  const panel = game.view('PlayerLevelUpPanel');
  expect([panel.label('lb_oldLevel'), panel.label('lb_newLevel'), home.shows('gp_news')]).toEqual(['1', '2', false]);
});

test('a level that opens something has a window, which hears no tap that was meant for something else', async () => {
  const game = await play({ account: 'guild leader' });
  await game.tap('gp_start');
  const [opening] = levelOpenings();
  await game.host.control.run('state', { account: 'ann', set: { level: opening!.level - 1, exp: 0 } });
  await game.reload();
  await game.tap('gp_start');
  give(game, [5, 1, PlayerLevelUpgradeLO.get(opening!.level - 1)!.exp]);
  await game.tap(CLOSE);
  for (const isStillOpen of [true, false]) {
    game.touch({ x: 0, y: 600 });
    await game.pass(1.2);
    expect(UIMgr.Ins.isOpen('PlayerLevelUpPanel')).toBe(isStillOpen);
  }
});

test('gifts that come together, and while the player still looks at them, are added up and all his', async () => {
  const game = await enter();
  give(game, [1, GOLD, 500]);
  give(game, [1, GOLD, 70]);
  await game.pass(1);
  expect(game.view('CommonRewardView').items('list')).toHaveLength(1);
  give(game, [1, GOLD, 3]);
  await game.pass(1);
  const entries = game.view('CommonRewardView').items('list');
  expect([entries.map((entry) => entry.shows('573')), gold()]).toEqual([[true], 0]);
  await game.tap(CLOSE);
  expect([gold(), game.player.state.money[GOLD - 1]]).toEqual([573, 573]);
});

test("a gift that can not be shown is the player's all the same", async () => {
  const game = await enter();
  vi.spyOn(prefabs, 'load').mockImplementationOnce((_path, done) => (done(new Error('offline'), null), () => {}));
  give(game, [1, GOLD, 500]);
  await game.pass(1);
  expect([gold(), game.shows(CLOSE)]).toEqual([500, false]);
  expect(game.errors.splice(0).join()).toContain('CommonRewardView could not open');
});

test('who enters anew while he looks at a gift gets it once', async () => {
  const folder = stateFolder();
  const game = await enter(hostParts(folder));
  give(game, [1, GOLD, 500]);
  await game.pass(1);
  SocketMgr.Ins.transport = inMemory(new GameServer(hostParts(folder)));
  SocketMgr.Ins.testClose();
  await game.pass(2);
  expect([gold(), game.shows(CLOSE)]).toEqual([500, false]);
});

test('what was given while the player was away is his once, and he sees it when he comes', async () => {
  const game = await enter();
  const { game: server } = game.host.gameServer;
  server.change(() => void game.player.state.gifts.push([[5, 1, 100], [1, GOLD, 30]]));
  await game.reload();
  await game.tap('gp_start');
  expect(game.view('CommonRewardView').items('list')).toHaveLength(2);
  await game.tap(CLOSE);
  const { money, level } = game.player.state;
  expect(money.map((_, position) => WalletModule.Ins.getCurrency(position + 1))).toEqual(money);
  expect(PlayerModule.Ins.playerInfo!.level).toBe(level);
});
