import { ServerBossTargetLO } from '#client/config/lo/ServerBossTargetLO';
import { serverTime } from '#client/core/manager/TimerManager';
import { single } from '#client/extension/basecore/Single';
import { i18n } from '#client/extension/i18n/i18n';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import { BossEventType, BossModule, type BossRow, type BossTarget } from '#client/module/boss/BossModule';
import { ServerBossProxy } from '#client/module/boss/ServerBossProxy';
import { TrialBossModule } from '#client/module/boss/TrialBossModule';
import { AskWhenOpen } from '#client/module/hangup/AskWhenOpen';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type * as Proto from '#client/proxy/proto/ServerBossProto';
import { DAY_SECONDS, serverDayStart, serverWeekday } from '#client/rules/serverDate';

type State = Pick<Proto.GetServerBossInfoR_ServerBoss_S2C, 'bossInfo' | 'info' | 'guildInfo'>;

/** The king whom the whole server fights. */
@MVCRegister
export class ServerBossModule extends BossModule<Proto.PlayerInfo_ServerBoss_S2C> {
  static get Ins() {
    return single(this);
  }

  override readonly module = Module.ServerBoss;
  override readonly battleType = EBattleType_Battle_Enum.EBattleTypeServerBoss;
  protected override readonly notice = NoticeType.ServerBoss;
  bossInfo: Proto.BossInfo_ServerBoss_S2C | null = null;
  guildInfo: Proto.GuildInfo_ServerBoss_S2C | null = null;
  /** When he moves on, unless he falls before. */
  leavesAt = 0;
  readonly #state = new AskWhenOpen(Module.ServerBoss, () => ServerBossProxy.Ins.GetServerBossInfoRequest());

  /** He fights where the screen has shown him. */
  override get bossRow(): BossRow | null {
    return TrialBossModule.Ins.curBossCfg;
  }

  override onEnterGame(): void {
    this.enter(ServerBossTargetLO.store.getValues(), i18n('王级怪兽'), () => TrialBossModule.Ins.jumpToTrialBossArenaView2());
    this.calCfgTime();
    this.#state.begin(this.needs);
  }

  override onExitGame(): void {
    this.leave();
    this.bossInfo = this.guildInfo = null;
  }

  override onUpdateData(): void {
    this.calCfgTime();
    this._onOnNewDayPushHandler();
  }

  private _onOnNewDayPushHandler(): void {
    this.#state.renew();
  }

  /** A king stays until Sunday night. */
  calCfgTime(): void {
    const now = serverTime();
    this.leavesAt = serverDayStart(now) + (8 - serverWeekday(now)) * DAY_SECONDS;
  }

  updateState({ bossInfo, info, guildInfo }: State): void {
    this.guildInfo = guildInfo ?? null;
    this.bossInfo = bossInfo;
    this.updateInfo(info);
    NoticeMgr.Ins.updateNotice(NoticeType.trailBoss);
  }

  /** Somebody else has hit him. */
  updateBoss(bossInfo: Proto.BossInfo_ServerBoss_S2C): void {
    this.bossInfo = bossInfo;
    this.dispatchEvent(BossEventType.InfoUpdate);
  }

  override buy(num: number, buyCount: number): void {
    ServerBossProxy.Ins.BuyServerBossTimesRequest({ num, buyCount });
  }

  getServerBossTragetCfgByBossCode(code: number): readonly BossTarget[] {
    return this.targetsOf(code);
  }
}
