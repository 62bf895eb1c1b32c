import { int64, list, Message, optional, string, uint32, uint64 } from '#client/extension/stream/Message';
import { BaseInfo_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

/** 0 is no channel; the values index the lists of the channels. */
export enum EChatChannelType_Chat_Enum {
  Zero = 0,
  SameServer = 1,
  EChatChannelTypeGuild = 2,
  EChatChannelTypePrivate = 3,
  EChatChannelTypeZone = 4,
  EChatChannelTypeWorld = 5,
}

export enum EChatSendCheckType_Chat_Enum {
  Length = 1,
}

export class SChatMsg_Chat_S2C extends Message({
  /** Later messages have greater ones. */
  msgId: uint64,
  channelType: uint32,
  /** Nobody sends the news. */
  fromPlayer: optional(() => BaseInfo_GameDef_S2C),
  /** In private chat. */
  toPlayer: optional(() => BaseInfo_GameDef_S2C),
  sendDt: uint32,
  /** Of news: JSON of the values that fill the gaps in the text of the broadcast. */
  content: string,
  /** `BroadcastLO`; without a row there it is an ordinary message. */
  broadcastId: uint32,
}) {}
/** A partner in private chat, and when the two last wrote. */
export class ChatListInfo_Chat_S2C extends Message({ playerId: int64, dt: uint32, baseInfo: optional(() => BaseInfo_GameDef_S2C) }) {}
export class HasReadMaxMsgId_Chat_S2C extends Message({ fromPlayerId: uint64, maxMsgId: uint64 }) {}

/** `msgId`: 0 for the newest messages, else those before this one. */
export class GetChatList_Chat_C2S extends Message({ channelType: uint32, msgId: uint64 }) {}
export class GetChatListR_Chat_S2C extends Message({
  err: int64,
  messageList: list(() => SChatMsg_Chat_S2C),
  chatList: list(() => ChatListInfo_Chat_S2C),
  hasReadMaxMsgIdList: list(() => HasReadMaxMsgId_Chat_S2C),
  unReadMaxMsgId: uint64,
}) {}
export class SendMessage_Chat_C2S extends Message({
  channelType: uint32,
  checkType: uint32,
  content: string,
  moduleId: uint32,
  params: string,
  /** The partner in private chat, else 0. */
  playerId: int64,
  teamId: uint32,
}) {}
export class SendMessageR_Chat_S2C extends Message({ err: int64 }) {}
export class NewMessageP_Chat_S2C extends Message({ message: () => SChatMsg_Chat_S2C }) {}
export class BroadcastP_Chat_S2C extends Message({ message: () => SChatMsg_Chat_S2C }) {}
export class ReadMsg_Chat_C2S extends Message({ channelType: uint32, chatPlayerId: int64, playerId: int64, msgId: uint64 }) {}
export class ReadMsgR_Chat_S2C extends Message({ err: int64 }) {}
export class AddChatList_Chat_C2S extends Message({ tPlayerId: int64 }) {}
export class AddChatListR_Chat_S2C extends Message({ err: int64, chatList: list(() => ChatListInfo_Chat_S2C) }) {}
export class RemoveChatList_Chat_C2S extends Message({ tPlayerId: int64 }) {}
export class RemoveChatListR_Chat_S2C extends Message({ err: int64, chatList: list(() => ChatListInfo_Chat_S2C) }) {}
/** Ids of players: all that they have written goes. */
export class DeleteChatMsgP_Chat_S2C extends Message({ msgIds: list(uint64) }) {}
export class GetServerBlackList_Chat_C2S extends Message({}) {}
export class GetServerBlackListR_Chat_S2C extends Message({ err: int64, playerIds: list(int64) }) {}
export class ServerBlackListP_Chat_S2C extends Message({ playerIds: list(int64) }) {}
export class ChatTeamInfoP_Chat_S2C extends Message({ teamId: uint32, state: uint32 }) {}
