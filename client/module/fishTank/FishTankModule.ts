import { FishingBoxUpgradeLO } from '#client/config/lo/FishingBoxUpgradeLO';
import { FishLO } from '#client/config/lo/FishLO';
import { FishTypeLO } from '#client/config/lo/FishTypeLO';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { List } from '#client/extension/basecore/List';
import { single } from '#client/extension/basecore/Single';
import { BaseModule } from '#client/extension/module/BaseModule';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import { RandomUtils } from '#client/extension/utils/RandomUtils';
import { FishingEventType } from '#client/module/fishing/FishingEnum';
import { FishingModule } from '#client/module/fishing/FishingModule';
import type { FishVo } from '#client/module/fishing/records';
import { FishTankProxy } from '#client/module/fishTank/FishTankProxy';
import { HeroModule } from '#client/module/hero/HeroModule';
import { EHeroEventType } from '#client/module/hero/types/EHeroEventType';
import { DueNotices } from '#client/module/notice/DueNotices';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { WalletModule } from '#client/module/recharge/WalletModule';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { slotsOf } from '#client/rules/fishTank';
import { easing } from '#engine/easing';
import type { Node } from '#engine/Node';
import { tween, type Tween } from '#engine/tween';

export enum FishTankEventType {
  FishTankClientInfoUpdate,
}

/** Where nobody swims the list may be missing. */
type TankSlots = { fishInfo?: { uuid: string; pos: number }[] };
export type TankVo = { level: number; fishInfos: Dictionary<number, TankSlots> };
export type Tanks = Dictionary<string, TankVo>;

/** Beyond these there are kinds that no tank takes. */
export const MAX_TYPE = 5;
const TYPE_NOTICES = [NoticeType.FishTankType1, NoticeType.FishTankType2, NoticeType.FishTankType3, NoticeType.FishTankType4];
const NOTICES = [NoticeType.FishTankEntrance, ...TYPE_NOTICES];
/** Seconds for a swim across, and back. */
const [SLOWEST, QUICKEST] = [6, 3];

export const tankTypes = (): FishTypeLO[] => FishTypeLO.store.getValues().filter(({ type }) => type < MAX_TYPE);
export const typeNotice = (position: number): number => TYPE_NOTICES[position] ?? 0;

/** The fish tanks of the player's heroes. */
@MVCRegister
export class FishTankModule extends BaseModule<{ [FishTankEventType.FishTankClientInfoUpdate]: [] }> {
  static get Ins() {
    return single(this);
  }

  readonly tankLevelFishTypeNumMap = new Dictionary<number, Dictionary<number, number>>();
  /** Whose tank the player looks at: its tabs have red points. */
  shownHero = '';
  private _fishTankClientInfo: Tanks = new Dictionary();
  readonly #due = new DueNotices(NOTICES);

  override onEnterGame(): void {
    this.tankLevelFishTypeNumMap.clear();
    for (const { level, fishCfg } of [...FishingBoxUpgradeLO.store.getValues()].sort((a, b) => a.level - b.level)) {
      for (const [type, count] of fishCfg) {
        if (!this.tankLevelFishTypeNumMap.contains(type)) this.tankLevelFishTypeNumMap.add(type, new Dictionary());
        this.tankLevelFishTypeNumMap.getValue(type)!.setValue(level, count);
      }
    }
    NoticeMgr.Ins.registerCB(NoticeType.FishTankEntrance, () => HeroModule.Ins.uuidListOnPos.some((uuid) => this.checkFishTankRpByUuid(uuid)), this,
      Module.FishTank);
    tankTypes().forEach(({ type }, position) =>
      NoticeMgr.Ins.registerCB(typeNotice(position), () => this.#canPutIn(this.shownHero, type), this, Module.FishTank)
    );
    this.#due.follow(this.needs, FishingModule.Ins, FishingEventType.FishListUpdate);
    this.#due.follow(this.needs, WalletModule.Ins, Currency.EPropertyTypeFishGoldMoney);
    this.#due.follow(this.needs, HeroModule.Ins, EHeroEventType.OnFormationHeroInfoUpdate);
    this.needs.listen(HeroModule.Ins, EHeroEventType.HeroListUpdate, this.#welcome);
    this.#ask();
  }

  override onUpdateData(): void {
    this.#ask();
  }

  override onExitGame(): void {
    this._fishTankClientInfo = new Dictionary();
  }

  #ask(): void {
    FishTankProxy.Ins.GetFishTankClientInfoRequest();
  }

  /** Whoever has just come has a tank, too. */
  #welcome(): void {
    if ([...HeroModule.Ins.heroList].some(({ uuid }) => !this._fishTankClientInfo.contains(uuid))) this.#ask();
  }

  // --- what the host tells

  set fishTankClientInfo(tanks: Tanks) {
    this._fishTankClientInfo = tanks;
    this.#changed();
  }

  updateFishTankClientInfo(tanks: Tanks): void {
    tanks.foreach((uuid, tank) => this._fishTankClientInfo.setValue(uuid, tank));
    this.#changed();
  }

  #changed(): void {
    this.dispatchEvent(FishTankEventType.FishTankClientInfoUpdate);
    this.#due.changed();
  }

  // --- the tanks

  getAllFishTankClientInfo(): Tanks {
    return this._fishTankClientInfo;
  }

  getFishTankClientInfoByUuid(uuid: string): TankVo | null {
    return this._fishTankClientInfo.getValue(uuid) ?? null;
  }

  /** Those that are sold meanwhile are passed over. */
  getFishByHeroUuid(uuid: string): List<FishVo> {
    const fish = new List<FishVo>();
    this.getFishTankClientInfoByUuid(uuid)?.fishInfos.foreach((_type, slots) => {
      for (const each of slots?.fishInfo ?? []) {
        const known = FishingModule.Ins.getFish(each.uuid);
        if (known) fish.add(known);
      }
    });
    return fish;
  }

  /** The hero in whose tank a fish swims; '' for a free one. */
  ownerOf(fishUuid: string): string {
    return this._fishTankClientInfo.getKeys().find((uuid) =>
      this.getFishTankClientInfoByUuid(uuid)!.fishInfos.getValues().some(({ fishInfo = [] }) => fishInfo.some((fish) => fish.uuid === fishUuid))
    ) ?? '';
  }

  fishAt(heroUuid: string, type: number, pos: number): FishVo | null {
    const slot = this.getFishTankClientInfoByUuid(heroUuid)?.fishInfos.getValue(type)?.fishInfo?.find((each) => each.pos === pos);
    return slot ? FishingModule.Ins.getFish(slot.uuid) : null;
  }

  freeFish(type: number): FishVo[] {
    return FishingModule.Ins.fishList.cloneJsList().filter(({ uuid, code }) => FishLO.get(code)?.type === type && !this.ownerOf(uuid));
  }

  checkFishTankRpByUuid(uuid: string): boolean {
    return this._checkUpgradeByUuid(uuid) || this._checkFishTankPutIn(uuid);
  }

  _checkUpgradeByUuid(uuid: string): boolean {
    const row = FishingBoxUpgradeLO.get(this.getFishTankClientInfoByUuid(uuid)?.level ?? 0);
    return Boolean(row && FishingBoxUpgradeLO.get(row.nextLevel)) && EntityDataLoader.Ins.checkEnough(row!.costs.triples);
  }

  _checkFishTankPutIn(uuid: string): boolean {
    return tankTypes().some(({ type }) => this.#canPutIn(uuid, type));
  }

  #canPutIn(uuid: string, type: number): boolean {
    const tank = this.getFishTankClientInfoByUuid(uuid);
    if (!tank || (tank.fishInfos.getValue(type)?.fishInfo?.length ?? 0) >= slotsOf(tank.level, type)) return false;
    return this.freeFish(type).length > 0;
  }

  /** Lets a fish swim to and fro in its part of the water, its face ahead. */
  getRandomFish(fish: Node, area: Node, tweens: Tween<Node>[], [min, max]: readonly [min: number, max: number]): void {
    const size = Math.abs(fish.scaleY);
    const reach = (middle: number, length: number) => Math.min(Math.max(middle, 0), length);
    const home = { x: fish.x, y: fish.y };
    const swim = (): void => {
      const goal = {
        x: reach(home.x + RandomUtils.getRandomInt(min, max) * 3, area.width),
        y: reach(home.y + RandomUtils.getRandomInt(min, max), area.height),
      };
      fish.scaleX = goal.x < fish.x ? -size : size;
      const seconds = Math.max(QUICKEST, (SLOWEST * Math.abs(goal.x - fish.x)) / 120);
      tweens[at] = tween(fish).to(seconds, goal, easing.sineInOut).call(swim).start();
    };
    const at = tweens.length;
    swim();
  }
}
