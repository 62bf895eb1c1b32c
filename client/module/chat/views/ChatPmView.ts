import { RefClass } from '#client/extension/basecore/RefDecorator';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { ChatModule, type ChatItem, type ChatPartner } from '#client/module/chat/ChatModule';
import { ChatModuleEventType as Event } from '#client/module/chat/ChatModuleEventType';
import { readUpTo, type ChatPmPlayerItemVo } from '#client/module/chat/items/ChatPmPlayerItem';
import { TalkView } from '#client/module/chat/views/TalkView';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { EChatChannelType_Chat_Enum as Channel } from '#client/proxy/proto/ChatProto';

export type ChatPmViewVo = { privateId?: number };

/** Talks with one other player. Those with whom there was one stand in a row above. */
@RefClass
export class ChatPmView extends TalkView {
  override skinName = 'chat/prefabs/view/ChatPmView';
  @child(ListView) accessor pm_head_list!: ListView<ChatPmPlayerItemVo>;
  curPrivateId = 0;

  protected override get channel(): Channel {
    return Channel.EChatChannelTypePrivate;
  }

  protected override get partner(): number {
    return this.curPrivateId;
  }

  override initRunData(data?: ChatPmViewVo): void {
    super.initRunData(data);
    this.curPrivateId = data?.privateId ?? ChatModule.Ins.GetPrivatePlayerList()[0]?.playerId ?? 0;
  }

  override addEvents(): void {
    super.addEvents();
    const { needs } = this;
    needs.listen(ChatModule.Ins, Event.UpdateChatList, this.#partnersChanged);
    needs.listen(ChatModule.Ins, Event.HasReadMaxMsgIdListUpdate, this.updatePmHeadList);
    needs.listen(ChatModule.Ins, Event.SelectPlayerPm, (_type, [{ listInfo }]) => void (listInfo && this.#select(listInfo)));
    needs.listen(ChatModule.Ins, Event.OneHasReadMaxMsgIdListUpdate, (_type, [{ fromPlayerId }]) => this.#redraw(fromPlayerId));
  }

  override updateView(): void {
    this.updatePmHeadList();
    this.updateList();
  }

  updatePmHeadList(): void {
    const partners = ChatModule.Ins.GetPrivatePlayerList();
    if (!partners.length) return this.close();
    const rows = partners.map((listInfo): ChatPmPlayerItemVo => ({ listInfo, isSelect: listInfo.playerId === this.curPrivateId }));
    this.pm_head_list.dataProvider = [...rows, { listInfo: null, isSelect: false }];
    this.pm_head_list.scrollToIndex(Math.max(0, rows.findIndex(({ isSelect }) => isSelect)), 1);
  }

  protected override concerns({ info }: ChatItem): boolean {
    if (info.channelType !== this.channel) return false;
    const { fromPlayer, toPlayer } = info;
    const isOwn = fromPlayer?.playerId === PlayerModule.Ins.playerInfo?.playerId;
    if ((isOwn ? toPlayer : fromPlayer)?.playerId !== this.curPrivateId) return false;
    readUpTo(this.curPrivateId, info.msgId);
    return true;
  }

  /** While there is more than the window holds, it doesn't move for what the partner says. */
  protected override get follows(): boolean {
    return this.chat_scr.scrollerView.maxOffset.y === 0;
  }

  protected override warnOfLength(): void {}

  #select({ playerId }: ChatPartner): void {
    this.curPrivateId = playerId;
    this.updateList();
  }

  /** The partner may be one of those who have gone. */
  #partnersChanged(): void {
    const partners = ChatModule.Ins.GetPrivatePlayerList();
    if (partners.length && !partners.some(({ playerId }) => playerId === this.curPrivateId)) this.#select(partners[0]!);
    this.updatePmHeadList();
  }

  #redraw(partner: number): void {
    const place = this.pm_head_list.dataProvider.findIndex(({ listInfo }) => listInfo?.playerId === partner);
    if (place >= 0) this.pm_head_list.updateOneItem(place, { ...this.pm_head_list.dataProvider[place]!, isSelect: partner === this.curPrivateId });
  }
}
