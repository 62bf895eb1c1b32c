import { ConstLO } from '#client/config/ConstLO';
import { QualifyingBattleTimesLO } from '#client/config/lo/QualifyingBattleTimesLO';
import { QualifyingHLevelLO } from '#client/config/lo/QualifyingHLevelLO';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { serverTime } from '#client/core/manager/TimerManager';
import { single } from '#client/extension/basecore/Single';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseModule } from '#client/extension/module/BaseModule';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { BattleModule, BattleModuleEventType } from '#client/module/battle/BattleModule';
import { Deadline } from '#client/module/common/Deadline';
import { AskWhenOpen } from '#client/module/hangup/AskWhenOpen';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { QualifyingModuleEventType as Event } from '#client/module/qualifying/QualifyingEnum';
import { QualifyingProxy } from '#client/module/qualifying/QualifyingProxy';
import { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { QualifyingInfo_Qualifying_S2C as Info, QualifyingMatch_Qualifying_S2C as Match } from '#client/proxy/proto/QualifyingProto';
import type { RankList_Ranking_S2C } from '#client/proxy/proto/RankingProto';
import type { BattleVo } from '#client/rules/battle/BattleVo';
import { DAY_SECONDS } from '#client/rules/serverDate';

type RankData = RankList_Ranking_S2C | null;
type Events = { [Event.InfoUpdate]: []; [Event.Matched]: [match: Match]; [Event.QualifyingAreaRankDataReturn]: [area: number, ranks: RankData] };
const BATTLE = EBattleType_Battle_Enum.EBattleTypeQualifying;
/** After so long the basket is worth a look. */
const FULL_BASKET = 4 * 3600;

/** Ranked matches against equals. */
@MVCRegister
export class QualifyingModule extends BaseModule<Events> {
  static get Ins() {
    return single(this);
  }

  tempShowEntrance = false;
  private _info: Info | null = null;
  private _oldInfo: Info | null = null;
  private _qualifyingArea = 0;
  private _qualifyingAreaTotalNum = 0;
  _qualifyingAreaRankData: Record<number, RankData> = {};
  private _qualifyingCycleTime = 0;
  _qualifyingInitTime = 0;
  _qualifyingCycleIntervalTime = 0;
  readonly #state = new AskWhenOpen(Module.Qualifying, () => this._getModuleData());
  readonly #season = new Deadline(() => this._getModuleData());
  readonly #basket = new Deadline(() => NoticeMgr.Ins.updateNotice(NoticeType.QualifyingHangUpRewardReward));

  get info(): Info | null {
    return this._info;
  }

  /** How things stood before the last match. */
  get oldInfo(): Info | null {
    return this._oldInfo;
  }

  get qualifyingArea(): number {
    return this._qualifyingArea || 1;
  }

  get qualifyingAreaTotalNum(): number {
    return this._qualifyingAreaTotalNum || 0;
  }

  get isShowEntrance(): boolean {
    return true;
  }

  get isShowRank(): boolean {
    return false;
  }

  /** The length of a season, in seconds. */
  get qualifyingCycleTime(): number {
    if (!this._qualifyingCycleTime) {
      const [first = 0, days = 0, between = 0] = ConstLO.json<number[]>('ServerQualifyingDt') ?? [];
      this._qualifyingInitTime = first;
      this._qualifyingCycleTime = days * DAY_SECONDS;
      this._qualifyingCycleIntervalTime = between * DAY_SECONDS;
    }
    return this._qualifyingCycleTime;
  }

  override onEnterGame(): void {
    this.needs.add(JumpMgr.Ins.addModuleJumpConfig(Module.Qualifying, openMainView));
    this.needs.add(BattleModule.Ins.setConfig(BATTLE, {
      jumpFun: openMainView,
      name: i18n('排位赛'),
      bgPath: 'battle/bg/jingjichang_bg_zdcj',
    }));
    this.needs.listen(BattleModule.Ins, BattleModuleEventType.BattleViewClose, this.#battleSeen);
    const checks: [number, () => boolean][] = [
      [NoticeType.QualifyingChallengeTimes, this._checkChallengeTimesRed],
      [NoticeType.QualifyingHLevelReward, () => this.#dueLevels.length > 0],
      [NoticeType.QualifyingRewardEntrance, () => this.#dueTimes.length > 0],
      [NoticeType.QualifyingHangUpRewardReward, this.#hasFullBasket],
    ];
    for (const [type, check] of checks) NoticeMgr.Ins.registerCB(type, check, this, Module.Qualifying);
    NoticeMgr.Ins.setChildType(NoticeType.QualifyingAddRed, checks.map(([type]) => type));
    NoticeMgr.Ins.setChildType(NoticeType.Qualifying, [NoticeType.QualifyingAddRed]);
    this.#state.begin(this.needs);
  }

  override onExitGame(): void {
    this.#season.clear();
    this.#basket.clear();
    this._clear();
  }

  override onUpdateData(): void {
    this.#state.renew();
  }

  updateInfo(info: Info): void {
    if (this._info && info.level !== this._info.level) this.updateOldInfo(this._info);
    this._info = info;
    this.#season.set(info.endDt);
    this.#basket.set(info.hangUpDt + FULL_BASKET);
    this.dispatchEvent(Event.InfoUpdate);
    for (const type of RED_POINTS) NoticeMgr.Ins.updateNotice(type);
  }

  updateOldInfo(info: Info | null): void {
    this._oldInfo = info;
  }

  updateArea(area: number): void {
    this._qualifyingArea = area;
  }

  updateAreaTotalNum(count: number): void {
    this._qualifyingAreaTotalNum = count;
  }

  matched(match: Match): void {
    this.dispatchEvent(Event.Matched, match);
  }

  keepAreaRanks(area: number, ranks: RankData): void {
    this._qualifyingAreaRankData[area] = ranks;
    this.dispatchEvent(Event.QualifyingAreaRankDataReturn, area, ranks);
  }

  openMatch(): void {
    openView('QualifyingMatchView');
  }

  _checkChallengeTimesRed(): boolean {
    return (this._info?.cBattleTimes ?? 0) > 0;
  }

  _getModuleData(): void {
    QualifyingProxy.Ins.GetClientInfoRequest();
  }

  _clear(): void {
    this._info = null;
    this._qualifyingAreaRankData = {};
  }

  /** For the stages that he has reached. */
  takeLevelRewards(): void {
    for (const { level } of this.#dueLevels) QualifyingProxy.Ins.ReceiveHLevelRewardRequest({ level });
  }

  /** For the matches that he has played. */
  takeTimesRewards(): void {
    for (const { times } of this.#dueTimes) QualifyingProxy.Ins.ReceiveBattleTimesRewardRequest({ times });
  }

  get #dueLevels(): QualifyingHLevelLO[] {
    const { hLevel = 0, hLevelGot = [] } = this._info ?? {};
    return QualifyingHLevelLO.store.getValues().filter(({ level }) => level <= hLevel && ![...hLevelGot].includes(level));
  }

  get #dueTimes(): QualifyingBattleTimesLO[] {
    const { battleTimes = 0, battleTimesGot = [] } = this._info ?? {};
    return QualifyingBattleTimesLO.store.getValues().filter(({ times }) => times <= battleTimes && ![...battleTimesGot].includes(times));
  }

  #hasFullBasket(): boolean {
    return this._info !== null && serverTime() - this._info.hangUpDt >= FULL_BASKET;
  }

  /** What a match has done to the level is told when its result has been read. */
  #battleSeen(_type: unknown, [{ battleType }]: [BattleVo]): void {
    const { _info: info, _oldInfo: old } = this;
    if (battleType !== BATTLE || !info || !old) return;
    this.updateOldInfo(null);
    openView('QualifyingLevelUpdateView', UILayerType.View, { oldLevel: old.level, level: info.level });
  }
}

const RED_POINTS = [
  NoticeType.QualifyingChallengeTimes,
  NoticeType.QualifyingHLevelReward,
  NoticeType.QualifyingRewardEntrance,
  NoticeType.QualifyingHangUpRewardReward,
];

const openMainView = (): void => void openView('QualifyingMainView', UILayerType.FullScreen);
