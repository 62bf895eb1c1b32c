import { FriendCansLO } from '#client/config/lo/FriendCansLO';
import { serverTime, TimerManager } from '#client/core/manager/TimerManager';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { NodeRecordEventType } from '#client/core/nodeRecord/NodeRecordEventType';
import { NodeRecordMgr } from '#client/core/nodeRecord/NodeRecordMgr';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { takeDish } from '#client/module/friend/dishes';
import { FriendModule } from '#client/module/friend/FriendModule';
import { FriendProxy } from '#client/module/friend/FriendProxy';
import { dishPicture } from '#client/module/friend/homeland/dishPicture';
import { CanBgMap } from '#client/module/friend/types/CanBgMap';
import { FriendHomelandListViewType, FriendHomelandMainViewOpenWay, FriendViewType } from '#client/module/friend/types/FriendViewType';
import { friendFigure } from '#client/module/friend/window/friendFigure';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import {
  FriendGoodsOperationType_Friend_Enum as Operation,
  FriendGoodsType_Friend_Enum,
  type CanInfo_Friend_S2C,
  type FriendInfo_Friend_S2C,
} from '#client/proxy/proto/FriendProto';
import { DAY_SECONDS } from '#client/rules/serverDate';

/** `unlock`: whether the player can have pets, `unlockId` after which section. Only his own row knows. */
export type FriendRow = { vo: FriendInfo_Friend_S2C; viewType: FriendViewType; ext?: { unlock: boolean; unlockId: number } };

const [AWAY, HERE] = ['#02B113', '#3EFF11'];
const ART = 'friend/new_ui/wires';

/** Somebody on the wire: what simmers in his home, and what one can do with him. */
@RefClass
export class FriendViewItemComponent extends ListItemRenderComponent<FriendRow> {
  get #info() {
    return this.data.vo.baseInfo;
  }

  get #isSelf(): boolean {
    return this.#info.playerId === PlayerModule.Ins.playerInfo?.playerId;
  }

  get #isFriend(): boolean {
    return this.data.viewType === FriendViewType.Friend && !this.#isSelf;
  }

  /** Seconds since he left; 0 while he is there. */
  get #away(): number {
    const { offlineTime } = this.#info;
    return offlineTime && !this.#isSelf ? Math.max(serverTime() - offlineTime, 1) : 0;
  }

  // --- who he is

  wire(): ChildState {
    return { source: `${ART}/wire_${this.#away ? 'off' : 'on'}` };
  }

  figure(): ChildState {
    return { source: friendFigure(this.#info) };
  }

  snore(): ChildState {
    return { active: this.#away > 0 };
  }

  head(): ChildState {
    return { data: { baseInfo: this.#info } };
  }

  lb_name(): ChildState {
    return { string: this.#info.name };
  }

  lb_fightCap(): ChildState {
    return { string: i18n`战力:${NumberFormatUtils.formatNumStyle1(this.#info.fightCap)}` };
  }

  lb_state(): ChildState {
    const away = this.#away;
    if (!away) return { string: i18n('在线'), color: HERE };
    const text = TimerManager.Ins.getFormatBySecond2(away);
    return { string: Math.floor(away / DAY_SECONDS) > 30 ? i18n`${text}以上` : text, color: AWAY };
  }

  lb_stage(): ChildState {
    return { string: i18n`关卡:${this.#info.riskLayer}`, active: this.data.viewType !== FriendViewType.Friend };
  }

  // --- a friend, or the player himself: his dish and the day's ham

  get #dish(): CanInfo_Friend_S2C | null {
    const dish = FriendModule.Ins.getCanByPlayerId(this.#info.playerId)?.canInfo;
    return dish?.level ? dish : null;
  }

  get #isCooking(): boolean {
    return (this.#dish?.refreshDt ?? 0) > serverTime();
  }

  gp_friend(): ChildState {
    return { active: this.data.viewType === FriendViewType.Friend };
  }

  gp_can(): ChildState {
    return { active: this.#dish !== null && UnlockMgr.Ins.checkPass(Module.FriendHome).allow };
  }

  img_canFrame(): ChildState {
    return { source: CanBgMap[FriendCansLO.get(this.#dish?.level ?? 0)?.color ?? 0] };
  }

  img_can(): ChildState {
    return { source: dishPicture(this.#dish?.level ?? 0), setBlack: this.#isCooking };
  }

  btn_capture(): ChildState {
    return { active: this.#dish !== null && !this.#isCooking && !this.#dish.playerId, string: i18n('占领') };
  }

  gp_canState(): ChildState {
    return { active: this.#isCooking || (this.#dish?.playerId ?? 0) > 0 };
  }

  /** Who holds the dish, else until when it is cooked. Ticks while it is on screen. */
  lb_canState(): ChildState {
    const dish = this.#dish;
    if (!dish) return { string: '' };
    const left = (this.#isCooking ? dish.refreshDt : dish.openDt) - serverTime();
    const isMine = dish.playerId === PlayerModule.Ins.playerInfo?.playerId;
    const text = left > 0 ? TimerManager.Ins.getFormatBySecond1(left) : isMine ? i18n('可领取') : i18n('已占领');
    return { string: text, color: isMine ? '#8CF57A' : '#FFB8A8' };
  }

  btn_gift(): ChildState {
    return { active: this.#isFriend };
  }

  get #gift() {
    return FriendModule.Ins.getGift(this.#info.playerId);
  }

  img_gift(): ChildState {
    return { source: `${ART}/${this.#gift?.isGiven && !this.#gift.canTake ? 'taken' : 'gift'}` };
  }

  gift_ground(): ChildState {
    const color = this.#gift?.canTake ? 'green' : this.#gift?.isGiven ? 'grey' : 'yellow';
    return { source: `resources/ui/kit/btn_${color}` };
  }

  lb_gift(): ChildState {
    return { string: this.#gift?.canTake ? i18n('领取') : this.#gift?.isGiven ? i18n('已赠') : i18n('赠送') };
  }

  gift_dot(): ChildState {
    return { active: this.#gift?.canTake === true };
  }

  onBtnGiftTap(): void {
    const gift = this.#gift;
    if (gift?.isGiven && !gift.canTake) return PopMgr.Ins.show(i18n('今天已经送过了，明天再来吧'));
    const operation = gift?.canTake ? Operation.Take : Operation.Give;
    FriendProxy.Ins.OperateFriendGoodsRequest({ type: FriendGoodsType_Friend_Enum.FriendPokeBall, operation, friendId: this.#info.playerId });
  }

  onBtnCaptureTap(): void {
    if (this.#dish) takeDish(this.#info.playerId, this.#dish);
  }

  /** One looks at the dish where it stands. */
  onImgCanTap(): void {
    openView('FriendHomelandMainView', UILayerType.View, {
      playerId: this.#info.playerId,
      openWay: FriendHomelandMainViewOpenWay.None,
      selectListType: FriendHomelandListViewType.Homeland,
    });
  }

  // --- the player's own row: whether he can have pets

  gp_noPet(): ChildState {
    return { active: this.#isSelf && this.data.ext !== undefined && !this.data.ext.unlock };
  }

  lb_noPet(): ChildState {
    return { string: i18n`${this.data.ext?.unlockId ?? 0}关解锁` };
  }

  onGpNoPetTap(): void {
    const { unlock, unlockId } = this.data.ext!;
    if (!unlock) PopMgr.Ins.show(i18n`探险通关${unlockId}关解锁`);
  }

  // --- somebody who isn't a friend yet

  gp_apply(): ChildState {
    return { active: this.data.viewType === FriendViewType.Request };
  }

  gp_recomend(): ChildState {
    return { active: this.data.viewType === FriendViewType.Recommend || this.data.viewType === FriendViewType.Search };
  }

  btn_apply(): ChildState {
    const { playerId } = this.#info;
    return { active: !FriendModule.Ins.isFriend(playerId), setGrey: FriendModule.Ins.hasAsked(playerId) };
  }

  onBtnApplyTap(): void {
    const friendId = this.#info.playerId;
    if (!friendId) return;
    if (FriendModule.Ins.hasAsked(friendId)) return PopMgr.Ins.show(i18n('已经申请过了，等等他的回音吧'));
    FriendProxy.Ins.AddFriendRequest({ friendId }, [{ friendId }]);
    NodeRecordMgr.Ins.dispatchEvent(NodeRecordEventType.AddFriends);
  }

  onBtnAgreeTap(): void {
    const friendId = this.#info.playerId;
    if (!friendId) return;
    FriendProxy.Ins.AgreeRequestRequest({ friendId }, [{ friendId }]);
    NodeRecordMgr.Ins.dispatchEvent(NodeRecordEventType.AcceptFriends);
  }

  onBtnRefuseTap(): void {
    const friendId = this.#info.playerId;
    FriendProxy.Ins.RejectRequestRequest({ friendId }, [{ friendId }]);
  }
}
