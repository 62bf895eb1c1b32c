import { TrialBossTargetLO } from '#client/config/lo/TrialBossTargetLO';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { serverTime } from '#client/core/manager/TimerManager';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { named } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { i18n } from '#client/extension/i18n/i18n';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { BossModule, type BossRow, type BossTarget } from '#client/module/boss/BossModule';
import { TrialBossProxy } from '#client/module/boss/TrialBossProxy';
import { CommonModule } from '#client/module/common/CommonModule';
import { AskWhenOpen } from '#client/module/hangup/AskWhenOpen';
import { NoticeType } from '#client/module/notice/NoticeType';
import type { ShownReward } from '#client/module/ranking/RankConfig';
import { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { TrialBossInfo_TrialBoss_S2C as Info } from '#client/proxy/proto/TrialBossProto';
import { serverWeekday } from '#client/rules/serverDate';

/** Another monster comes to town every day. */
@MVCRegister
export class TrialBossModule extends BossModule<Info> {
  static get Ins() {
    return single(this);
  }

  override readonly module = Module.TrialBoss;
  override readonly battleType = EBattleType_Battle_Enum.EBattleTypeTrialBoss;
  protected override readonly notice = NoticeType.trailBoss;
  /** The boss that the main screen shows, the king too. */
  curBossCfg: BossRow | null = null;
  readonly #state = new AskWhenOpen(Module.TrialBoss, () => TrialBossProxy.Ins.GetTrialBossInfoRequest());

  override get bossRow(): BossRow | null {
    return this.curBossCfg;
  }

  override onEnterGame(): void {
    const jump = (): void => this.jumpToTrialBossArenaView();
    this.enter(TrialBossTargetLO.store.getValues(), i18n('怪兽入侵'), jump);
    this.needs.add(JumpMgr.Ins.addModuleJumpConfig(Module.TrialBoss, jump));
    this.needs.add(JumpMgr.Ins.addModuleJumpConfig(Module.ServerBoss, () => this.jumpToTrialBossArenaView2()));
    this.#state.begin(this.needs);
  }

  override onExitGame(): void {
    this.leave();
    this.curBossCfg = null;
  }

  override onUpdateData(): void {
    this._onOnNewDayPushHandler();
  }

  private _onOnNewDayPushHandler(): void {
    this.#state.renew();
  }

  /** The king waits behind the same door. */
  override hasFreeTry(): boolean {
    return super.hasFreeTry() || Boolean(named('ServerBossModule')?.hasFreeTry());
  }

  override buy(num: number, buyCount: number): void {
    TrialBossProxy.Ins.BuyTrialBossTimesRequest({ num, buyCount });
  }

  jumpToTrialBossArenaView(): void {
    CommonModule.Ins.switchMainState(Module.Campaign);
    this.openSeasonArenaMainView();
  }

  jumpToTrialBossArenaView2(): void {
    CommonModule.Ins.switchMainState(Module.Campaign);
    this.openSeasonArenaMainView2();
  }

  openSeasonArenaMainView(): void {
    openView('TrialBossMainView', UILayerType.FullScreen, { module: Module.TrialBoss });
  }

  openSeasonArenaMainView2(): void {
    openView('TrialBossMainView', UILayerType.FullScreen, { module: Module.ServerBoss });
  }

  getTrialBossTragetCfgByBossCode(code: number): readonly BossTarget[] {
    return this.targetsOf(code);
  }

  /** What each damage is worth today. */
  getShowRewardList(): readonly ShownReward[] {
    const today = serverWeekday(serverTime());
    return this.targetsOf(today).map(({ hurt, rewards }) => ({ title: NumberFormatUtils.formatNumStyle1(hurt), rewards }));
  }
}
