import { PlayerModuleEventType } from '#client/core/constant/moduleEvents';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { saidIn } from '#client/rules/town/names';
import { infoOf } from '#host/module/player/cards';
import { play, type Game } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

const neighbours = ({ host: { gameServer: { game } } }: Game) => game.realm(1).playerIds.slice(0, 50).map((id) => infoOf(game.player(id)!));

test("another player's card tells who he is, and why he can be neither caught nor visited", async () => {
  const game = await play({ account: 'new' });
  await game.tap('gp_start');
  const { game: server } = game.host.gameServer;
  const newcomer = server.player(neighbours(game)[40]!.playerId)!;
  await server.change(() => (newcomer.state.riskLayer = 20));
  const { playerId, name, riskLayer } = infoOf(newcomer);
  const answers = [];
  for (const met of [{ blockArrest: true, blockVisit: true }, {}]) {
    openView('OtherPlayerInfoPanel', UILayerType.View, { playerId, ...met });
    await game.pass(1);
    for (const button of ['抓捕', '拜访']) {
      await game.view('OtherPlayerInfoPanel').tap(button);
      answers.push(game.messages.at(-1));
    }
  }
  expect(answers).toEqual(['排位赛内无法抓捕萌宠', '排位赛内无法拜访他人家园', '对方尚未解锁萌宠功能', '对方尚未解锁家园，无法进入']);
  const card = game.view('OtherPlayerInfoPanel');
  expect([card.label('lb_name'), card.label('lb_riskPass'), card.label('lb_id')]).toEqual([saidIn('', name), `${riskLayer}关`, String(playerId)]);
  expect([card.shows('pos5'), card.shows('lb_empty'), card.shows('私聊'), card.shows('删好友')]).toEqual([true, false, false, false]);
});

test("a pet's card shows his master and what he has handed in; nobody robs himself", async () => {
  const game = await play({ account: 'new' });
  await game.tap('gp_start');
  const [pet, master] = neighbours(game);
  openView('OtherPlayerInfoPanel', UILayerType.View, { playerId: pet!.playerId });
  await game.pass(1);
  const gives = [{ type: 1, code: 1, num: 12_500 }];
  const serve = (baseInfo: { playerId: number; name: string }) =>
    PlayerModule.Ins.dispatchEvent(PlayerModuleEventType.onGetPublicPlayerMasterInfoR, {
      playerId: pet!.playerId,
      identity: 2,
      publicPlayer: { baseInfo },
      gives,
    });
  const card = game.view('OtherPlayerInfoPanel');
  serve(master!);
  expect([card.label('lb_masterName'), card.label('lb_devote'), card.shows('抢夺'), card.shows('lb_noMaster')])
    .toEqual([master!.name, '12500', true, false]);
  serve(PlayerModule.Ins.playerInfo!);
  expect(card.shows('抢夺')).toBe(false);
});

test('the photo on the own card leads to the team', async () => {
  const game = await play({ account: 'new' });
  await game.tap('gp_start');
  await game.view('HangUpView').tap('playerHead');
  const card = game.view('PlayerInfoPanel');
  expect([card.shows('lb_empty'), card.shows('该玩家尚未拥有主人！')]).toEqual([true, false]);
  await card.tap('formation');
  game.view('HeroFormationView');
});
