import { FishEquipLO } from '#client/config/lo/FishEquipLO';
import { FishingGroundLO } from '#client/config/lo/FishingGroundLO';
import { ItemLO } from '#client/config/lo/ItemLO';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import type { Needs } from '#client/extension/ui/Needs';
import { openView } from '#client/extension/ui/openView';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { BagModule } from '#client/module/bag/BagModule';
import type { FishingModule } from '#client/module/fishing/FishingModule';
import { GEAR_NOTICES } from '#client/module/fishing/gearNotices';
import { DueNotices } from '#client/module/notice/DueNotices';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType as Notice } from '#client/module/notice/NoticeType';
import { WalletModule } from '#client/module/recharge/WalletModule';
import { TaskModule, TaskModuleEventType } from '#client/module/task/TaskModule';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { EPropType_Prop_Enum as Kind } from '#client/proxy/proto/PropProto';
import { gearRow, isGearTaskDone, type FishGear } from '#client/rules/fishing';

/** Where the player finds something to do in fishing. A point burns only while a tap achieves something. */
export class FishingNotices {
  #due = new DueNotices([]);

  constructor(private readonly fishing: FishingModule) {}

  start(needs: Needs): void {
    const { fishing } = this;
    const checks: [id: number, check: () => boolean][] = [
      [Notice.FishingPowerFull, () => (fishing.fishingInfo?.power ?? 0) >= fishing.maxPower && !fishing.hostFishing],
      [Notice.FishingHasFish, () => !fishing.waitingFishing && fishing.currentfish !== null],
      [Notice.FishingDailyTask, () => TaskModule.Ins.getFishingDailyTask().some(({ isDone }) => isDone)],
      [Notice.FishingLevelUpgrade, () => fishing.checkFishingBreakthrough()],
      [Notice.FishingNewGround, () => FishingGroundLO.store.getValues().some((ground) => this.isNewGround(ground))],
      [Notice.FishingHandBookEntrance, () => fishing.fishingHistoryInfoMap.getValues().some(({ isActive }) => !isActive)],
      [Notice.FishingHandBookEntranceNew, () => fishing.fishingHistoryInfoMap.getKeys().some((code) => !fishing.fishingHandBookLookFish[code])],
      [Notice.FishingNewBait, () => fishing._checkNewBait()],
      [Notice.FishingNewBoxFish, () => fishing._checkNewBoxFish()],
      ...[...FishEquipLO.store.getKeys()].map((code): [number, () => boolean] => [GEAR_NOTICES[code as FishGear], () => this.isGearDue(code)]),
    ];
    for (const [id, check] of checks) NoticeMgr.Ins.registerCB(id, check, this, Module.Fishing);
    NoticeMgr.Ins.setChildType(Notice.Fishing_Entrance, [
      Notice.FishingPowerFull,
      Notice.FishingHasFish,
      Notice.FishingDailyTask,
      Notice.FishingLevelUpgrade,
      Notice.FishingNewGround,
      Notice.FishingHandBookEntrance,
      ...Object.values(GEAR_NOTICES),
    ]);
    this.#due = new DueNotices(checks.map(([id]) => id));
    this.#due.follow(needs, TaskModule.Ins, TaskModuleEventType.FishingDailyTaskInfoUpdate);
    this.#due.follow(needs, WalletModule.Ins, Currency.EPropertyTypeFishGoldMoney);
    for (const { id } of baits()) {
      needs.add(BagModule.Ins.addItemListen(id, this.#baitChanged, this));
    }
  }

  changed(): void {
    this.#due.changed();
  }

  /** Whoever has seen the list may stay where he is. */
  isNewGround({ id, unlockLevel }: FishingGroundLO): boolean {
    const { fishingInfo, groundsSeenAt, goundEnterCache } = this.fishing;
    return unlockLevel > groundsSeenAt && unlockLevel <= (fishingInfo?.fishingLevel ?? 0) && !goundEnterCache.includes(id);
  }

  isGearDue(code: number): boolean {
    const next = gearRow(code, (this.fishing.getEquip(code)?.level ?? 0) + 1);
    return next !== null && this.fishing.getEquip(code) !== null && isGearTaskDone(next, this.fishing.landed) && EntityDataLoader.Ins.checkEnough(next.costs);
  }

  /** The player sees at once what he has caught. */
  landed(): void {
    if (UIMgr.Ins.isOpen('FishingMainView')) openView('FishDetailView');
  }

  /** There is something better than worms. */
  #baitChanged(code: number): void {
    if (BagModule.Ins.getItemNumByID(code) > 0 && this.fishing.fishingInfo?.bait === this.fishing.normalBait) this.fishing.baitArrived(true);
  }
}

const baits = (): ItemLO[] => ItemLO.store.getValues().filter(({ type }) => type === Kind.EPropTypeFishBait);
