import { openView, type ViewName } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { ClearHome_Friend_C2S, ClearHomeR_Friend_S2C, FriendDisturbType_Friend_Enum as Mess } from '#client/proxy/proto/FriendProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { isRobot } from '#host/game/robots';
import { homeOf } from '#host/module/friend/homes';
import { befriend } from '#host/module/friend/people';
import { applicantsOf, enter, found, guildOf, roomIn } from '#host/module/guild/guilds';
import { play, type Game } from '#tests/play';
import { TestPlayer } from '#tests/TestPlayer';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

const DAY = 86400;

beforeAll(loadContent);

/** Ann plays, and Bob is her friend on the same host. */
async function annAndBob() {
  const game = await play({ account: 'late game' });
  await game.tap('gp_start');
  const { gameServer } = game.host;
  const bob = await new TestPlayer(gameServer, 'bob').enter();
  const friend = gameServer.game.playerOf('bob', 1)!;
  gameServer.game.change(() => {
    friend.state.riskLayer = 100;
    befriend(game.player, friend);
  });
  return { game, bob, friend, server: gameServer.game };
}

async function show(game: Game, view: ViewName, data?: object) {
  openView(view, UILayerType.View, data as never);
  await game.pass(1);
  return game.view(view);
}

test('who looks at her friends sees who they are now, and no longer whom she has deleted', async () => {
  const { game, friend, server } = await annAndBob();
  const row = () => game.view('FriendView').item('list', friend.state.name);
  await show(game, 'FriendView');
  expect(row().shows('在线')).toBe(true);
  await server.sessionOf(friend)!.close();
  await game.pass(21);
  expect(row().shows('在线')).toBe(false);
  const card = await show(game, 'OtherPlayerInfoPanel', { playerId: friend.id });
  await card.tap('btn_friend');
  await game.tap('确 定');
  await game.pass(1);
  expect([game.view('FriendView').shows(friend.state.name), UIMgr.Ins.isOpen('OtherPlayerInfoPanel')]).toEqual([false, false]);
});

test('a friend cleans the home that one is looking at', async () => {
  const { game, bob, server } = await annAndBob();
  server.change(() => Object.assign(homeOf(game.player), { nextVisit: server.clock.now + DAY, mess: [[Mess.Sofa, 5]] }));
  const home = await show(game, 'FriendHomelandMainView', { playerId: game.player.id, openWay: 0 });
  expect(home.shows('touch_to_clean')).toBe(true);
  await bob.ask(new ClearHome_Friend_C2S({ playerId: game.player.id }), ClearHomeR_Friend_S2C);
  await game.pass(1);
  expect([home.shows('touch_to_clean'), game.messages.at(-1)]).toEqual([false, expect.stringContaining('打扫了家园')]);
});

test('where the guild has one place left, a player gets it before those whom nobody plays', async () => {
  const { game, friend, server } = await annAndBob();
  const guild = server.change(() => {
    const made = found(game.player, { name: '铜锣巷', notice: '', avatar: 'sign_paw', icon: 'flag_red', requireFightCap: 0 });
    const strangers = game.player.realm.playerIds.filter(isRobot).map((id) => server.player(id)!).filter((player) => !guildOf(player));
    while (roomIn(made) > 1) enter(made, strangers.pop()!);
    applicantsOf(made).push(strangers.pop()!.id, friend.id);
    return made;
  });
  await game.reload();
  await game.tap('gp_start');
  const door = await show(game, 'GuildApplicantListView');
  await door.tap('btn_agreeAll');
  expect([guild.has(friend), roomIn(guild)]).toEqual([true, 0]);
});

test('who comes back after a login elsewhere is at home, and nothing lies over it', async () => {
  const { game, server } = await annAndBob();
  openView('ChampionView', UILayerType.FullScreen);
  await show(game, 'HeroMainView');
  server.end(server.sessionOf(game.player)!, ErrorCode.OtherDevice);
  await game.pass(1);
  await game.view('NetRecontentView').tap('btn_confirm');
  await game.pass(3);
  expect([UIMgr.Ins.isOpenAndShowed('HangUpView'), UIMgr.Ins.shownOn(UILayerType.View)]).toEqual([true, []]);
});
