import { beforeAll, expect, test, vi } from 'vitest';
import { HangUpTurretLO } from '#client/config/lo/HangUpTurretLO';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { BattleUserCmdMgr } from '#client/module/battle/BattleUserCmdMgr';
import { SummonerModule } from '#client/module/summoner/SummonerModule';
import { BattleUserCmdType } from '#client/rules/battle/BattleClientDef';
import { entriesOf, grant } from '#host/game/booking';
import { play, type Game } from '#tests/play';
import { loadContent } from '#tools/content/load';

beforeAll(loadContent);

async function at(section: number, account: Game | null = null): Promise<Game> {
  const game = account ?? (await play({ account: 'late game' }));
  if (!account) await game.tap('gp_start');
  const { game: server } = game.host.gameServer;
  const player = server.playerOf('ann', 1)!;
  server.change(() => {
    player.state.riskLayer = section;
    grant(player, entriesOf(HangUpTurretLO.get(1)!.cost));
  });
  await game.reload();
  await game.tap('gp_start');
  return game;
}

/** What the running battle is told of the player's taps. */
function commands() {
  const push = vi.spyOn(BattleUserCmdMgr.prototype, 'push');
  return () => push.mock.calls.map(([command]) => command).findLast(({ type }) => type === BattleUserCmdType.TORCH_ATTACK_CHANGED)!.args;
}

test('an emoji pack opens after its section, and makes taps stronger at once', async () => {
  let game = await at(35);
  const offer = () => game.view('HangupTorchEmojiListView').part('btnUse').label('label');
  const choose = async () => {
    openView('HangupTorchEmojiListView', UILayerType.View);
    await game.pass(1);
    const line = game.view('HangupTorchEmojiListView').items('ScrollView')[0]!;
    await line.items('list')[1]!.tap();
  };
  await choose();
  expect(offer()).toBe('35关解锁');
  game = await at(36, game);
  await choose();
  const before = SummonerModule.Ins.clickAttack;
  const told = commands();
  const offers = [offer()];
  for (let step = 0; step < 3; step++) {
    await game.tap('btnUse');
    offers.push(offer());
  }
  expect(offers).toEqual(['激 活', '使 用', '卸 下', '使 用']);
  expect(SummonerModule.Ins.clickAttack).toBe(before + 20);
  expect(told()).toMatchObject({ attack: before + 20, emoji: 0 });
});

test('a dish feeds the cannon until its time is over', async () => {
  const game = await at(250);
  const told = commands();
  await game.tap('btn_summoner');
  const panel = game.view('HangupTorchView');
  expect([panel.shows('攻击时长'), panel.part('btnUse').label('label')]).toEqual([false, '投 喂']);
  await panel.tap('btnUse');
  expect([panel.label('lb_cur_name'), panel.part('btnUse').label('label'), told()]).toMatchObject(['饭团弹弓', '获 取', { code: 1 }]);
  await game.leave(HangUpTurretLO.get(1)!.time);
  expect([panel.shows('攻击时长'), told()]).toMatchObject([false, { code: 0 }]);
});
