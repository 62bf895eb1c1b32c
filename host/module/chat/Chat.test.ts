import * as Proto from '#client/proxy/proto/ChatProto';
import { JoinMailBlackList_Mail_C2S, JoinMailBlackListR_Mail_S2C } from '#client/proxy/proto/MailProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { seeded } from '#client/rules/random';
import { enter, guildOf } from '#host/module/guild/guilds';
import { lead } from '#host/module/guild/life';
import { annPlays } from '#tests/annPlays';
import { TestPlayer } from '#tests/TestPlayer';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

const { EChatChannelTypePrivate: PRIVATE, EChatChannelTypeZone: ZONE, EChatChannelTypeGuild: GUILD, SameServer: OWN } = Proto.EChatChannelType_Chat_Enum;
/** Chat is open. */
const FAR_ENOUGH = 24;
const say = (who: TestPlayer, content: string, channelType = ZONE, playerId = 0) =>
  who.ask(new Proto.SendMessage_Chat_C2S({ channelType, content, playerId }), Proto.SendMessageR_Chat_S2C);
const read = async (
  who: TestPlayer,
  channelType: number,
  msgId = 0,
) => [...(await who.ask(new Proto.GetChatList_Chat_C2S({ channelType, msgId }), Proto.GetChatListR_Chat_S2C)).messageList];
const heard = ({ pushes }: TestPlayer, channelType: number) =>
  pushes.flatMap((push) => (push instanceof Proto.NewMessageP_Chat_S2C && push.message.channelType === channelType ? push.message : []));

async function town() {
  const { server, ann, player } = await annPlays(FAR_ENOUGH);
  server.game.random = seeded(5);
  const bob = await new TestPlayer(server, 'bob').enter();
  const friend = server.game.playerOf('bob', 1)!;
  server.game.change(() => (friend.state.riskLayer = FAR_ENOUGH));
  const pass = (time: object) => server.game.parts.control.run('clock', time);
  return { game: server.game, ann, player, bob, friend, pass };
}

test('two players write to each other until one blocks the other', async () => {
  const { ann, player, bob, friend, pass } = await town();
  await say(ann, '傻逼，\n\u202E/07在吗', PRIVATE, friend.id);
  const [line] = heard(bob, PRIVATE);
  expect([line!.content, line!.fromPlayer!.playerId]).toEqual(['**， /07在吗', player.id]);
  await bob.ask(new JoinMailBlackList_Mail_C2S({ playerId: player.id }), JoinMailBlackListR_Mail_S2C);
  await pass({ seconds: 5 });
  await say(ann, '在吗', PRIVATE, friend.id);
  expect([heard(ann, PRIVATE).length, heard(bob, PRIVATE).length, await read(bob, PRIVATE)]).toEqual([2, 1, []]);
  const withWhom = async (
    who: TestPlayer,
  ) => [...(await who.ask(new Proto.GetChatList_Chat_C2S({ channelType: PRIVATE }), Proto.GetChatListR_Chat_S2C)).chatList];
  await bob.ask(new Proto.RemoveChatList_Chat_C2S({ tPlayerId: player.id }), Proto.RemoveChatListR_Chat_S2C);
  await pass({ seconds: 5 });
  await say(ann, '在吗', PRIVATE, friend.id);
  expect((await withWhom(bob)).map(({ playerId }) => playerId)).not.toContain(player.id);
  const { chatList } = await ann.ask(new Proto.RemoveChatList_Chat_C2S({ tPlayerId: friend.id }), Proto.RemoveChatListR_Chat_S2C);
  expect([...chatList]).toEqual([]);
});

test('the channel of all servers opens after eight days, to whoever keeps pauses, and somebody answers', async () => {
  const { game, ann, bob, pass } = await town();
  game.parts.servers.change(1, { openTime: game.clock.now });
  await pass({ days: 7 });
  expect(await say(ann, '你好')).toEqual({ err: ErrorCode.NotNow });
  await pass({ days: 1 });
  expect(await say(ann, '长'.repeat(51))).toEqual({ err: ErrorCode.BadText });
  for (const line of ['你好', '有人吗', '好安静']) await say(ann, line);
  expect(await say(ann, '喂')).toEqual({ err: ErrorCode.NotNow });
  await pass({ seconds: 20 });
  const lines = heard(bob, ZONE);
  const own = lines.filter(({ broadcastId }) => !broadcastId);
  expect(own.map(({ content }) => content)).toEqual(['你好', '有人吗', '好安静']);
  expect(lines.at(-1)!.broadcastId).toBeGreaterThan(0);
  expect((await read(bob, ZONE, own[1]!.msgId)).map(({ msgId }) => msgId)).not.toContain(own[1]!.msgId);
});

test('whoever is there hears of others within ten minutes, and nothing twice', async () => {
  const { game, ann, pass } = await town();
  game.parts.servers.change(1, { openTime: game.clock.now });
  await pass({ days: 3 });
  for (let minute = 0; minute < 10; minute++) await pass({ seconds: 60 });
  expect((await read(ann, OWN)).length).toBeGreaterThan(0);
  await pass({ days: 7 });
  for (let minute = 0; minute < 400; minute++) await pass({ seconds: 60 });
  const said = heard(ann, ZONE).map(({ broadcastId }) => broadcastId);
  expect([said.length > 20, new Set(said).size]).toEqual([true, said.length]);
});

test('a friend whom nobody plays answers', async () => {
  const { game, ann, player, pass } = await town();
  const [robot] = player.realm.playerIds;
  await say(ann, '谢谢', PRIVATE, robot);
  await pass({ seconds: 20 });
  expect(heard(ann, PRIVATE).map(({ fromPlayer }) => fromPlayer!.playerId)).toEqual([player.id, robot]);
  expect(game.player(robot!)).not.toBeNull();
});

test('a guild talks no more for having many there', async () => {
  const { game, ann, player, friend, pass } = await town();
  game.change(() => {
    lead(player);
    enter(guildOf(player)!, friend);
  });
  game.random = () => 0.1;
  const before = heard(ann, GUILD).length;
  await pass({ seconds: 145 });
  expect(heard(ann, GUILD).length - before).toBe(1);
});
