import { ConstLO } from '#client/config/ConstLO';
import { FishEquipUpgradeLO } from '#client/config/lo/FishEquipUpgradeLO';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { serverTime } from '#client/core/manager/TimerManager';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { List } from '#client/extension/basecore/List';
import { single } from '#client/extension/basecore/Single';
import { BaseModule } from '#client/extension/module/BaseModule';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import { openView } from '#client/extension/ui/openView';
import { Cast } from '#client/module/fishing/Cast';
import { FishBook } from '#client/module/fishing/FishBook';
import { FishBox } from '#client/module/fishing/FishBox';
import { FishingEventType as Event, FishingStatusType as Status } from '#client/module/fishing/FishingEnum';
import { FishingNotices } from '#client/module/fishing/FishingNotices';
import { FishingProxy } from '#client/module/fishing/FishingProxy';
import { HostFishing } from '#client/module/fishing/HostFishing';
import { fishVoOf, sizeText, type FishEquipVo, type FishVo } from '#client/module/fishing/records';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import {
  EFishingResult_Fishing_Enum as Result,
  type Fish_Fishing_S2C,
  type FishHistory_Fishing_S2C,
  type FishingInfo_Fishing_S2C,
  type FishingR_Fishing_S2C,
  type GetFishingSystemInfoR_Fishing_S2C,
} from '#client/proxy/proto/FishingProto';
import { areLevelTasksDone, fishingAttributes, isAtLevelEnd, recovered } from '#client/rules/fishing';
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

const MOST_NOTES = 12;
const GROUNDS_SEEN = 'FishingGroundEnter';
const GROUNDS_SEEN_AT = 'FishingGroundsSeenAt';

/** The player's fishing: what he has, and how far he has come. */
@MVCRegister
export class FishingModule extends BaseModule<FishingEvents> {
  static get Ins() {
    return single(this);
  }

  fishingInfo: FishingInfo_Fishing_S2C | null = null;
  hostToast = false;
  readonly debugInfoMsg = new List<string>();
  readonly fishEquipUpgradeMap = new Dictionary<number, FishEquipUpgradeLO[]>();
  /** The grounds that the player has been to; the others are marked as new. */
  goundEnterCache: number[] = [];
  /** The player's level when he last saw the list of them. */
  groundsSeenAt = 0;
  readonly book = new FishBook();
  readonly fishHandBookMap = this.book.chapters;
  readonly fishCodeMapChapter = this.book.chapterOf;
  readonly fishingHistoryInfoMap = this.book.entries;
  readonly landed = this.book.landed;
  readonly box = new FishBox();
  readonly cast = new Cast(this);
  readonly host = new HostFishing(this);
  readonly notices = new FishingNotices(this);
  private _fishEquipInfoList = new List<FishEquipVo>();
  private _newBait = false;

  override onLoad(): void {}

  override onEnterGame(): void {
    this.book.load();
    this.fishEquipUpgradeMap.clear();
    for (const row of FishEquipUpgradeLO.store) this.fishEquipUpgradeMap.setValue(row.code, [...this.fishEquipUpgradeMap.getValue(row.code) ?? [], row]);
    this.goundEnterCache = UserCacheMgr.Ins.getData<number[]>(GROUNDS_SEEN) ?? [];
    this.groundsSeenAt = UserCacheMgr.Ins.getData<number>(GROUNDS_SEEN_AT) ?? 0;
    this.host.load();
    this.notices.start(this.needs);
    this.needs.every(1, this.#recover);
    this.needs.add(JumpMgr.Ins.addModuleJumpConfig(Module.Fishing, openFishing));
    this._initFishingInfo();
  }

  override onUpdateData(): void {
    this._clearResultInfo();
    this._initFishingInfo();
  }

  override onExitGame(): void {
    this.host.stop();
    this.cast.stop();
    this.fishingInfo = null;
    this.box.clear();
    this._fishEquipInfoList.clear();
    this.book.fill([]);
    this._newBait = false;
  }

  _initFishingInfo(): void {
    FishingProxy.Ins.GetFishingSystemInfoRequest();
  }

  // --- the cast

  /** Answers whether it was sent. */
  startFishing(): boolean {
    return this.cast.start();
  }

  updateFishingResult(reply: FishingR_Fishing_S2C): void {
    this.cast.answered(reply);
  }

  _clearResultInfo(): void {
    this.cast.clear();
  }

  get fishingRes(): FishingR_Fishing_S2C | null {
    return this.cast.reply;
  }

  get waitingFishing(): boolean {
    return this.cast.isUnderWay;
  }

  get waitingFishingDt(): number {
    return this.cast.endDt;
  }

  /** The server time of the bite. */
  get waitTimeDt(): number {
    return this.cast.biteDt;
  }

  /** Writes a cast down for the debug panel. */
  note({ result, fishingInfo }: FishingR_Fishing_S2C, times: string): void {
    const { code = 0, size = 0 } = fishingInfo!.fish ?? {};
    this.debugInfoMsg.add(`${fishingInfo!.fishTimes}: ${Result[result]} ${code} ${sizeText(size)} ${times}`);
    if (this.debugInfoMsg.length > MOST_NOTES) this.debugInfoMsg.removeAt(0);
  }

  get hostFishing(): boolean {
    return this.host.isOn;
  }

  set hostFishing(isOn: boolean) {
    this.host.isOn = isOn;
  }

  // --- what the host tells

  initInfo({ fishingInfo, fishList, fishEquipInfoList, historyInfoList }: GetFishingSystemInfoR_Fishing_S2C): void {
    this.box.fill(fishList);
    this._fishEquipInfoList = fishEquipInfoList;
    this.book.fill(historyInfoList);
    this.updateInfo(fishingInfo);
    this.dispatchEvent(Event.FishListUpdate);
    this.dispatchEvent(Event.FishEquipUpdate);
    // A new day or a refusal has ended the cast: what hangs on the hook is put away like any other.
    if (this.hostFishing && !this.fishingRes) this.host.next(this.currentfish);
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
    const rested = recovered(power, recoverDt, serverTime());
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
    const [news, lost] = [[...added], new Set(gone)];
    if (news.some(({ uuid }) => uuid === this.currentfish?.uuid) || lost.has(this.currentfish?.uuid ?? '')) this.fishingInfo!.fish = undefined;
    this.box.change(news, lost);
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
    return this.box.fish;
  }

  get fishEquipInfoList(): List<FishEquipVo> {
    return this._fishEquipInfoList;
  }

  getEquip(code: number): FishEquipVo | null {
    return this._fishEquipInfoList.find((equip) => equip.code === code) ?? null;
  }

  getFish(uuid: string): FishVo | null {
    if (!uuid) return null;
    return this.box.find(uuid) ?? (this.currentfish?.uuid === uuid ? fishVoOf(this.currentfish) : null);
  }

  /** Who is on the hook; while a cast goes on, whoever has bitten. */
  get currentfish(): Fish_Fishing_S2C | null {
    return (this.cast.reply?.fishingInfo ?? this.fishingInfo)?.fish ?? null;
  }

  get normalBait(): number {
    return ConstLO.number('FishingNormalBait');
  }

  get maxPower(): number {
    return ConstLO.number('FishingMaxPower');
  }

  get attributes(): StoredAttributes {
    return fishingAttributes(this.fishingInfo?.fishingLevel ?? 1, this._fishEquipInfoList, this.book.activated);
  }

  getHandBookProgressValueByChapterCode(chapterId: number): { curValue: number; maxValue: number } {
    return this.book.progressOf(chapterId);
  }

  checkFishingBreakthrough(): boolean {
    return this._checkFishingLevelTaskDone();
  }

  _checkFishingLevelTaskDone(): boolean {
    const { fishingLevel = 0, fishingExp = 0 } = this.fishingInfo ?? {};
    return isAtLevelEnd(fishingLevel, fishingExp) && areLevelTasksDone(fishingLevel, this.landed);
  }

  get fishingHandBookLookFish(): Readonly<Record<number, true>> {
    return this.book.lookedAt;
  }

  // --- what the player has seen

  _checkNewBait(): boolean {
    return this._newBait;
  }

  _checkNewBoxFish(): boolean {
    return this.box.hasNews;
  }

  baitArrived(isNew: boolean): void {
    this._newBait = isNew;
    this.notices.changed();
  }

  lookIntoBox(): void {
    this.box.hasNews = false;
    this.notices.changed();
  }

  enterGround(id: number): void {
    if (this.goundEnterCache.includes(id)) return;
    this.goundEnterCache = [...this.goundEnterCache, id];
    UserCacheMgr.Ins.saveData(GROUNDS_SEEN, this.goundEnterCache);
    this.notices.changed();
  }

  lookAtGrounds(): void {
    this.groundsSeenAt = this.fishingInfo?.fishingLevel ?? 0;
    UserCacheMgr.Ins.saveData(GROUNDS_SEEN_AT, this.groundsSeenAt);
    this.notices.changed();
  }

  lookAtFish(codes: readonly number[]): void {
    if (!this.book.look(codes)) return;
    this.dispatchEvent(Event.HandBookLook);
    this.notices.changed();
  }
}

const openFishing = (): void => void openView('FishingMainView');
