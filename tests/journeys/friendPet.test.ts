import { serverTime } from '#client/core/manager/TimerManager';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { BattleMain } from '#client/module/battle/scene/BattleMain';
import { FriendPetModule } from '#client/module/friendPet/FriendPetModule';
import { EBattleType_Battle_Enum as Fight } from '#client/proxy/proto/BattleProto';
import { CatchPet_FriendPet_C2S, CatchPetR_FriendPet_S2C } from '#client/proxy/proto/FriendPetProto';
import { FriendPetMailType_Friend_Enum as Letter } from '#client/proxy/proto/FriendProto';
import type { Player } from '#host/game/Player';
import { homeOf } from '#host/module/friend/homes';
import { befriend } from '#host/module/friend/people';
import { hire, masterOf, petsOf } from '#host/module/friendPet/jobs';
import { tellStory } from '#host/module/friendPet/letters';
import { heroesOf } from '#host/module/hero/heroes';
import { play, type Game } from '#tests/play';
import { TestPlayer } from '#tests/TestPlayer';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

const HOUR = 3600;

beforeAll(loadContent);

async function start(): Promise<{ game: Game; weak: Player[]; change: (step: () => void) => unknown }> {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  const { game: server } = game.host.gameServer;
  const robots = server.realm(1).playerIds.filter((id) => id < 100_000).map((id) => server.player(id)!).filter(({ state }) => state.riskLayer > 80);
  const weak = robots.sort((a, b) => a.state.fightCap - b.state.fightCap);
  // With their runes even the weakest would win now and then.
  server.change(() => weak.slice(0, 8).forEach((robot) => heroesOf(robot).all.forEach((hero) => (hero.level = 1))));
  return { game, weak, change: (step) => server.change(step) };
}

const now = ({ host: { gameServer } }: Game): number => gameServer.game.clock.now;

async function open(game: Game, name: Parameters<typeof openView>[0], data?: object) {
  openView(name, UILayerType.View, data as never);
  await game.pass(0.6);
  return game.view(name);
}

test('kennels open one after the other, and no sixth pet comes', async () => {
  const { game, weak, change } = await start();
  await change(() => (game.player.state.riskLayer = 90));
  await game.reload();
  await game.tap('gp_start');
  const panel = await open(game, 'FriendPetMainPanel', { playerId: game.player.id, master: {}, petInfos: [], isOwn: true });
  await panel.items('petList')[1]!.tap('hut');
  expect(game.messages.at(-1)).toBe('通关90关解锁');
  await change(() => hire(game.player, weak[0]!, now(game)));
  FriendPetModule.Ins.onUpdateData();
  await game.pass(0.5);
  await (await open(game, 'FriendPetChallengePanel', { playerId: weak[1]!.id })).tap('challengeBtn');
  expect([game.messages.at(-1), petsOf(game.player).length]).toEqual(['萌宠位置已满', 1]);
});

test("somebody else's pet is won from his master, and works at home from then on", async () => {
  const { game, weak: [pet, master], change } = await start();
  await change(() => hire(master!, pet!, now(game)));
  const panel = await open(game, 'FriendPetChallengePanel', { playerId: pet!.id });
  expect([panel.label('identityTips'), panel.label('lb_opponent')]).toEqual(['Ps:TA是萌宠，你将与TA的主人进行争夺战斗！', `${master!.state.name}的队伍`]);
  await panel.tap('challengeBtn');
  await game.pass(1);
  expect([masterOf(pet!)?.id, petsOf(master!).length]).toEqual([game.player.id, 0]);
  expect(FriendPetModule.Ins.petInfos.map(({ baseInfo }) => baseInfo.name)).toEqual([pet!.state.name]);
});

test('whoever is caught by another player sees his master on the wall at once, until he has beaten him', async () => {
  const { game, change } = await start();
  const { gameServer } = game.host;
  await game.host.control.run('account', { name: 'bob', secret: 'of bob', preset: 'late game' });
  const bob = await new TestPlayer(gameServer, 'bob').enter();
  const master = gameServer.game.playerOf('bob', 1)!;
  const home = await open(game, 'FriendHomelandMainView', { playerId: game.player.id, openWay: 0 });
  const strengthen = (winner: Player, loser: Player) => change(() => {
    for (const hero of heroesOf(winner).all) hero.level = 200;
    for (const hero of heroesOf(loser).all) hero.level = 1;
  });
  await strengthen(master, game.player);
  await bob.ask(new CatchPet_FriendPet_C2S({ playerId: game.player.id }), CatchPetR_FriendPet_S2C);
  await game.pass(1);
  expect([home.label('master_pid_lb'), petsOf(master)]).toEqual([`ID:${master.id}`, [game.player]]);
  await strengthen(game.player, master);
  await (await open(game, 'FriendPetRebalPanel')).tap('challengeBtn');
  await game.pass(1);
  expect([home.shows(`ID:${master.id}`), petsOf(master)]).toEqual([false, []]);
});

test('whoever beats his master is free, and takes his pay along', async () => {
  const { game, weak: [master], change } = await start();
  await change(() => hire(master!, game.player, now(game) - 5 * HOUR));
  const home = await open(game, 'FriendHomelandMainView', { playerId: game.player.id, openWay: 0 });
  const gold = game.player.state.money[1]!;
  await (await open(game, 'FriendPetRebalPanel')).tap('challengeBtn');
  await game.pass(1);
  expect([masterOf(game.player), petsOf(master!).length, home.shows(`ID:${master!.id}`)]).toEqual([null, 0, false]);
  expect(game.player.state.money[1]).toBeGreaterThan(gold);
});

test('five pets work at five places, and each at another one after an hour', async () => {
  const { game, weak, change } = await start();
  await change(() => {
    game.player.state.riskLayer = 280;
    weak.slice(0, 5).forEach((pet) => hire(game.player, pet, now(game)));
  });
  await game.reload();
  await game.tap('gp_start');
  await game.pass(1);
  const { petInfos } = FriendPetModule.Ins;
  const places = () => petInfos.map((pet) => FriendPetModule.Ins.getPetWorkIndex(game.player.id, pet));
  const before = places();
  await game.leave(HOUR - 60);
  expect(places()).toEqual(before);
  await game.leave(120);
  await game.pass(6);
  const after = places();
  expect([new Set(before).size, new Set(after).size, after.some((place, index) => place === before[index])]).toEqual([5, 5, false]);
});

test('one walks from friend to friend, past those without a home; a letter lies in the own box only', async () => {
  const { game, weak, change } = await start();
  const friends = weak.slice(-3).sort((a, b) => a.id - b.id);
  await change(() => friends.forEach((friend, index) => {
    friend.state.riskLayer = index === 1 ? 20 : 200;
    befriend(friend, game.player);
    if (index !== 1) homeOf(friend).nextVisit = now(game) + 9 * HOUR;
    if (!index) tellStory(Letter.Release, { pet: friend, master: game.player }, friend, now(game));
  }));
  await game.pass(1);
  const home = await open(game, 'FriendHomelandMainView', { playerId: friends[0]!.id, openWay: 0, selectListType: 0 });
  expect([home.shows('left_btn'), home.shows('right_btn')]).toEqual([false, true]);
  await home.tap('right_btn');
  await game.pass(0.4);
  expect([home.label('own_name_lb'), home.shows('left_btn'), home.shows('right_btn')]).toEqual([friends[2]!.state.name, true, false]);
  for (let i = 0; i < 10; i++) await home.tap(i % 2 ? 'right_btn' : 'left_btn');
  await game.pass(1);
  expect([home.label('own_name_lb'), home.shows('mail_tip_img')]).toEqual([friends[2]!.state.name, false]);
  await home.tap('go_home_btn');
  expect(home.shows('mail_tip_img')).toBe(true);
});

test('a letter that has just expired stays closed', async () => {
  const { game, weak: [pet], change } = await start();
  await change(() => tellStory(Letter.Release, { pet: pet!, master: game.player }, pet!, now(game)));
  const panel = await open(game, 'FriendPetMailMainPanel');
  const [letter] = FriendPetModule.Ins.mailDic.getValues();
  letter!.expireTime = serverTime();
  await panel.items('pet_mail_list_item')[0]!.tap('mailButton');
  expect([game.messages.at(-1), UIMgr.Ins.isOpen('FriendPetMailDetailPanel')]).toEqual(['邮件已过期', false]);
  letter!.expireTime = serverTime() + 1;
  await panel.items('pet_mail_list_item')[0]!.tap('mailButton');
  expect(game.view('FriendPetMailDetailPanel').label('_lb_title')).toBe('可以回家了');
});

test('a letter about a fight shows that very fight again', async () => {
  const { game, weak: [pet] } = await start();
  await (await open(game, 'FriendPetChallengePanel', { playerId: pet!.id })).tap('challengeBtn');
  await game.pass(1);
  const [letter] = FriendPetModule.Ins.mailDic.getValues();
  await game.reload();
  await game.tap('gp_start');
  await (await open(game, 'FriendPetMailMainPanel')).items('pet_mail_list_item')[0]!.tap('mailButton');
  await game.view('FriendPetMailDetailPanel').tap('_btn_watch');
  await game.pass(2);
  const replay = game.node.getComponentsInChildren(BattleMain).find(({ battleStatus }) => battleStatus.battleType === Fight.EBattleTypeBattleBack);
  expect(replay?.battleStatus.uuid).toBe(letter!.battleUuid);
});
