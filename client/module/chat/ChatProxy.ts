import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { ChatModule } from '#client/module/chat/ChatModule';
import { ChatModuleEventType as Event } from '#client/module/chat/ChatModuleEventType';
import { ChatDefine } from '#client/proxy/define/ChatDefine';
import * as Proto from '#client/proxy/proto/ChatProto';

/** Refusals are silent: what wasn't accepted simply never comes back. */
@RefClass
export class ChatProxy extends BaseProxy(ChatDefine) {
  static get Ins() {
    return single(this);
  }

  constructor() {
    super();
    for (const { id, name } of ChatDefine.messages) if (name.endsWith('R')) this._s.setReceiveErr(this._m, id);
  }

  /** The request heads the arguments. */
  GetChatListRResponse(reply: Partial<Proto.GetChatListR_Chat_S2C>, [request]: unknown[]): void {
    const { messageList, chatList, hasReadMaxMsgIdList } = reply;
    if (messageList) ChatModule.Ins.SetMessageList(request as Proto.GetChatList_Chat_C2S, messageList);
    if (chatList) ChatModule.Ins.SetPrivateChatList(chatList);
    if (hasReadMaxMsgIdList) ChatModule.Ins.SetHasReadMaxMsgIdList(hasReadMaxMsgIdList);
  }

  NewMessagePPush({ message }: Partial<Proto.NewMessageP_Chat_S2C>): void {
    if (message) ChatModule.Ins.AddNewMsg(message);
  }

  ReadMsgRResponse(_reply: Proto.ReadMsgR_Chat_S2C, [request]: unknown[]): void {
    if (!request) return;
    const { chatPlayerId, msgId } = request as Proto.ReadMsg_Chat_C2S;
    const mark = new Proto.HasReadMaxMsgId_Chat_S2C({ fromPlayerId: chatPlayerId, maxMsgId: msgId });
    ChatModule.Ins.updateHasReadMaxMsgIdList(chatPlayerId, mark);
  }

  AddChatListRResponse({ chatList }: Partial<Proto.AddChatListR_Chat_S2C>, [onDone]: unknown[]): void {
    // A refusal leaves the partners as they are.
    if (!chatList) return;
    ChatModule.Ins.SetPrivateChatList(chatList);
    if (typeof onDone === 'function') onDone();
  }

  RemoveChatListRResponse({ chatList }: Partial<Proto.RemoveChatListR_Chat_S2C>): void {
    ChatModule.Ins.SetPrivateChatList(chatList ?? []);
    ChatModule.Ins.dispatchEvent(Event.RemovePrivateTalk);
  }

  DeleteChatMsgPPush({ msgIds }: Proto.DeleteChatMsgP_Chat_S2C): void {
    ChatModule.Ins.deleteMsgByPlayerIDs(msgIds);
  }
}
