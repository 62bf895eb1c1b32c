import { GameRichText } from '#client/extension/display/GameRichText';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { ChatModule } from '#client/module/chat/ChatModule';
import * as Proto from '#client/proxy/proto/ChatProto';
import { JoinMailBlackList_Mail_C2S, JoinMailBlackListR_Mail_S2C } from '#client/proxy/proto/MailProto';
import { ScrollView } from '#engine/ScrollView';
import { fontsArrived } from '#engine/text/fonts';
import { parseMarkup } from '#engine/text/markup';
import type { Player } from '#host/game/Player';
import { Chat } from '#host/module/chat/Chat';
import type { Part } from '#tests/Part';
import { play, type Game } from '#tests/play';
import { TestPlayer } from '#tests/TestPlayer';
import { loadContent } from '#tools/content/load';
import { createCanvas } from '@napi-rs/canvas';
import { beforeAll, expect, test, vi } from 'vitest';

beforeAll(loadContent);

const { SameServer: OWN, EChatChannelTypeGuild: GUILD, EChatChannelTypePrivate: PRIVATE, EChatChannelTypeZone: ZONE } = Proto.EChatChannelType_Chat_Enum;
const answers = Chat.handlers as Record<string, (player: Player, request: any) => object | void>;
const WORDS = btoa('http://host/words?v=1');

/** Ann stands before the chat, and Bob can hear her. */
async function enter() {
  const game = await play({ account: 'late game', switches: { ChatDetect: WORDS } });
  const { gameServer } = game.host;
  gameServer.game.parts.servers.change(1, { openTime: gameServer.game.clock.now - 30 * 86400 });
  await game.tap('gp_start');
  const bob = await new TestPlayer(gameServer, 'bob').enter();
  const friend = gameServer.game.playerOf('bob', 1)!;
  gameServer.game.change(() => (friend.state.riskLayer = 100));
  return { game, bob, friend };
}

async function say(window: Part, game: Game, text: string): Promise<void> {
  window.type('input_edt', text);
  await window.tap('send_btn');
  await game.pass(0.2);
}

/** The line without its marks. */
const textOf = (row: Part): string => parseMarkup(row.label('content_lb')).map((run) => ('text' in run ? run.text : '')).join('');
const own = (game: Game, window: Part) => window.items('chat_scr').filter((row) => row.label('player_name_lb') === game.player.state.name);

test('what the player says goes through the word service once, and is nothing but text and faces', async () => {
  const asked = vi.spyOn(answers, 'GetChatList');
  const sent = vi.spyOn(answers, 'SendMessage');
  const { game } = await enter();
  expect(asked.mock.calls.map(([, request]) => [request.channelType, request.msgId])).toEqual([[OWN, 0], [GUILD, 0], [PRIVATE, 0]]);
  await game.tap('gp_chat');
  const window = game.view('ChatView');
  window.type('input_edt', 'hi/07/5');
  const button = window.part('send_btn').node.middle;
  game.touch(button);
  game.touch(button);
  await game.pass(1.5);
  expect(sent).toHaveBeenCalledTimes(1);
  const [line] = own(game, window);
  const faces = line!.part('content_lb').node.children.filter(({ activeInTree }) => activeInTree);
  expect([textOf(line!), faces.map(({ width, height }) => [width, height])]).toEqual(['hi/5', [[26, 26]]]);
  await say(window, game, '还在吗');
  expect(game.messages.at(-1)).toMatch(/^口舌干燥的，请休息[34]秒$/);

  await game.pass(6);
  await say(window, game, ' 　 ');
  expect([game.messages.at(-1), sent.mock.calls.length]).toEqual(['不能发送空消息', 1]);
  await game.host.control.run('http', { action: 'words', fault: 'fail' });
  await say(window, game, '<color=#ff0000>x</color>');
  expect([game.messages.at(-1), sent.mock.calls.length]).toEqual(['请求失败，请重试', 1]);
  await window.tap('send_btn');
  await game.pass(1);
  expect(textOf(own(game, window).at(-1)!)).toBe('<color=#ff0000>x</color>');
});

test('a friend who writes looks in at the home screen, until he is blocked or sent away', async () => {
  const read = vi.spyOn(answers, 'ReadMsg');
  const { game, bob, friend } = await enter();
  const write = (content: string) =>
    bob.ask(new Proto.SendMessage_Chat_C2S({ channelType: PRIVATE, content, playerId: game.player.id }), Proto.SendMessageR_Chat_S2C);
  await write('你家的汤开了');
  await game.pass(1);
  await game.tap('new_msg_item');
  const window = game.view('ChatPmView');
  expect(window.items('chat_scr').map(textOf)).toEqual(['你家的汤开了']);
  const partner = () => window.items('pm_head_list').find((row) => row.shows(friend.state.name))!;
  const reads = () => read.mock.calls.filter(([, { chatPlayerId }]) => chatPlayerId === friend.id).length;
  expect(reads()).toBe(1);
  await partner().tap('player_name_lb');
  expect(reads()).toBe(1);

  await bob.ask(new JoinMailBlackList_Mail_C2S({ playerId: game.player.id }), JoinMailBlackListR_Mail_S2C);
  bob.pushes.length = 0;
  await say(window, game, '来了');
  expect([window.shows('来了'), bob.pushes.some((push) => push instanceof Proto.NewMessageP_Chat_S2C)]).toEqual([true, false]);
  for (let left = window.items('pm_head_list').length - 1; left > 0; left--) await window.items('pm_head_list')[0]!.tap('rm_btn');
  expect(game.shows('ChatPmView')).toBe(false);
});

test('what others have said while the connection was cut is there afterwards, once, though the host keeps none of it', async () => {
  const { game, bob } = await enter();
  const { gameServer } = game.host;
  await game.tap('gp_chat');
  const window = game.view('ChatView');
  const write = (content: string) => bob.ask(new Proto.SendMessage_Chat_C2S({ channelType: ZONE, content }), Proto.SendMessageR_Chat_S2C);
  await write('先说一句');
  SocketMgr.Ins.blockConnect = true;
  await game.host.control.run('drop', { account: 'ann' });
  const kept = vi.spyOn(gameServer.game.sessionOf(game.player)!, 'send');
  await write('你听得见吗');
  expect(kept).not.toHaveBeenCalled();
  SocketMgr.Ins.blockConnect = false;
  await game.pass(30);
  await write('回来啦');
  await game.pass(1);
  expect(window.items('chat_scr').map(textOf).filter((text) => ['先说一句', '你听得见吗', '回来啦'].includes(text))).toEqual(['先说一句', '你听得见吗',
    '回来啦']);
});

test('a line whose glyphs come late has room in its bubble', async () => {
  const { game, bob } = await enter();
  const pen = vi.spyOn(Object.getPrototypeOf(createCanvas(1, 1).getContext('2d')), 'measureText').mockReturnValue({ width: 1 });
  await game.tap('gp_chat');
  await bob.ask(new Proto.SendMessage_Chat_C2S({ channelType: ZONE, content: '今晚的月亮像一块大饼' }), Proto.SendMessageR_Chat_S2C);
  await game.pass(1);
  const line = game.view('ChatView').items('chat_scr').at(-1)!;
  pen.mockRestore();
  fontsArrived();
  const [words] = line.part('content_lb').node.getComponent(GameRichText)!.segments;
  expect(line.part('content_bg').node.width).toBeGreaterThan(words!.width);
});

test('a long channel is there at once, and who reads further up is left in peace', async () => {
  const { game, bob } = await enter();
  const message = (msgId: number) => new Proto.SChatMsg_Chat_S2C({ msgId, channelType: ZONE, content: `第${msgId}句`, sendDt: msgId });
  ChatModule.Ins.SetMessageList({ channelType: ZONE, msgId: 0 }, Array.from({ length: 500 }, (_, line) => message(line + 1)));
  await game.tap('gp_chat');
  const window = game.view('ChatView');
  expect(textOf(window.items('chat_scr').at(-1)!)).toBe('第500句');
  const scroll = window.part('chat_scr').node.getComponent(ScrollView)!;
  scroll.scrollTo(0, 5000);
  await game.pass(0.1);
  const shown = () => window.items('chat_scr').map(textOf);
  const [lines, tip] = [shown(), window.part('new_msg_tip').node];
  await bob.ask(new Proto.SendMessage_Chat_C2S({ channelType: ZONE, content: '有人吗' }), Proto.SendMessageR_Chat_S2C);
  await game.pass(1);
  expect([shown(), scroll.offset.y, tip.x]).toEqual([lines, 5000, 0]);
  await window.tap('new_msg_tip');
  expect(shown().at(-1)).toBe('有人吗');
});
