import { ConstLO } from '#client/config/ConstLO';
import { ChampionLO } from '#client/config/lo/ChampionLO';
import { CommonModuleEventType } from '#client/core/constant/moduleEvents';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { serverTime } from '#client/core/manager/TimerManager';
import { NodeRecordEventType } from '#client/core/nodeRecord/NodeRecordEventType';
import { NodeRecordMgr } from '#client/core/nodeRecord/NodeRecordMgr';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { single } from '#client/extension/basecore/Single';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseModule } from '#client/extension/module/BaseModule';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { BattleMgr } from '#client/module/battle/BattleMgr';
import { BattleModule } from '#client/module/battle/BattleModule';
import { ChampionModuleEventType as Event } from '#client/module/champion/ChampionModuleEventType';
import { ChampionProxy } from '#client/module/champion/ChampionProxy';
import { CommonModule } from '#client/module/common/CommonModule';
import { AskWhenOpen } from '#client/module/hangup/AskWhenOpen';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { RankModule } from '#client/module/ranking/RankModule';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import type { ChampionInfo_Champion_S2C } from '#client/proxy/proto/ChampionProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { RankingType_Ranking_Enum as Ranking } from '#client/proxy/proto/RankingProto';
import { towerAt } from '#client/rules/champion';

type Info = ChampionInfo_Champion_S2C;
type Events = { [Event.ChampionInfoUpdate]: []; [Event.ShowNextTower]: [] };
const BATTLE = EBattleType_Battle_Enum.EBattleTypeChampion;

/** The tower of honour: floor after floor, each with its tenant. */
@MVCRegister
export class ChampionModule extends BaseModule<Events> {
  static get Ins() {
    return single(this);
  }

  private _championInfo: Info | null = null;
  readonly #state = new AskWhenOpen(Module.Champion, () => this._getModuleData());
  readonly #nextKey = this.needs.timer();

  get championInfo(): Info | null {
    return this._championInfo;
  }

  get maxFloorId(): number {
    return ChampionLO.store.length;
  }

  get isPassAllFloor(): boolean {
    return (this._championInfo?.id ?? 1) > this.maxFloorId;
  }

  get curChallengeId(): number {
    return Math.min(this._championInfo?.id ?? 1, this.maxFloorId);
  }

  /** Keys that one can have by waiting. */
  get maxChallengeCount(): number {
    return ConstLO.json<[number, number]>('ChampionKeys')?.[0] ?? 0;
  }

  /** Seconds after which one comes back. */
  get championRecoveryCD(): number {
    return ConstLO.json<[number, number]>('ChampionKeys')?.[1] ?? 0;
  }

  /** The tower in which the player stands. */
  get tower(): { start: number; end: number } {
    return towerAt(this._championInfo?.id ?? 1, [...this._championInfo?.rewards ?? []]);
  }

  override onEnterGame(): void {
    this.needs.add(JumpMgr.Ins.addModuleJumpConfig(Module.Champion, openTower));
    this.needs.add(BattleModule.Ins.setConfig(BATTLE, { jumpFun: openTower, name: i18n('荣耀之塔'), hurries: true }));
    this.needs.listen(BattleMgr.Ins, BATTLE, this.battleStar);
    NoticeMgr.Ins.registerCB(NoticeType.ChampionChallengeTimes, () => this._checkChampionCanGetReward() > 0, this, Module.Champion);
    NoticeMgr.Ins.setChildType(NoticeType.Champion, [NoticeType.ChampionChallengeTimes]);
    this.#state.begin(this.needs);
  }

  override onExitGame(): void {
    CommonModule.Ins.removeListener(CommonModuleEventType.CloseCommonRewardView, this.#moveOn, this);
    this._clear();
  }

  override onUpdateData(): void {
    this.#state.renew();
  }

  updateInfo(info: Info): void {
    if (info.id !== (this._championInfo?.id ?? 0)) NodeRecordMgr.Ins.dispatchEvent(NodeRecordEventType.Tower);
    this._championInfo = info;
    this.dispatchEvent(Event.ChampionInfoUpdate);
    NoticeMgr.Ins.updateNotice(NoticeType.ChampionChallengeTimes);
    NoticeMgr.Ins.updateNotice(NoticeType.makeActivityType(Activity.ChampionWarOrder));
    RankModule.Ins.clearLocalRankList(Ranking.RankingTypeChampion);
    this.#awaitKey();
  }

  /** The next tower waits until the player has seen what was in the box. */
  boxOpened(): void {
    CommonModule.Ins.addListener(CommonModuleEventType.CloseCommonRewardView, this.#moveOn, this);
  }

  /** The box on top of the tower waits for its owner. */
  checkCurLayerCanGet(): boolean {
    const { end } = this.tower;
    return this._championInfo !== null && this._championInfo.id > end && !this.isRewardReveiced(end);
  }

  openBox(opened?: () => void): void {
    ChampionProxy.Ins.ChampionAchievementRequest({ id: this.tower.end }, [opened]);
  }

  isRewardReveiced(id: number): boolean {
    return this._championInfo?.rewards.includes(id) === true;
  }

  _checkChampionCanGetReward(): number {
    return this._championInfo && this.checkCurLayerCanGet() ? 1 : 0;
  }

  battleStar(_type: unknown, [uuid]: string[]): void {
    const battle = BattleModule.Ins.getBattleByUUID(uuid!);
    if (battle) battle.bgPath = ResPathUtils.getShuzhiPath(ChampionLO.get(this.curChallengeId)!.background);
    BattleMgr.Ins.startBattle(BATTLE);
  }

  _getModuleData(): void {
    ChampionProxy.Ins.GetChampionInfoRequest();
  }

  _clear(): void {
    this._championInfo = null;
  }

  #moveOn(): void {
    CommonModule.Ins.removeListener(CommonModuleEventType.CloseCommonRewardView, this.#moveOn, this);
    this.dispatchEvent(Event.ShowNextTower);
  }

  /** A key comes back by itself. */
  #awaitKey(): void {
    const { recoverDt = 0 } = this._championInfo ?? {};
    if (!recoverDt) return this.#nextKey.stop();
    this.#nextKey.later(Math.max(1, recoverDt - serverTime() + 1), () => ChampionProxy.Ins.GetChampionInfoRequest());
  }
}

const openTower = (): void => void openView('ChampionView', UILayerType.FullScreen);
