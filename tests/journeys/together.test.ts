import { openView, type ViewName } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { EChatChannelType_Chat_Enum as Channel, SendMessage_Chat_C2S, SendMessageR_Chat_S2C } from '#client/proxy/proto/ChatProto';
import * as Friend from '#client/proxy/proto/FriendProto';
import { EGuildOperationType_Guild_Enum as Operation, GuildOperation_Guild_C2S, GuildOperationR_Guild_S2C } from '#client/proxy/proto/GuildProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { isRobot } from '#host/game/robots';
import { homeOf } from '#host/module/friend/homes';
import { befriend, peopleOf } from '#host/module/friend/people';
import { applicantsOf, enter, found, guildOf, guildsOf, roomIn } from '#host/module/guild/guilds';
import { play, type Game } from '#tests/play';
import { TestPlayer } from '#tests/TestPlayer';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

const { FriendDisturbType_Friend_Enum: Mess } = Friend;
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
  expect([row().shows('在线'), game.view('FriendView').shows('还没有邻居，先交个朋友吧')]).toEqual([true, false]);
  await server.sessionOf(friend)!.close();
  await game.pass(1);
  expect(row().shows('在线')).toBe(false);
  const card = await show(game, 'OtherPlayerInfoPanel', { playerId: friend.id });
  await card.tap('btn_friend');
  await game.tap('确 定');
  await game.pass(1);
  expect([game.view('FriendView').shows(friend.state.name), UIMgr.Ins.isOpen('OtherPlayerInfoPanel')]).toEqual([false, false]);
});

test('who was refused, or is a friend no more, can be asked again; who has asked himself is a friend at once, with his home', async () => {
  const { game, bob, friend, server } = await annAndBob();
  const tell = (request: object, reply: typeof Friend.DelFriendR_Friend_S2C) => bob.ask(request, reply);
  const friendId = game.player.id;
  const window = await show(game, 'FriendView', { viewIndex: 1 });
  const ask = async () => {
    window.type('edit_search', friend.state.name);
    await window.tap('搜索');
    await window.tap('申请');
    return peopleOf(friend).requests.includes(friendId);
  };
  await tell(new Friend.DelFriend_Friend_C2S({ friendId }), Friend.DelFriendR_Friend_S2C);
  expect(await ask()).toBe(true);
  await tell(new Friend.RejectRequest_Friend_C2S({ friendId }), Friend.RejectRequestR_Friend_S2C);
  await game.pass(21);
  expect(await ask()).toBe(true);
  await tell(new Friend.AgreeRequest_Friend_C2S({ friendId }), Friend.AgreeRequestR_Friend_S2C);
  await tell(new Friend.DelFriend_Friend_C2S({ friendId }), Friend.DelFriendR_Friend_S2C);
  expect(await ask()).toBe(true);

  await tell(new Friend.RejectRequest_Friend_C2S({ friendId }), Friend.RejectRequestR_Friend_S2C);
  server.change(() => Object.assign(homeOf(friend).dish, { refreshDt: server.clock.now }));
  await tell(new Friend.AddFriend_Friend_C2S({ friendId }), Friend.AddFriendR_Friend_S2C);
  await game.pass(21);
  await ask();
  expect(game.messages.at(-1)).toBe(`${friend.state.name}成为了您的好友`);
  await window.tap('我的好友');
  expect(window.item('list', friend.state.name).shows('占领')).toBe(true);
});

test('a friend cleans the home that one is looking at', async () => {
  const { game, bob, server } = await annAndBob();
  server.change(() => Object.assign(homeOf(game.player), { nextVisit: server.clock.now + DAY, mess: [[Mess.Sofa, 5]] }));
  const home = await show(game, 'FriendHomelandMainView', { playerId: game.player.id, openWay: 0 });
  expect(home.shows('touch_to_clean')).toBe(true);
  await bob.ask(new Friend.ClearHome_Friend_C2S({ playerId: game.player.id }), Friend.ClearHomeR_Friend_S2C);
  await game.pass(1);
  expect([home.shows('touch_to_clean'), game.messages.at(-1)]).toEqual([false, expect.stringContaining('打扫了家园')]);
});

test('a guest sees what the owner and others do in a home', async () => {
  const { game, bob, friend, server } = await annAndBob();
  const { now } = server.clock;
  server.change(() =>
    Object.assign(homeOf(friend), { nextVisit: now + DAY, mess: [[Mess.Sofa, 5]], dish: { level: 1, playerId: 0, openDt: 0, refreshDt: now } })
  );
  const home = await show(game, 'FriendHomelandMainView', { playerId: friend.id, openWay: 0 });
  const seen = () => [home.shows('touch_to_clean'), home.shows('可享用')];
  expect(seen()).toEqual([true, true]);
  await bob.ask(new Friend.ClearHome_Friend_C2S({ playerId: friend.id }), Friend.ClearHomeR_Friend_S2C);
  await bob.ask(new Friend.CaptureCan_Friend_C2S({ playerId: friend.id, holderId: 0, level: 1 }), Friend.CaptureCanR_Friend_S2C);
  await game.pass(1);
  expect(seen()).toEqual([false, false]);
  expect(game.messages.some((text) => text.includes('打扫'))).toBe(false);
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

/** Bob leads a guild, and Ann stands before its door. */
async function bobsGuild() {
  const together = await annAndBob();
  const { game, bob, friend, server } = together;
  const flag = { notice: '', avatar: 'sign_paw', icon: 'flag_red', requireFightCap: 0 };
  const guild = server.change(() => found(friend, { name: '铜锣巷', ...flag }));
  const operate = (operationType: number, id = game.player.id) => bob.ask(new GuildOperation_Guild_C2S({ operationType, id }), GuildOperationR_Guild_S2C);
  const letIn = async () => {
    server.change(() => applicantsOf(guild).push(game.player.id));
    await operate(Operation.AgreeJoin);
    await game.pass(1);
  };
  return { ...together, guild, flag, operate, letIn };
}

test('in the guild one hears what its members say, from before one came, and afterwards no more', async () => {
  const { game, bob, operate, letIn } = await bobsGuild();
  const say = (content: string) => bob.ask(new SendMessage_Chat_C2S({ channelType: Channel.EChatChannelTypeGuild, content }), SendMessageR_Chat_S2C);
  await say('门没锁');
  const lane = await show(game, 'ChatView', { channelType: Channel.EChatChannelTypeGuild });
  const seen = () => [lane.items('chat_scr').length, lane.shows('send_btn')];
  expect(seen()).toEqual([0, false]);
  await letIn();
  expect([lane.shows('门没锁'), lane.shows('send_btn')]).toEqual([true, true]);
  await operate(Operation.TickOut);
  await game.pass(1);
  expect(seen()).toEqual([0, false]);
  await lane.tap('close_btn');
  expect(game.part('gp_chat').shows('小镇广播')).toBe(true);
});

test("who is thrown out stands in none of the guild's rooms any more", async () => {
  const { game, operate, letIn } = await bobsGuild();
  await letIn();
  await operate(Operation.AppointVice);
  await game.pass(1);
  await show(game, 'GuildUpdateNoticeView');
  await operate(Operation.RelieveVice);
  await game.pass(1);
  expect(UIMgr.Ins.isOpen('GuildUpdateNoticeView')).toBe(false);
  for (const room of ['GuildManagerCenterView', 'GuildWarAdvNoticeView', 'GuildWarMain2View', 'GuildWarFightInfoView'] as const) await show(game, room);
  await operate(Operation.TickOut);
  await game.pass(1);
  expect([...UIMgr.Ins.shownOn(UILayerType.View).map(({ name }) => name), game.messages.at(-1)]).toEqual(['你已被请出联盟']);
});

test('who thinks better of it, or finds another guild, waits at the door no more', async () => {
  const game = await play({ account: 'guild leader' });
  await game.tap('gp_start');
  const { gameServer } = game.host;
  const { id, realm } = guildOf(game.player)!;
  const arrive = async (name: string) => {
    const line = await new TestPlayer(gameServer, name).enter();
    const player = gameServer.game.playerOf(name, 1)!;
    gameServer.game.change(() => (player.state.riskLayer = 100));
    const operate = (operationType: number) => line.ask(new GuildOperation_Guild_C2S({ operationType, id }), GuildOperationR_Guild_S2C);
    await operate(Operation.Join);
    return { player, operate };
  };
  const [bob, cat] = [await arrive('bob'), await arrive('cat')];
  const door = await show(game, 'GuildApplicantListView');
  const waiting = () => [bob, cat].map(({ player }) => door.shows(player.state.name));
  expect(waiting()).toEqual([true, true]);
  await bob.operate(Operation.CancelJoin);
  gameServer.game.change(() => enter(guildsOf(realm).find((guild) => guild.id !== id)!, cat.player));
  await game.pass(1);
  expect(waiting()).toEqual([false, false]);
});
