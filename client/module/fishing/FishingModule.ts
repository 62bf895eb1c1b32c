import { ConstLO } from '#client/config/ConstLO';
import { ErrorCodeLO } from '#client/config/ErrorCodeLO';
import { FishEquipUpgradeLO } from '#client/config/lo/FishEquipUpgradeLO';
import { FishHandbookLO } from '#client/config/lo/FishHandbookLO';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { TimerManager } from '#client/core/manager/TimerManager';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { MsgUtils } from '#client/core/utils/MsgUtils';
import { i18n } from '#client/core/i18n/i18n';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { List } from '#client/extension/basecore/List';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseModule } from '#client/extension/module/BaseModule';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { TimeMgr } from '#client/extension/time/TimeMgr';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { BagModule } from '#client/module/bag/BagModule';
import { CastPace } from '#client/module/fishing/CastPace';
import { FishingEventType as Event, FishingStatusType as Status } from '#client/module/fishing/FishingEnum';
import { FishingNotices } from '#client/module/fishing/FishingNotices';
import { HostFishing } from '#client/module/fishing/HostFishing';
import { fishVoOf, sizeText, type FishEquipVo, type FishVo } from '#client/module/fishing/records';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import {
  EFishingResult_Fishing_Enum as Result, type Fish_Fishing_S2C, type FishHistory_Fishing_S2C, type FishingInfo_Fishing_S2C,
  type FishingR_Fishing_S2C, type GetFishingSystemInfoR_Fishing_S2C,
} from '#client/proxy/proto/FishingProto';
import { FishingProxy } from '#client/proxy/proxy/FishingProxy';
import { ErrorCode } from '#client/rules/ErrorCode';
import { areLevelTasksDone, biteTimes, fishingAttributes, isAtLevelEnd, recovered } from '#client/rules/fishing';
import type { StoredAttributes } from '#client/rules/hero';

type FishingEvents = {
  [Event.FishingStatueUpdate]: [status: Status];
  [Event.FishingInfoUpdate]: [];
  [Event.FishingPowerUpdate]: [];
  [Event.FishingHostUpdate]: [];
  [Event.FishingLevelUpdate]: [];
  [Event.FishListUpdate]: [];
  [Event.FishEquipUpdate]: [];
  [Event.HandBookActive]: [code: number];
  [Event.HandBookLook]: [];
};

/** Seconds without an answer, after which a cast is sent again, and for which it counts as under way. */
const [RETRY, LONGEST_WAIT] = [3, 10];
const MOST_NOTES = 12;
const GROUNDS_SEEN = 'FishingGroundEnter';
const FISH_SEEN = 'FishingHandBookLook';

/** The player's fishing. The host knows at once how a cast ends, the player sees it step by step. */
@MVCRegister
@RefClass
export class FishingModule extends BaseModule<FishingEvents> {
  static get Ins() { return single(this); }

  fishingInfo: FishingInfo_Fishing_S2C | null = null;
  waitingFishingDt = 0;
  hostToast = false;
  readonly debugInfoMsg = new List<string>();
  readonly fishCodeMapChapter = new Dictionary<number, number>();
  readonly fishHandBookMap = new Dictionary<number, FishHandbookLO[]>();
  readonly fishEquipUpgradeMap = new Dictionary<number, FishEquipUpgradeLO[]>();
  readonly fishingHistoryInfoMap = new Dictionary<number, FishHistory_Fishing_S2C>();
  fishingHandBookLookFish: Record<number, true> = {};
  /** The grounds that the player has been to; the others are marked as new. */
  goundEnterCache: number[] = [];
  readonly host = new HostFishing(this);
  readonly notices = new FishingNotices(this);
  private _fishingRes: FishingR_Fishing_S2C | null = null;
  private _fishingTimeOutCheck = 0;
  private _countDownHandler = 0;
  private _fishList = new List<FishVo>();
  private _fishEquipInfoList = new List<FishEquipVo>();
  private _newBait = false;
  private _hasNewBoxFish = false;
  readonly #pace = new CastPace(() => this.doDelayFishing());

  override onLoad(): void {}

  override onEnterGame(): void {
    this.fishHandBookMap.clear();
    this.fishCodeMapChapter.clear();
    for (const row of FishHandbookLO.store.getValues()) {
      this.fishCodeMapChapter.setValue(row.code, row.chapterId);
      this.fishHandBookMap.setValue(row.chapterId, [...this.fishHandBookMap.getValue(row.chapterId) ?? [], row]);
    }
    this.fishEquipUpgradeMap.clear();
    for (const row of FishEquipUpgradeLO.store) this.fishEquipUpgradeMap.setValue(row.code, [...this.fishEquipUpgradeMap.getValue(row.code) ?? [], row]);
    this.goundEnterCache = UserCacheMgr.Ins.getData<number[]>(GROUNDS_SEEN) ?? [];
    this.fishingHandBookLookFish = UserCacheMgr.Ins.getData<Record<number, true>>(FISH_SEEN) ?? {};
    this.host.load();
    this.notices.start();
    this._countDownHandler = TimeMgr.Ins.callInterval(1, this.#recover, this);
    JumpMgr.Ins.addModuleJumpConfig(Module.Fishing, openFishing);
    this._initFishingInfo();
  }

  override onUpdateData(): void {
    this._clearResultInfo();
    this._initFishingInfo();
  }

  override onExitGame(): void {
    this.host.stop();
    this.#stopTimers();
    TimeMgr.Ins.remove(this._countDownHandler);
    JumpMgr.Ins.remoModuleJumpConfig(Module.Fishing, openFishing);
    this.notices.stop();
    this._fishingRes = null;
    this.waitingFishingDt = 0;
    this.fishingInfo = null;
    this._fishList.clear();
    this._fishEquipInfoList.clear();
    this.fishingHistoryInfoMap.clear();
    this._newBait = this._hasNewBoxFish = false;
  }

  _initFishingInfo(): void {
    FishingProxy.Ins.GetFishingSystemInfoRequest([]);
  }

  // --- the cast

  /** Answers whether it was sent. */
  startFishing(): boolean {
    const { power = 0, bait = 0 } = this.fishingInfo ?? {};
    if (power <= 0) return this.#refuse(i18n('体力不足'));
    if (bait !== this.normalBait && BagModule.Ins.getItemNumByID(bait) <= 0) return this.#refuse(i18n('当前鱼饵不足'));
    this.#stopTimers();
    this._fishingTimeOutCheck = TimeMgr.Ins.callLater(RETRY, this.startFishing, this);
    FishingProxy.Ins.FishingRequest({ times: this.fishingInfo!.fishTimes }, []);
    this.waitingFishingDt = TimerManager.Ins.getServerTime() + LONGEST_WAIT;
    return true;
  }

  #refuse(why: string): false {
    MsgUtils.addMidMsg(why);
    this.hostFishing = false;
    return false;
  }

  updateFishingResult(reply: FishingR_Fishing_S2C): void {
    TimeMgr.Ins.remove(this._fishingTimeOutCheck);
    if (reply.err) return this.#fail(reply.err);
    // The answer to a repeated request tells nothing new.
    if (!reply.fishingInfo || this._fishingRes || reply.fishingInfo.fishTimes === this.fishingInfo?.fishTimes) return;
    if (reply.newHistoryInfo) this.updateFishingHistoryInfo(reply.newHistoryInfo);
    const { waitTime, pullTime } = this.calFishingWaitTime(reply);
    this.updatePowerInfo(reply.fishingInfo.power, reply.fishingInfo.recoverDt);
    this.waitingFishingDt = TimerManager.Ins.getServerTime() + waitTime + pullTime;
    this._fishingRes = reply;
    this.#pace.begin(waitTime, pullTime);
    this.#note(reply);
    this.dispatchEvent(Event.FishingStatueUpdate, Status.Start);
  }

  /** Testers read them on the pier. */
  #note({ result, fishingInfo }: FishingR_Fishing_S2C): void {
    const { code, size } = fishingInfo!.fish!;
    this.debugInfoMsg.add(`${fishingInfo!.fishTimes}: ${Result[result]} ${code} ${sizeText(size)} ${this.#pace.waitTime}s + ${this.#pace.pullTime}s`);
    if (this.debugInfoMsg.length > MOST_NOTES) this.debugInfoMsg.removeAt(0);
  }

  #fail(code: number): void {
    const row = ErrorCodeLO.get(code);
    if (row && row.showServerMsg > 0) PopMgr.Ins.show(row.errorStr);
    if (code === ErrorCode.Changed) {
      if (this._fishingRes) this._doResult();
      else this._initFishingInfo();
    } else if (code === ErrorCode.LimitReached && this.currentfish) {
      this.waitingFishingDt = 0;
      this.hostFishing = false;
      openView('FishingBoxChangeView', UILayerType.View);
    }
  }

  /** Seconds until the bite, and from there to the end. */
  calFishingWaitTime({ fishingInfo }: FishingR_Fishing_S2C): { waitTime: number; pullTime: number } {
    return biteTimes(fishingInfo!.fish!);
  }

  /** Each turn of the reel brings the fish in a little sooner. */
  reelIn(): void {
    if (this.isPulling) this.waitingFishingDt -= this.#pace.reelIn();
  }

  /** A fish is on the hook, and nobody knows yet how it ends. */
  get isPulling(): boolean {
    return this._fishingRes !== null && this.#pace.isPulling;
  }

  /** What is left of the pull, from 1 to 0. */
  get pullLeft(): number {
    return this.#pace.pullLeft;
  }

  /** The moment has come: whoever looks sees the outcome. */
  doDelayFishing(): void {
    this.dispatchEvent(Event.FishingStatueUpdate, Status.Result);
    this.#pace.showOutcome(() => this._doResult());
  }

  /** From now on the state is that after the cast. */
  _doResult(): void {
    const reply = this._fishingRes;
    if (!reply?.fishingInfo) return;
    const isLanded = reply.result === Result.Success;
    const { power, recoverDt } = this.fishingInfo!;
    this._clearResultInfo();
    this.updateInfo({ ...reply.fishingInfo, power, recoverDt, fish: isLanded ? reply.fishingInfo.fish : undefined });
    if (this.hostFishing) this.host.next(isLanded ? this.currentfish : null);
    else if (isLanded) this.notices.landed();
  }

  _clearResultInfo(): void {
    this._fishingRes = null;
    this.#pace.clear();
    this.waitingFishingDt = 0;
    this.dispatchEvent(Event.FishingStatueUpdate, Status.Normal);
  }

  #stopTimers(): void {
    this.#pace.stop();
    TimeMgr.Ins.remove(this._fishingTimeOutCheck);
    this._fishingTimeOutCheck = 0;
  }

  get fishingRes(): FishingR_Fishing_S2C | null {
    return this._fishingRes;
  }

  get waitingFishing(): boolean {
    return this._fishingRes !== null || this.waitingFishingDt >= TimerManager.Ins.getServerTime();
  }

  /** The server time of the bite. */
  get waitTimeDt(): number {
    return this.waitingFishingDt - this.#pace.pullTime;
  }

  get hostFishing(): boolean {
    return this.host.isOn;
  }

  set hostFishing(isOn: boolean) {
    this.host.isOn = isOn;
  }

  // --- what the host tells

  initInfo({ fishingInfo, fishList, fishEquipInfoList, historyInfoList }: GetFishingSystemInfoR_Fishing_S2C): void {
    this._fishList = List.fromValues([...fishList].map(fishVoOf));
    this._fishEquipInfoList = fishEquipInfoList;
    this.fishingHistoryInfoMap.clear();
    for (const entry of historyInfoList) this.fishingHistoryInfoMap.setValue(entry.code, entry);
    this.updateInfo(fishingInfo);
    this.dispatchEvent(Event.FishListUpdate);
    this.dispatchEvent(Event.FishEquipUpdate);
  }

  updateInfo(info: FishingInfo_Fishing_S2C): void {
    const former = this.fishingInfo?.fishingLevel ?? info.fishingLevel;
    this.fishingInfo = info;
    this.dispatchEvent(Event.FishingInfoUpdate);
    if (info.fishingLevel > former) this.dispatchEvent(Event.FishingLevelUpdate);
    this.notices.changed();
  }

  updatePowerInfo(power: number, recoverDt: number): void {
    Object.assign(this.fishingInfo!, { power, recoverDt });
    this.dispatchEvent(Event.FishingPowerUpdate);
    this.notices.changed();
  }

  #recover(): void {
    if (!this.fishingInfo?.recoverDt) return;
    const { power, recoverDt } = this.fishingInfo;
    const rested = recovered(power, recoverDt, TimerManager.Ins.getServerTime());
    if (rested.power !== power) this.updatePowerInfo(rested.power, rested.recoverDt);
  }

  updateFishingHistoryInfo(entry: FishHistory_Fishing_S2C): void {
    this.fishingHistoryInfoMap.setValue(entry.code, entry);
    this.notices.changed();
  }

  activated(entry: FishHistory_Fishing_S2C): void {
    this.updateFishingHistoryInfo(entry);
    this.dispatchEvent(Event.HandBookActive, entry.code);
  }

  /** They are in the box now, or gone. */
  changeFish(added: Iterable<Fish_Fishing_S2C>, gone: Iterable<string> = []): void {
    const lost = new Set(gone);
    const news = [...added].map(fishVoOf);
    if (news.some(({ uuid }) => uuid === this.currentfish?.uuid) || lost.has(this.currentfish?.uuid ?? '')) this.fishingInfo!.fish = undefined;
    this._fishList = List.fromValues([...this._fishList.cloneJsList().filter(({ uuid }) => !lost.has(uuid)), ...news]);
    if (news.length) this._hasNewBoxFish = true;
    this.dispatchEvent(Event.FishListUpdate);
    this.dispatchEvent(Event.FishingInfoUpdate);
    this.notices.changed();
  }

  updateEquip(equip: FishEquipVo): void {
    this._fishEquipInfoList = List.fromValues(this._fishEquipInfoList.cloneJsList().map((each) => (each.code === equip.code ? equip : each)));
    this.dispatchEvent(Event.FishEquipUpdate);
    this.notices.changed();
  }

  // --- what the player has

  get fishList(): List<FishVo> {
    return this._fishList;
  }

  get fishEquipInfoList(): List<FishEquipVo> {
    return this._fishEquipInfoList;
  }

  getEquip(code: number): FishEquipVo | null {
    return this._fishEquipInfoList.find((equip) => equip.code === code) ?? null;
  }

  getFish(uuid: string): FishVo | null {
    if (!uuid) return null;
    return this._fishList.find((fish) => fish.uuid === uuid) ?? (this.currentfish?.uuid === uuid ? fishVoOf(this.currentfish) : null);
  }

  /** Who is on the hook; while a cast goes on, whoever has bitten. */
  get currentfish(): Fish_Fishing_S2C | null {
    return (this._fishingRes?.fishingInfo ?? this.fishingInfo)?.fish ?? null;
  }

  get normalBait(): number {
    return ConstLO.number('FishingNormalBait');
  }

  get maxPower(): number {
    return ConstLO.number('FishingMaxPower');
  }

  readonly landed = (code: number): number => this.fishingHistoryInfoMap.getValue(code)?.num ?? 0;

  get attributes(): StoredAttributes {
    const book = this.fishingHistoryInfoMap.getValues().filter(({ isActive }) => isActive === 1).map(({ code }) => code);
    return fishingAttributes(this.fishingInfo?.fishingLevel ?? 1, this._fishEquipInfoList, book);
  }

  getHandBookProgressValueByChapterCode(chapterId: number): { curValue: number; maxValue: number } {
    const rows = this.fishHandBookMap.getValue(chapterId) ?? [];
    return { curValue: rows.filter(({ code }) => this.landed(code) > 0).length, maxValue: rows.length };
  }

  checkFishingBreakthrough(): boolean {
    return this._checkFishingLevelTaskDone();
  }

  _checkFishingLevelTaskDone(): boolean {
    const { fishingLevel = 0, fishingExp = 0 } = this.fishingInfo ?? {};
    return isAtLevelEnd(fishingLevel, fishingExp) && areLevelTasksDone(fishingLevel, this.landed);
  }

  // --- what the player has seen

  _checkNewBait(): boolean {
    return this._newBait;
  }

  _checkNewBoxFish(): boolean {
    return this._hasNewBoxFish;
  }

  _checkBoxUpgradeEnabe(): boolean {
    return false;
  }

  addFishPoolDebugInfo(): void {}

  baitArrived(isNew: boolean): void {
    this._newBait = isNew;
    this.notices.changed();
  }

  lookIntoBox(): void {
    this._hasNewBoxFish = false;
    this.notices.changed();
  }

  enterGround(id: number): void {
    if (this.goundEnterCache.includes(id)) return;
    this.goundEnterCache = [...this.goundEnterCache, id];
    UserCacheMgr.Ins.saveData(GROUNDS_SEEN, this.goundEnterCache);
    this.notices.changed();
  }

  lookAtFish(codes: readonly number[]): void {
    const news = codes.filter((code) => !this.fishingHandBookLookFish[code] && this.landed(code) > 0);
    if (!news.length) return;
    for (const code of news) this.fishingHandBookLookFish[code] = true;
    UserCacheMgr.Ins.saveData(FISH_SEEN, this.fishingHandBookLookFish);
    this.dispatchEvent(Event.HandBookLook);
    this.notices.changed();
  }
}

const openFishing = (): void => void openView('FishingMainView', UILayerType.View);

declare module '#client/extension/basecore/ByName' { interface ByName { FishingModule: FishingModule } }
