import { BroadcastLO } from '#client/config/lo/BroadcastLO';
import { AgentEventType } from '#client/core/agent/AgentEventType';
import { AgentMgr } from '#client/core/agent/AgentMgr';
import { PerformType } from '#client/core/constant/platform';
import { EncodeUtils } from '#client/core/utils/EncodeUtils';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { List } from '#client/extension/basecore/List';
import { single } from '#client/extension/basecore/Single';
import { BaseModule } from '#client/extension/module/BaseModule';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import { ChatModuleEventType as Event } from '#client/module/chat/ChatModuleEventType';
import { ChatProxy } from '#client/module/chat/ChatProxy';
import { getTextFlow, makeTextStyle, textFlow2BBCode, type TextElement } from '#client/module/chat/chatText';
import { checkText, type SensitiveCheckCallback } from '#client/module/chat/checkText';
import { UnreadChat } from '#client/module/chat/UnreadChat';
import { GuildModule } from '#client/module/guild/GuildModule';
import { GuildModuleEventType } from '#client/module/guild/GuildModuleEventType';
import { PlayerModule } from '#client/module/player/PlayerModule';
import {
  EChatChannelType_Chat_Enum as Channel,
  GetChatList_Chat_C2S as ChatListRequest,
  type HasReadMaxMsgId_Chat_S2C as ReadMark,
  type SChatMsg_Chat_S2C as ChatMsg,
} from '#client/proxy/proto/ChatProto';
import { SystemMessageShow_Common_Enum as Show } from '#client/proxy/proto/CommonProto';
import type { BaseInfo_GameDef_S2C as BaseInfo } from '#client/proxy/proto/GameDefProto';
import { MOST_PARTNERS, ZONE_CHAT_DAYS } from '#client/rules/chat';

/** `type` 0 is a message. */
export type ChatItem = { info: ChatMsg; textFlow: string; type: number };
export type ChatPartner = { playerId: number; dt: number; baseInfo?: BaseInfo };
export class ChatBroadcastPopInfoVo {
  constructor(readonly info: ChatItem) {}
}

type ChatEvents = {
  [Event.UpdateMessageList]: [request: Partial<ChatListRequest>];
  [Event.UpdateChatList]: [];
  [Event.NewMsg]: [message: ChatItem];
  [Event.RemovePrivateTalk]: [];
  [Event.SendMessageRResponse]: [];
  [Event.BroadcastPopComplete]: [];
  [Event.ShowBroadcastMsg]: [news: ChatBroadcastPopInfoVo];
  [Event.SelectEmoji]: [code: string];
  [Event.SelectPlayerPm]: [row: { listInfo: ChatPartner | null }];
  [Event.HasReadMaxMsgIdListUpdate]: [];
  [Event.OneHasReadMaxMsgIdListUpdate]: [mark: ReadMark];
  [Event.DeletMsg]: [channel: Channel, playerId: number];
  [Event.SelectChatElm]: [id: number];
  [Event.ChatElmTouchStart]: [id: number];
  [Event.CurChatTypeChanged]: [channel: Channel];
};

const { SameServer, EChatChannelTypeGuild: Guild, EChatChannelTypePrivate: Private, EChatChannelTypeZone: Zone } = Channel;
const CHANNELS = Object.values(Channel).filter((value) => typeof value === 'number').length;

/** What is said in all channels, with whom the player writes, and what he has read of it. */
@MVCRegister
export class ChatModule extends BaseModule<ChatEvents> {
  static get Ins() {
    return single(this);
  }
  static readonly maxPrivatePlayerNum = MOST_PARTNERS;
  static readonly ServerChatOpenLimint = ZONE_CHAT_DAYS;
  static readonly ChatNewMsgCache = 'ChatNewMsgCache';

  /** One list for each channel, the oldest message first. */
  readonly m_MessageList = new List<List<ChatItem>>();
  readonly m_PrivatePlayerList = new List<ChatPartner>();
  readonly m_serverBlackList = new List<number>();
  readonly broadcastPopInfoQueue = new List<ChatBroadcastPopInfoVo>();
  /** By partner. */
  readonly hasReadMaxMsgIdList = new Dictionary<number, ReadMark>();
  private _curChannel = SameServer;
  /** Of the service that looks for bad words: the first one stays. */
  private _url = '';
  readonly #unread = new UnreadChat(this, ChatModule.ChatNewMsgCache);
  #isPopping = false;
  /** Whose lines are kept; 0 for nobody's, null before the server has told. */
  #guildId: number | null = null;

  override onEnterGame(): void {
    for (let channel = 0; channel < CHANNELS; channel++) this.m_MessageList.add(new List());
    this.#fetch(SameServer, Guild, Private);
    // Nothing of it is kept for somebody whose connection is cut, unless it was said to him alone.
    this.needs.listen(AgentMgr.Ins, AgentEventType.LoginGameSuccess, (_type, [resumed]) => {
      if (resumed) this.#fetch(SameServer, Guild, Zone);
    });
    this.needs.listen(GuildModule.Ins, GuildModuleEventType.GetPlayerGuildRResponse, this.#followGuild);
    this.#unread.start();
    this.needs.listen(this, Event.BroadcastPopComplete, this.#popNext);
  }

  override onExitGame(): void {
    for (const list of [this.m_MessageList, this.m_PrivatePlayerList, this.m_serverBlackList, this.broadcastPopInfoQueue]) list.clear();
    this.#isPopping = false;
    this.#guildId = null;
  }

  /** Whoever changes it hears what was said in the new one, and nothing of the old one any more. */
  #followGuild(): void {
    const [last, id] = [this.#guildId, GuildModule.Ins.playerGuildDetail?.guild.id ?? 0];
    this.#guildId = id;
    if (last === null || last === id) return;
    this.GetMessageList(Guild).clear();
    this.#unread.forget(Guild);
    this.updateChatNotice();
    if (id) this.#fetch(Guild);
    else this.dispatchEvent(Event.UpdateMessageList, { channelType: Guild });
  }

  #fetch(...channels: Channel[]): void {
    for (const channelType of channels) {
      const request = new ChatListRequest({ channelType, msgId: 0 });
      ChatProxy.Ins.GetChatListRequest(request, [request]);
    }
  }

  get curChannel(): Channel {
    return this._curChannel;
  }

  set curChannel(channel: Channel) {
    this._curChannel = channel;
    this.dispatchEvent(Event.CurChatTypeChanged, channel);
    this.#unread.forget(channel);
    this.updateChatNotice();
  }

  // --- messages

  GetMessageList(channel: Channel): List<ChatItem> {
    return this.m_MessageList[channel] ?? new List();
  }

  /** A page of the history. What is newer than all that is there was said while the connection was cut. */
  SetMessageList(request: Partial<ChatListRequest>, messages: Iterable<ChatMsg>): void {
    const held = this.GetMessageList(request.channelType ?? Channel.Zero);
    const known = new Set(held.map(({ info }) => info.msgId));
    const page = [...messages];
    const newest = held.at(-1)?.info.msgId ?? Infinity;
    // So much was said that lines are missing in between: who reads further up fetches them.
    if (!request.msgId && !page.some(({ msgId }) => known.has(msgId))) held.clear();
    const missed = page.filter(({ msgId }) => msgId > newest);
    held.push(...page.filter(({ msgId }) => msgId < newest && !known.has(msgId)).map(itemOf));
    held.sort((a, b) => a.info.msgId - b.info.msgId);
    if (missed.length) missed.forEach((message) => this.AddNewMsg(message));
    else this.dispatchEvent(Event.UpdateMessageList, request);
  }

  AddNewMsg(message: ChatMsg): void {
    const channel: Channel = message.channelType;
    if (!channel) return;
    const item = itemOf(message);
    this.GetMessageList(channel).add(item);
    this.#meet(message);
    const news = message.broadcastId ? BroadcastLO.get(message.broadcastId) : null;
    if (news && news.show !== Show.ChatChannel) {
      this.broadcastPopInfoQueue.add(new ChatBroadcastPopInfoVo(item));
      this.showBroadcastMsg();
    }
    this.dispatchEvent(Event.NewMsg, item);
    this.#unread._addNewMsgNum(channel);
    this.updateChatNotice();
  }

  deleteMsgByPlayerIDs(playerIds: Iterable<number>): void {
    for (const playerId of playerIds) {
      this.m_MessageList.forEach((list, channel) => {
        const left = list.filter(({ info }) => info.fromPlayer?.playerId !== playerId);
        if (left.length === list.length) return;
        list.splice(0, list.length, ...left);
        this.dispatchEvent(Event.DeletMsg, channel, playerId);
      });
    }
  }

  /** Of the private channel, what the player and this partner have written to each other. */
  getDataProvider(channel: Channel, partnerId = 0): ChatItem[] {
    const messages = [...this.GetMessageList(channel)];
    return channel === Private ? messages.filter(({ info }) => [info.fromPlayer, info.toPlayer].some((person) => person?.playerId === partnerId)) : messages;
  }

  // --- private chat

  GetPrivatePlayerList(): List<ChatPartner> {
    return this.m_PrivatePlayerList;
  }

  SetPrivateChatList(partners: Iterable<ChatPartner>): void {
    this.m_PrivatePlayerList.clear();
    this.m_PrivatePlayerList.push(...partners);
    this.dispatchEvent(Event.UpdateChatList);
  }

  SetHasReadMaxMsgIdList(marks: Iterable<ReadMark>): void {
    this.hasReadMaxMsgIdList.clear();
    for (const mark of marks) this.hasReadMaxMsgIdList.add(mark.fromPlayerId, mark);
    this.dispatchEvent(Event.HasReadMaxMsgIdListUpdate);
  }

  updateHasReadMaxMsgIdList(partnerId: number, mark: ReadMark): void {
    const known = this.hasReadMaxMsgIdList.getValue(partnerId);
    if (known) known.maxMsgId = mark.maxMsgId;
    else this.hasReadMaxMsgIdList.add(partnerId, mark);
    this.dispatchEvent(Event.OneHasReadMaxMsgIdListUpdate, mark);
  }

  hasUnReadMsg(partnerId: number): boolean {
    const newest = this.getRecentMsg(partnerId);
    return newest !== null && !((this.hasReadMaxMsgIdList.getValue(partnerId)?.maxMsgId ?? -1) >= newest.info.msgId);
  }

  getRecentMsg(partnerId: number): ChatItem | null {
    let newest: ChatItem | null = null;
    for (const item of this.getDataProvider(Private, partnerId)) if (item.info.sendDt > (newest?.info.sendDt ?? 0)) newest = item;
    return newest;
  }

  getPlayerBaseInfo(playerId: number): BaseInfo | null {
    const people = [...this.GetMessageList(Private)].flatMap(({ info }) =>
      [info.fromPlayer, info.toPlayer].find((person) => person?.playerId === playerId) ?? []
    );
    return people.at(-1)
      ?? PlayerModule.Ins.publicPlayerData.getValue(PlayerModule.Ins.getPlayerDataKey(playerId))?.info.baseInfo
      ?? this.m_PrivatePlayerList.find((partner) => partner.playerId === playerId)?.baseInfo
      ?? null;
  }

  isInServerBlackList(playerId: number): boolean {
    return this.m_serverBlackList.contains(playerId);
  }

  /** Whoever says something may be written to, wherever he said it. Of too many, the one who has been silent longest goes. */
  #meet({ fromPlayer, sendDt }: ChatMsg): void {
    if (!fromPlayer?.playerId || fromPlayer.playerId === PlayerModule.Ins.playerInfo?.playerId) return;
    const partners = this.m_PrivatePlayerList;
    const entry: ChatPartner = { playerId: fromPlayer.playerId, dt: sendDt, baseInfo: fromPlayer };
    const place = partners.getIndexByFunc(({ playerId }) => playerId === entry.playerId);
    if (place >= 0) partners.set(place, entry);
    else partners.add(entry);
    if (partners.length <= ChatModule.maxPrivatePlayerNum) return;
    const strangers = partners.filter(({ playerId }) => !this.getRecentMsg(playerId));
    const oldest = (strangers.length ? strangers : [...partners]).reduce((a, b) => (b.dt < a.dt ? b : a));
    partners.remove(oldest);
  }

  updateChatNotice(): void {
    this.#unread.update();
  }

  // --- news that pop up, one after the other

  /** The home screen reads them out, when it can be seen. */
  showBroadcastMsg(): void {
    const next = this.broadcastPopInfoQueue[0];
    if (this.#isPopping || !next || !this.isHeard(Event.ShowBroadcastMsg)) return;
    this.#isPopping = true;
    this.broadcastPopInfoQueue.removeAt(0);
    this.dispatchEvent(Event.ShowBroadcastMsg, next);
  }

  #popNext(): void {
    this.#isPopping = false;
    this.showBroadcastMsg();
  }

  // --- texts

  makeTextStyle(text?: string, color?: string, params?: readonly unknown[]): TextElement {
    return makeTextStyle(text, color, params);
  }

  textFlow2BBCode(elements: readonly TextElement[], outlineWidth?: number): string {
    return textFlow2BBCode(elements, outlineWidth);
  }

  getTextFlow(message: ChatMsg): string {
    return getTextFlow(message);
  }

  /** Every text that a player writes for others goes through here before it is sent. */
  sensitiveCheck(text: string, callback: SensitiveCheckCallback, args: readonly unknown[]): void {
    const service = SDKMgr.Ins.getPerformConfig(PerformType.ChatDetect, '');
    if (!service) return callback('', true, text, args);
    this._url ||= EncodeUtils.decodeBase64(service);
    checkText(this._url, text, callback, args);
  }
}

const itemOf = (info: ChatMsg): ChatItem => ({ info, textFlow: getTextFlow(info), type: 0 });
