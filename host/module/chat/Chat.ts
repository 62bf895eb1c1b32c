import { HangUpLO } from '#client/config/lo/HangUpLO';
import { UnlockLO } from '#client/config/lo/UnlockLO';
import { ChatDefine } from '#client/proxy/define/ChatDefine';
import { EChatChannelType_Chat_Enum as Channel } from '#client/proxy/proto/ChatProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { LONGEST_LINE, News, SendCDTime } from '#client/rules/chat';
import { ErrorCode } from '#client/rules/ErrorCode';
import { blackListOf } from '#host/game/blackList';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { serverModule } from '#host/game/serverModule';
import { demandUnlocked } from '#host/game/unlocks';
import { lineOf, screened } from '#host/game/words';
import { hasZone, listenersOf, pageOf, say, whisper } from '#host/module/chat/channels';
import { announce } from '#host/module/chat/news';
import { chatList, markRead, meet, part, readMarks } from '#host/module/chat/partners';
import { greet, hear, hearInGuild, hearWhisper, rehearse, startTalk } from '#host/module/chat/talk';

const { EChatChannelTypeGuild: Guild, EChatChannelTypePrivate: Private, EChatChannelTypeZone: Zone } = Channel;
/** Whoever was silent for a while may say so much at once. */
const BREATH = 3;

export const Chat = serverModule(ChatDefine, {
  GetChatList(player, { channelType = 0, msgId = 0 }) {
    const messageList = pageOf(player, channelType, msgId);
    return channelType === Private && !msgId
      ? { messageList, chatList: chatList(player), hasReadMaxMsgIdList: readMarks(player) }
      : { messageList };
  },

  SendMessage(player, { channelType = 0, content = '', playerId = 0 }) {
    demandUnlocked(player, Module.ChatServer);
    const line = lineOf(content);
    demand(line && [...line].length <= LONGEST_LINE, ErrorCode.BadText);
    breathe(player);
    const text = screened(line);
    if (channelType === Private) writeTo(player, playerId, text);
    else if (channelType === Guild) {
      const guild = player.group('Guild');
      demand(guild, ErrorCode.NotNow);
      say(guild, Guild, { from: player.id, text }, guild.members);
      hearInGuild(player, text);
    } else {
      // The own server's channel belongs to the news.
      demand(channelType === Zone && hasZone(player.realm), ErrorCode.NotNow);
      say(player.realm, Zone, { from: player.id, text }, listenersOf(player.game));
      hear(player, text);
    }
  },

  ReadMsg(player, { chatPlayerId = 0, msgId = 0 }) {
    markRead(player, chatPlayerId, msgId);
  },

  AddChatList(player, { tPlayerId = 0 }) {
    demand(player.game.player(tPlayerId) && tPlayerId !== player.id, ErrorCode.BadValue);
    meet(player, tPlayerId);
    return { chatList: chatList(player) };
  },
  RemoveChatList(player, { tPlayerId = 0 }) {
    part(player, tPlayerId);
    return { chatList: chatList(player) };
  },

  /** Nobody is silenced on this host. */
  GetServerBlackList: () => ({ playerIds: [] }),
}, {
  create(player, preset) {
    if (preset === 'late game') rehearse(player);
  },
  enter: startTalk,
  deed(player, deed, before) {
    if (deed !== Deed.HangUpSystemSection) return;
    tellOfChapter(player);
    const opening = UnlockLO.get(Module.ChatServer)?.condition[1] ?? Infinity;
    if (before < opening && player.state.riskLayer > opening) greet(player);
  },
});

function writeTo(player: Player, playerId: number, text: string): void {
  const partner = player.game.player(playerId);
  demand(partner && partner !== player, ErrorCode.BadValue);
  meet(player, partner.id);
  if (!blackListOf(partner).has(player.id)) meet(partner, player.id);
  whisper(player, partner, { text });
  hearWhisper(player, partner, text);
}

/** A client keeps longer pauses; who goes without one talks too much. */
function breathe(player: Player): void {
  const { exact } = player.game.clock;
  const breath = player.part('Breath', () => ({ left: BREATH, at: exact }));
  breath.left = Math.min(BREATH, breath.left + Math.max(0, exact - breath.at) / 1000 / SendCDTime);
  breath.at = exact;
  demand(breath.left >= 1, ErrorCode.NotNow);
  breath.left--;
}

/** He has just beaten a chapter's last section. */
function tellOfChapter({ state, realm }: Player): void {
  const [passed, next] = [state.riskLayer - 1, state.riskLayer].map((section) => HangUpLO.get(section)?.chapterID);
  if (passed && passed !== next) announce(realm, News.ChapterPassed, [state.name, passed]);
}
