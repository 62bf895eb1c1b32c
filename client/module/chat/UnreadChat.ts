import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { UIMgr } from '#client/extension/ui/UIMgr';
import type { ChatModule } from '#client/module/chat/ChatModule';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { EChatChannelType_Chat_Enum as Channel } from '#client/proxy/proto/ChatProto';

const { SameServer, EChatChannelTypeGuild: Guild, EChatChannelTypeZone: Zone } = Channel;
const NOTICES = [NoticeType.ChatHangupView, NoticeType.ChatSamserverChannel, NoticeType.ChatGuildChannel, NoticeType.ChatZoneChannel];

/** How much has been said in each channel since the player looked at it last, and the red points that say so. */
export class UnreadChat {
  private _newMsgNum = new Dictionary<Channel, number>();

  constructor(private readonly chat: ChatModule, private readonly cacheName: string) {}

  start(): void {
    NoticeMgr.Ins.registerCB(NoticeType.ChatHangupView, this.checkChatHangupView, this);
    NoticeMgr.Ins.registerCB(NoticeType.ChatSamserverChannel, this.checkSamserverChannel, this);
    NoticeMgr.Ins.registerCB(NoticeType.ChatGuildChannel, this.checkGuildChannel, this);
    NoticeMgr.Ins.registerCB(NoticeType.ChatZoneChannel, this.checkChatZoneChannel, this);
    this._newMsgNum = UserCacheMgr.Ins.getData<Dictionary<Channel, number>>(this.cacheName) ?? new Dictionary();
    this.update();
  }

  update(): void {
    for (const notice of NOTICES) NoticeMgr.Ins.updateNotice(notice);
  }

  checkChatHangupView(): number | false {
    return this._newMsgNum.getValue(Guild) || false;
  }

  checkSamserverChannel(): number | false {
    return this.#unread(SameServer);
  }

  checkGuildChannel(): number | false {
    return this.#unread(Guild);
  }

  checkChatZoneChannel(): number | false {
    return this.#unread(Zone);
  }

  /** What the open chat window shows is seen. */
  #unread(channel: Channel): number | false {
    if (channel === this.chat.curChannel && UIMgr.Ins.isOpen('ChatView')) this.forget(channel);
    return this._newMsgNum.getValue(channel) || false;
  }

  forget(channel: Channel): void {
    const count = this._newMsgNum.getValue(channel);
    if (count) this._addNewMsgNum(channel, -count);
  }

  _addNewMsgNum(channel: Channel, more = 1): void {
    const count = this._newMsgNum.getValue(channel);
    this._newMsgNum.setValue(channel, count === undefined ? Math.max(more, 0) : count + more);
    UserCacheMgr.Ins.saveData(this.cacheName, this._newMsgNum);
  }
}
