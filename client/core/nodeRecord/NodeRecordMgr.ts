/*
 * Connects the features that raise milestones with the classes that report them. The first use of
 * `Ins` creates the instance and runs `init`, which registers one listener object for each entry
 * of `RECORD_EVENTS`; from then on `dispatchEvent` reaches them. `fristCharacterHandle` stands
 * apart: the box and recruiting events call it with the heroes received, and it compares them with
 * those now held.
 */
import { HeroLO } from '#client/config/lo/HeroLO';
import { sdkMgr } from '#client/core/byName';
import { ChallengeLevelRecordEvent } from '#client/core/nodeRecord/ChallengeLevelRecordEvent';
import * as milestones from '#client/core/nodeRecord/milestones';
import { NodeRecordEventType, type NodeRecordEvents } from '#client/core/nodeRecord/NodeRecordEventType';
import type { MilestoneHub } from '#client/core/nodeRecord/recordEvent';
import { ReportType } from '#client/core/utils/enum/ReportTypeEnum';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { named, RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { Listener } from '#client/extension/eventListener/Listener';
import { EColorType_Common_Enum } from '#client/proxy/proto/CommonProto';

/**
 * The constructor takes no arguments; everything a record event needs from outside comes through
 * the hub.
 */
type RecordEvent = new () => { init(hub: MilestoneHub): void };
type Heroes = readonly { code: number }[];

/** The classes that turn milestones into reports. */
const RECORD_EVENTS: readonly [NodeRecordEventType, RecordEvent][] = [
  [NodeRecordEventType.Recharge, milestones.RechargeRecordEvent],
  [NodeRecordEventType.NdRetained, milestones.NdRetainedRecordEvent],
  [NodeRecordEventType.ChallengeLevel, ChallengeLevelRecordEvent],
  [NodeRecordEventType.RechargeSuccess, milestones.RechargeSuccessRecordEvent],
  [NodeRecordEventType.JoinGangs, milestones.JoinGangsRecordEvent],
  [NodeRecordEventType.CreateGangs, milestones.CreateGangsRecordEvent],
  [NodeRecordEventType.FinishGuide, milestones.FinishGuideRecordEvent],
  [NodeRecordEventType.ClickStore, milestones.ClickStoreRecordEvent],
  [NodeRecordEventType.AddFriends, milestones.AddFriendsRecordEvent],
  [NodeRecordEventType.AcceptFriends, milestones.AcceptFriendsRecordEvent],
  [NodeRecordEventType.Vip, milestones.VipRecordEvent],
  [NodeRecordEventType.Tower, milestones.TowerRecordEvent],
  [NodeRecordEventType.box, milestones.BoxRecordEvent],
  [NodeRecordEventType.MakeGashapon, milestones.MakeGashaponRecordEvent],
  [NodeRecordEventType.Character, milestones.CharacterRecordEvent],
  [NodeRecordEventType.ToyMaker, milestones.ToyMakerRecordEvent],
  [NodeRecordEventType.Unlock, milestones.UnlockRecordEvent],
  [NodeRecordEventType.AddItem, milestones.AddItemRecordEvent],
  [NodeRecordEventType.CombatEffectiveness, milestones.CombatEffectivenessRecordEvent],
  [NodeRecordEventType.GameOlineTime, milestones.GameOnLineTimeRecordEvent],
];

/**
 * Heroes of other colours are counted too, but have no entry here and so no report.
 */
const FIRST_OF_COLOR = new Map<number, ReportType>([
  [EColorType_Common_Enum.EColorTypePurple, ReportType.first_character_purple],
  [EColorType_Common_Enum.EColorTypeOrange, ReportType.first_character_orange],
  [EColorType_Common_Enum.EColorTypeRed, ReportType.first_character_red],
]);

/** Where features raise the player's milestones. */
@RefClass
export class NodeRecordMgr extends Listener<NodeRecordEvents> {
  /** The record events reach for the instance while they start, so it must exist before `init` runs. */
  static get Ins(): NodeRecordMgr {
    const instance = single(this);
    if (!instance.#started) {
      // Set before `init`, so that reading `Ins` during the start returns this instance instead of
      // registering the listeners a second time.
      instance.#started = true;
      instance.init();
    }
    return instance;
  }

  #started = false;
  /**
   * Holds the classes. The objects made from them are handed only to the hub, as owners of their
   * listeners.
   */
  readonly _recordEventStore = new Dictionary<NodeRecordEventType, RecordEvent>();
  /** The player's heroes by colour. */
  readonly _haveHeroColo = new Dictionary<number, number>();

  init(): void {
    for (const [type, recordEvent] of RECORD_EVENTS) this._recordEventStore.add(type, recordEvent);
    // One object per class serves the whole life of this instance, which is what lets
    // `ChallengeLevelRecordEvent` remember that the tool was shown.
    this._recordEventStore.foreach((_type, recordEvent) => new recordEvent().init(this));
  }

  /** Reports the first hero of a colour among those that the player has just received, and now holds. */
  fristCharacterHandle({ heros }: { heros?: Heroes }): void {
    // The counts are rebuilt from the hero list on each call, so nothing carries over from an
    // earlier one.
    this._haveHeroColo.clear();
    for (const { code } of named('HeroModule')?.heroList ?? []) {
      const color = colorOf(code);
      this._haveHeroColo.add(color, (this._haveHeroColo.getValue(color) ?? 0) + 1);
    }
    for (const { code } of heros ?? []) {
      const color = colorOf(code);
      const count = this._haveHeroColo.getValue(color);
      // A received hero that is missing from the hero list has no count here. It is passed over,
      // so the module must have taken in the new heroes before this runs.
      if (!count) continue;
      // A count of 1 means that the received hero is the only one of its colour. Two reds in one
      // batch give 2 from the start, and neither is reported.
      if (count === 1) reportFirst(color);
      // Raises the count so that a repeated entry is not reported again: with one purple held, 41
      // received twice reports at count 1 and is silent at 2.
      this._haveHeroColo.add(color, count + 1);
    }
  }
}

function reportFirst(color: number): void {
  const report = FIRST_OF_COLOR.get(color);
  if (report) sdkMgr().nodeRecord(report);
  // The first red hero is also a moment to ask for a rating.
  if (report === ReportType.first_character_red) named('SettingModule')?.goGoogleAppraisalDone();
}

function colorOf(code: number): number {
  // A code without a configuration counts under colour 0.
  return HeroLO.get(code)?.color ?? 0;
}
