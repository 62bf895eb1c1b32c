import { TimerManager } from '#client/core/manager/TimerManager';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { FriendEventType } from '#client/module/friend/FriendEventType';
import { FriendModule } from '#client/module/friend/FriendModule';
import { FriendProxy } from '#client/module/friend/FriendProxy';
import { HangUpModuleEventType } from '#client/module/hangup/HangUpEnum';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { HangUpSystemProxy } from '#client/module/hangup/HangUpSystemProxy';
import { fillingTime } from '#client/module/hangup/offline/bowl';
import { PlayerHeadDataComponent } from '#client/module/player/items/PlayerHeadDataComponent';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import type { BaseInfo_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import { HELP_SECONDS, MOST_HELPERS } from '#client/rules/friend';

/** `place`: the how-manieth guard of the bowl; null while there is none. */
type Guard = { place: number; baseInfo: BaseInfo_GameDef_S2C | null };

/** A place at the bowl, for a friend who minds it. */
@RefClass
export class HangupOfflineAddFriendItem extends BaseComponent<Guard> {
  @child(PlayerHeadDataComponent) accessor playerHead!: PlayerHeadDataComponent;
  @child(GameSprite) accessor img_empty!: GameSprite;
  @child(GameLabel) accessor lb_name!: GameLabel;
  @child(GameLabel) accessor lb_tiem!: GameLabel;

  override setData(guard: Guard): void {
    super.setData(guard);
    const { place, baseInfo } = guard;
    this.playerHead.node.active = baseInfo !== null;
    this.img_empty.node.active = baseInfo === null;
    this.lb_tiem.node.active = baseInfo !== null;
    this.lb_name.string = baseInfo?.name ?? (place === 0 ? i18n('第一位好友') : i18n('虚位 以待'));
    this.lb_tiem.string = i18n`+${HELP_SECONDS / 60}分钟`;
    if (baseInfo) this.playerHead.data = { baseInfo };
  }
}

/** Friends who have sent a ham mind the player's bowl: it fills longer. */
@RefClass
export class HangupOfflineAddFriendView extends BasePanel {
  override skinName = 'hangup/prefabs/view/hangupOfflineFriendAddView';
  @child(GameLabel) accessor lb_time!: GameLabel;
  @child(ListView) accessor list_friend!: ListView<Guard>;
  @child(CommonButtonComponent) accessor btn_share!: CommonButtonComponent;

  override init(): void {
    this.list_friend.setItemComponent(HangupOfflineAddFriendItem);
  }

  override addEvents(): void {
    this.needs.tap(this.btn_share, this.#share);
    this.needs.listen(FriendModule.Ins, FriendEventType.GIFT_UPDATE, () => this.updateView());
    this.needs.listen(HangUpModule.Ins, HangUpModuleEventType.InfoUpdate, () => this.#tick());
    this.needs.every(1, () => this.#tick());
    HangUpSystemProxy.Ins.GetHangUpInfoRequest();
  }

  override updateView(): void {
    const emptied = HangUpModule.Ins.hangupInfo?.hangUpLGDt ?? 0;
    const guards = [...FriendModule.Ins.goodList].filter(({ details }) => (details[0]?.dt ?? 0) >= emptied)
      .sort((a, b) => a.details[0]!.dt - b.details[0]!.dt).flatMap(({ playerId }) => FriendModule.Ins.getFriend(playerId)?.baseInfo ?? []);
    this.list_friend.dataProvider = Array.from({ length: MOST_HELPERS }, (_, place) => ({ place, baseInfo: guards[place] ?? null }));
    this.btn_share.grayEffect.enabled = !FriendModule.Ins.friendList.length;
    this.#tick();
  }

  /** Until the bowl is full. */
  #tick(): void {
    const { seconds, limit } = fillingTime();
    this.lb_time.string = TimerManager.Ins.getFormatBySecond1(limit - seconds);
  }

  #share(): void {
    if (FriendModule.Ins.friendList.length) FriendProxy.Ins.FakeFriendShareRequest();
    else PopMgr.Ins.show(i18n('还没有好友，先去认识几个邻居吧'));
  }
}
