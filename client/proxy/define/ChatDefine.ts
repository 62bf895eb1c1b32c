import { defineModule } from '#client/extension/stream/defineModule';
import {
  SChatMsg_Chat_S2C, ChatListInfo_Chat_S2C, HasReadMaxMsgId_Chat_S2C, GetChatList_Chat_C2S, GetChatListR_Chat_S2C,
  SendMessage_Chat_C2S, SendMessageR_Chat_S2C, NewMessageP_Chat_S2C, BroadcastP_Chat_S2C, ReadMsg_Chat_C2S,
  ReadMsgR_Chat_S2C, AddChatList_Chat_C2S, AddChatListR_Chat_S2C, RemoveChatList_Chat_C2S, RemoveChatListR_Chat_S2C,
  DeleteChatMsgP_Chat_S2C, GetServerBlackList_Chat_C2S, GetServerBlackListR_Chat_S2C, ServerBlackListP_Chat_S2C,
  ChatTeamInfoP_Chat_S2C,
} from '#client/proxy/proto/ChatProto';

export const ChatDefine = defineModule(10, {
  SChatMsg_Chat_S2C,
  ChatListInfo_Chat_S2C,
  HasReadMaxMsgId_Chat_S2C,
  GetChatList_Chat_C2S,
  GetChatListR_Chat_S2C,
  SendMessage_Chat_C2S,
  SendMessageR_Chat_S2C,
  NewMessageP_Chat_S2C,
  BroadcastP_Chat_S2C,
  ReadMsg_Chat_C2S,
  ReadMsgR_Chat_S2C,
  AddChatList_Chat_C2S,
  AddChatListR_Chat_S2C,
  RemoveChatList_Chat_C2S,
  RemoveChatListR_Chat_S2C,
  DeleteChatMsgP_Chat_S2C,
  GetServerBlackList_Chat_C2S,
  GetServerBlackListR_Chat_S2C,
  ServerBlackListP_Chat_S2C,
  ChatTeamInfoP_Chat_S2C,
});
