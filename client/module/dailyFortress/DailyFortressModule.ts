import { VipLO } from '#client/config/lo/VipLO';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { single } from '#client/extension/basecore/Single';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseModule } from '#client/extension/module/BaseModule';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { BattleMgr } from '#client/module/battle/BattleMgr';
import { BattleModule } from '#client/module/battle/BattleModule';
import { CommonModule } from '#client/module/common/CommonModule';
import { offerAttempts } from '#client/module/common/offerAttempts';
import { DailyFortressEventType as Event } from '#client/module/dailyFortress/DailyFortressEventType';
import { DailyFortressProxy } from '#client/module/dailyFortress/DailyFortressProxy';
import { AskWhenOpen } from '#client/module/hangup/AskWhenOpen';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { DailyFortressInfo_DailyFortress_S2C as Info } from '#client/proxy/proto/DailyFortressProto';

type Events = { [Event.InfoRenewed]: []; [Event.TimesChanged]: [] };
const BATTLE = EBattleType_Battle_Enum.EBattleTypeDailyFortress;

const LOST = 'RuinsLost';
/** Whoever is so much stronger may try again. */
const GROWN = 1.1;

/** Ruins that open on their weekdays. */
@MVCRegister
export class DailyFortressModule extends BaseModule<Events> {
  static get Ins() {
    return single(this);
  }

  /** Challenges that are left today. */
  cTimes = 0;
  /** How many of today's were bought. */
  hBuyTimes = 0;
  passed: ReadonlySet<number> = new Set();
  #isKnown = false;
  readonly #state = new AskWhenOpen(Module.DailyFortress, () => DailyFortressProxy.Ins.GetDailyFortressInfoRequest());

  override onEnterGame(): void {
    this.needs.add(JumpMgr.Ins.addModuleJumpConfig(Module.DailyFortress, this.#jump));
    this.needs.add(BattleModule.Ins.setConfig(BATTLE, { jumpFun: this.#jump, name: i18n('远古遗迹') }));
    this.needs.listen(BattleMgr.Ins, BATTLE, this.#fight);
    NoticeMgr.Ins.registerCB(NoticeType.DailyFortress, this.checkDailyFortress, this, Module.DailyFortress);
    this.#state.begin(this.needs);
  }

  override onExitGame(): void {
    this.cTimes = this.hBuyTimes = 0;
    this.passed = new Set();
    this.#isKnown = false;
  }

  override onUpdateData(): void {
    this._onOnNewDayPushHandler();
  }

  _onOnNewDayPushHandler(): void {
    this.#isKnown = false;
    this.#state.renew();
  }

  updateInfo({ cTimes, hBuyTimes, passed }: Info): void {
    Object.assign(this, { cTimes, hBuyTimes, passed: new Set(passed) });
    this.dispatchEvent(this.#isKnown ? Event.TimesChanged : Event.InfoRenewed);
    this.#isKnown = true;
    NoticeMgr.Ins.updateNotice(NoticeType.DailyFortress);
  }

  /** The device remembers how strong the player was when he lost or won there. */
  fought(code: number, hasWon: boolean): void {
    const lost = { ...this.#lost };
    if (hasWon) delete lost[code];
    else lost[code] = PlayerModule.Ins.playerInfo!.fightCap;
    UserCacheMgr.Ins.saveData(LOST, lost);
  }

  /** He has lost there, and hasn't grown much since. */
  isTooStrong(code: number): boolean {
    return PlayerModule.Ins.playerInfo!.fightCap < (this.#lost[code] ?? 0) * GROWN;
  }

  get #lost(): Record<number, number> {
    return UserCacheMgr.Ins.getData<Record<number, number>>(LOST) ?? {};
  }

  /** Free challenges wait; those that were bought call nobody. */
  checkDailyFortress(): boolean {
    return this.cTimes - this.hBuyTimes > 0;
  }

  jumpToDailyFortressView(): void {
    const { allow, ext } = UnlockMgr.Ins.checkPass(Module.DailyFortress, false);
    if (!allow) return PopMgr.Ins.show(ext.tips!);
    CommonModule.Ins.switchMainState(Module.Campaign, true);
    openView('DailyFortressMainView', UILayerType.FullScreen);
  }

  openBuyTimeView(): void {
    const { hBuyTimes: buyCount } = this;
    offerAttempts(Module.DailyFortress, buyCount, VipLO.get(PlayerModule.Ins.playerVip.vipLevel)!.fortressBuyTimes,
      (num) => DailyFortressProxy.Ins.BuyFortressTimesRequest({ num, buyCount }));
  }

  readonly #jump = (): void => this.jumpToDailyFortressView();

  #fight(_type: unknown, [uuid]: string[]): void {
    const battle = BattleModule.Ins.getBattleByUUID(uuid!);
    if (battle) battle.bgPath = ResPathUtils.getShuzhiPath('bg_valley');
    BattleMgr.Ins.startBattle(BATTLE);
  }
}
