import { HangUpTurretLO } from '#client/config/lo/HangUpTurretLO';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { withClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import type { BaseView } from '#client/extension/ui/BaseView';
import { openView } from '#client/extension/ui/openView';
import { ExclusiveGroup, UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { BagModule } from '#client/module/bag/BagModule';
import { BagModuleEventType } from '#client/module/bag/BagModuleEventType';
import { CommonModule } from '#client/module/common/CommonModule';
import { MutuallyExclusiveViewOrder } from '#client/module/common/types';
import { CampaignFight } from '#client/module/hangup/CampaignFight';
import { HangUpModuleEventType as Event } from '#client/module/hangup/HangUpEnum';
import { HangUpSystemProxy } from '#client/module/hangup/HangUpSystemProxy';
import { BowlReminder } from '#client/module/hangup/offline/BowlReminder';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { SummonerModule } from '#client/module/summoner/SummonerModule';
import { SummonerModuleEventType } from '#client/module/summoner/SummonerModuleEventType';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';

/** Both mean the home screen. */
const HOME = [Module.HangUpSystem, Module.Risk];

/** The campaign: one wave after the other, while the player watches, taps, or does something else. */
@MVCRegister
export class HangUpModule extends CampaignFight {
  static get Ins() {
    return single(this);
  }

  private _hasHangupTorchItem = false;
  readonly reminder = new BowlReminder();

  override onEnterGame(): void {
    for (const id of HOME) this.needs.add(JumpMgr.Ins.addModuleJumpConfig(id, this.jumpToHangUpView));
    this.needs.add(JumpMgr.Ins.addModuleJumpConfig(Module.Ranking, this.jumpToRankView));
    this.needs.add(JumpMgr.Ins.addModuleJumpConfig(Module.HangUpSystemEarn, this.jumpToHangUpOffLineRewardView));
    this.needs.add(JumpMgr.Ins.addModuleJumpConfig(Module.HangUpSystemTurret, this.jumpToTurret));
    const { PVP_Play, PVE_Play, ArenaMain, Champion, trailBoss, DailyFortress, Canyon, HangupEmoji, HangupEmojiLock } = NoticeType;
    NoticeMgr.Ins.setChildType(PVP_Play, ArenaMain);
    NoticeMgr.Ins.setChildType(PVE_Play, [Champion, trailBoss, DailyFortress, Canyon]);
    NoticeMgr.Ins.setChildType(HangupEmoji, HangupEmojiLock);
    NoticeMgr.Ins.registerCB(HangupEmojiLock, this.checkEmojiRed, this);
    this.needs.listen(SummonerModule.Ins, SummonerModuleEventType.SummonerInfoUpdate, this.onSummonerInfoUpdate);
    this.needs.listen(BagModule.Ins, BagModuleEventType.Update, this.bagItemUpdate);
    withClass<BaseView>('HangupBattleOfflineRewardView',
      (bus) => this.needs.add(UIMgr.Ins.addMutuallyExclusive(ExclusiveGroup.Group1, [bus], MutuallyExclusiveViewOrder.HangupBattleOfflineRewardView)));
    super.onEnterGame();
    this.reminder.start();
    HangUpSystemProxy.Ins.GetHangUpInfoRequest();
    HangUpSystemProxy.Ins.DealOfflineHangUpRequest();
    HangUpSystemProxy.Ins.GetHangUpSystemInfoRequest();
  }

  override onExitGame(): void {
    this._hasHangupTorchItem = false;
    UIMgr.Ins.close('HangUpView', true);
    super.onExitGame();
    this.reminder.stop();
    this.dispatchEvent(Event.ExitGame);
  }

  /** A dish for the turret lies in the bag. */
  checkHasTorchItem(): boolean {
    return this._hasHangupTorchItem;
  }

  /** The kitchen is of no use before there is something to cook, or a summoner who has learned to. */
  get hasKitchen(): boolean {
    return this._hasHangupTorchItem || this.torochEnableCode > 0 || UnlockMgr.Ins.checkPass(Module.Summoner).allow;
  }

  bagItemUpdate(): void {
    const dishes = HangUpTurretLO.store.getValues().flatMap(({ cost }) => [...cost.entites]);
    const hasDish = dishes.some(({ code }) => BagModule.Ins.getItemNumByID(code) > 0);
    if (hasDish === this._hasHangupTorchItem) return;
    this._hasHangupTorchItem = hasDish;
    this.dispatchEvent(Event.HangupTorchItemChanged);
  }

  // --- ways here

  /** Nothing covers it then. */
  jumpToHangUpView(): void {
    UIMgr.Ins.closeByLayerType(UILayerType.View);
    CommonModule.Ins.switchMainState(Module.Risk, true);
  }

  jumpToRankView(data?: unknown): void {
    openView('CommonRankAndRewardPanel', UILayerType.View, data ?? { configName: 'GuajiRankView' });
  }

  jumpToTurret(): void {
    openView('HangupTorchView');
  }

  jumpToHangUpOffLineRewardView(): void {
    openView('HangupOfflineRewardView');
  }
}
