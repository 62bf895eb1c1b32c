import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { ChatModule, type ChatItem, type ChatPartner } from '#client/module/chat/ChatModule';
import { ChatModuleEventType as Event } from '#client/module/chat/ChatModuleEventType';
import { ChatProxy } from '#client/module/chat/ChatProxy';
import { PlayerHeadDataComponent } from '#client/module/player/items/PlayerHeadDataComponent';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { EChatChannelType_Chat_Enum as Channel, ReadMsg_Chat_C2S, type HasReadMaxMsgId_Chat_S2C } from '#client/proxy/proto/ChatProto';
import { Node } from '#engine/Node';

/** Without a partner it is the last row, which leads to new friends. */
export type ChatPmPlayerItemVo = { listInfo: ChatPartner | null; isSelect: boolean };

/** So long a request to mark something as read keeps the next one back. */
const READING = 2;

/** Tells the server how far the player has read what he and a partner have written. */
export function readUpTo(chatPlayerId: number, msgId: number): void {
  const request = new ReadMsg_Chat_C2S({
    channelType: Channel.EChatChannelTypePrivate,
    chatPlayerId,
    playerId: PlayerModule.Ins.playerInfo?.playerId ?? 0,
    msgId,
  });
  ChatProxy.Ins.ReadMsgRequest(request, [request]);
}

/** A partner in private chat. */
@RefClass
export class ChatPmPlayerItem extends BaseComponent<ChatPmPlayerItemVo> {
  @child(Node) accessor gp_1!: Node;
  @child(Node) accessor gp_2!: Node;
  @child(PlayerHeadDataComponent) accessor player_head_node!: PlayerHeadDataComponent;
  @child(GameLabel) accessor player_name_lb!: GameLabel;
  @child(Node) accessor select_img!: Node;
  @child(Node) accessor new_tip_gp!: Node;
  @child(GameButton) accessor rm_btn!: GameButton;
  @child(GameButton) accessor add_btn!: GameButton;
  readonly #timer = this.needs.timer();

  get #partner(): number {
    return this._data?.listInfo?.playerId ?? 0;
  }

  override setData(data: ChatPmPlayerItemVo): void {
    if (data.listInfo?.playerId !== this.#partner) this.#timer.stop();
    super.setData(data);
    const { listInfo, isSelect } = data;
    this.gp_1.active = listInfo !== null;
    this.gp_2.active = listInfo === null;
    if (!listInfo) return;
    const baseInfo = ChatModule.Ins.getPlayerBaseInfo(listInfo.playerId);
    this.player_head_node.node.active = baseInfo !== null;
    if (baseInfo) this.player_head_node.data = { baseInfo };
    this.player_name_lb.string = baseInfo?.name ?? '';
    this.select_img.active = isSelect;
    this.new_tip_gp.active = ChatModule.Ins.hasUnReadMsg(listInfo.playerId);
    if (isSelect && this.new_tip_gp.active) this.#read();
  }

  protected override onEnable(): void {
    this.player_head_node.getComponent(GameButton)!.enabled = false;
    this.needs.listen(ChatModule.Ins, Event.SelectPlayerPm, this.#selected);
    this.needs.listen(ChatModule.Ins, Event.NewMsg, this.#heard);
    this.needs.listen(ChatModule.Ins, Event.OneHasReadMaxMsgIdListUpdate, this.#marked);
    this.needs.tap(this.getComponent(GameButton)!, this.#tapped);
    this.needs.tap(this.rm_btn, this.#remove);
    this.needs.tap(this.add_btn, this.#findFriends);
  }

  #tapped(): void {
    ChatModule.Ins.dispatchEvent(Event.SelectPlayerPm, this.data);
  }

  #selected(_type: unknown, [{ listInfo }]: [Pick<ChatPmPlayerItemVo, 'listInfo'>]): void {
    if (listInfo && this.#partner) this.data = { ...this.data, isSelect: listInfo.playerId === this.#partner };
  }

  #heard(_type: unknown, [{ info }]: [ChatItem]): void {
    const isHis = info.channelType === Channel.EChatChannelTypePrivate && info.fromPlayer?.playerId === this.#partner;
    if (isHis && !this.data.isSelect) this.new_tip_gp.active = true;
  }

  #read(): void {
    const newest = ChatModule.Ins.getRecentMsg(this.#partner);
    if (!newest || this._reading) return;
    this.#timer.later(READING);
    readUpTo(this.#partner, newest.info.msgId);
    this.new_tip_gp.active = false;
  }

  #marked(_type: unknown, [{ fromPlayerId }]: [HasReadMaxMsgId_Chat_S2C]): void {
    if (fromPlayerId === this.#partner) this.#timer.stop();
  }

  /** The host hasn't answered yet. */
  private get _reading(): boolean {
    return this.#timer.isSet;
  }

  #findFriends(): void {
    openView('FriendView');
    UIMgr.Ins.close('ChatPmView');
  }

  #remove(): void {
    ChatProxy.Ins.RemoveChatListRequest({ tPlayerId: this.#partner });
  }
}
