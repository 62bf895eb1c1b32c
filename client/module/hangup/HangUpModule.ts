import { JumpMgr } from '#client/core/manager/JumpMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { CommonModule } from '#client/module/common/CommonModule';
import { HangUpModuleEventType as Event } from '#client/module/hangup/HangUpEnum';
import { HangUpProgress } from '#client/module/hangup/HangUpProgress';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { HangUpSystemProxy } from '#client/proxy/proxy/HangUpSystemProxy';

/** The campaign: one wave after the other, while the player watches, taps, or does something else. */
@MVCRegister
@RefClass
export class HangUpModule extends HangUpProgress {
  static get Ins() { return single(this); }

  override onEnterGame(): void {
    JumpMgr.Ins.addModuleJumpConfig(Module.HangUpSystem, this.jumpToHangUpView);
    JumpMgr.Ins.addModuleJumpConfig(Module.Ranking, this.jumpToRankView);
    JumpMgr.Ins.addModuleJumpConfig(Module.HangUpSystemEarn, this.jumpToHangUpOffLineRewardView);
    const { PVP_Play, PVE_Play, ArenaMain, Champion, trailBoss, DailyFortress, Canyon, HangupEmojiLock } = NoticeType;
    NoticeMgr.Ins.setChildType(PVP_Play, ArenaMain);
    NoticeMgr.Ins.setChildType(PVE_Play, [Champion, trailBoss, DailyFortress, Canyon]);
    NoticeMgr.Ins.registerCB(HangupEmojiLock, this.checkEmojiRed, this);
    HangUpSystemProxy.Ins.GetHangUpInfoRequest([]);
    HangUpSystemProxy.Ins.GetHangUpSystemInfoRequest([]);
  }

  override onExitGame(): void {
    JumpMgr.Ins.remoModuleJumpConfig(Module.HangUpSystem, this.jumpToHangUpView);
    JumpMgr.Ins.remoModuleJumpConfig(Module.Ranking, this.jumpToRankView);
    JumpMgr.Ins.remoModuleJumpConfig(Module.HangUpSystemEarn, this.jumpToHangUpOffLineRewardView);
    NoticeMgr.Ins.removeCB(NoticeType.PVP_Play);
    NoticeMgr.Ins.removeCB(NoticeType.PVE_Play);
    UIMgr.Ins.close('HangUpView', true);
    super.onExitGame();
    NoticeMgr.Ins.removeCB(NoticeType.HangupEmojiLock);
    this.dispatchEvent(Event.ExitGame);
  }

  // --- ways here

  jumpToHangUpView(): void {
    CommonModule.Ins.switchMainState(Module.Risk, true);
  }

  jumpToRankView(data?: unknown): void {
    openView('CommonRankAndRewardPanel', UILayerType.View, data ?? { configName: 'GuajiRankView' });
  }

  jumpToHangUpOffLineRewardView(): void {
    openView('HangupOfflineRewardView', UILayerType.View);
  }
}

declare module '#client/extension/basecore/ByName' { interface ByName { HangUpModule: HangUpModule } }
