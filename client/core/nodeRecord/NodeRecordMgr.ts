import { HeroLO } from '#client/config/lo/HeroLO';
import { sdkMgr, settingModule } from '#client/core/byName';
import { NodeRecordEventType } from '#client/core/nodeRecord/NodeRecordEventType';
import { ReportType } from '#client/core/utils/enum/ReportTypeEnum';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { findClass, named, RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { Listener } from '#client/extension/eventListener/Listener';
import { EColorType_Common_Enum } from '#client/proxy/proto/CommonProto';

type RecordEvent = new () => { init(): void };
type Heroes = readonly { code: number }[];

/** The classes that turn milestones into reports. */
const RECORD_EVENTS: readonly [NodeRecordEventType, string][] = [
  [NodeRecordEventType.Recharge, 'RechargeRecordEvent'],
  [NodeRecordEventType.NdRetained, 'NdRetainedRecordEvent'],
  [NodeRecordEventType.ChallengeLevel, 'ChallengeLevelRecordEvent'],
  [NodeRecordEventType.RechargeSuccess, 'RechargeSuccessRecordEvent'],
  [NodeRecordEventType.JoinGangs, 'JoinGangsRecordEvent'],
  [NodeRecordEventType.CreateGangs, 'CreateGangsRecordEvent'],
  [NodeRecordEventType.FinishGuide, 'FinishGuideRecordEvent'],
  [NodeRecordEventType.ClickStore, 'ClickStoreRecordEvent'],
  [NodeRecordEventType.AddFriends, 'AddFriendsRecordEvent'],
  [NodeRecordEventType.AcceptFriends, 'AcceptFriendsRecordEvent'],
  [NodeRecordEventType.Vip, 'VipRecordEvent'],
  [NodeRecordEventType.Tower, 'TowerRecordEvent'],
  [NodeRecordEventType.box, 'BoxRecordEvent'],
  [NodeRecordEventType.MakeGashapon, 'MakeGashaponRecordEvent'],
  [NodeRecordEventType.Character, 'CharacterRecordEvent'],
  [NodeRecordEventType.ToyMaker, 'ToyMakerRecordEvent'],
  [NodeRecordEventType.Unlock, 'UnlockRecordEvent'],
  [NodeRecordEventType.AddItem, 'AddItemRecordEvent'],
  [NodeRecordEventType.CombatEffectiveness, 'CombatEffectivenessRecordEvent'],
  [NodeRecordEventType.GameOlineTime, 'GameOnLineTimeRecordEvent'],
];

const FIRST_OF_COLOR = new Map<number, ReportType>([
  [EColorType_Common_Enum.EColorTypePurple, ReportType.first_character_purple],
  [EColorType_Common_Enum.EColorTypeOrange, ReportType.first_character_orange],
  [EColorType_Common_Enum.EColorTypeRed, ReportType.first_character_red],
]);

/** Where features raise the player's milestones. */
@RefClass
export class NodeRecordMgr extends Listener {
  /** The record events reach for the instance while they start, so it must exist before `init` runs. */
  static get Ins(): NodeRecordMgr {
    const instance = single(this);
    if (!instance.#started) {
      instance.#started = true;
      instance.init();
    }
    return instance;
  }

  #started = false;
  readonly _recordEventStore = new Dictionary<NodeRecordEventType, RecordEvent>();
  /** The player's heroes by colour. */
  readonly _haveHeroColo = new Dictionary<number, number>();

  init(): void {
    for (const [type, name] of RECORD_EVENTS) {
      const recordEvent = findClass<{ init(): void }>(name);
      if (recordEvent) this._recordEventStore.add(type, recordEvent);
    }
    this._recordEventStore.foreach((_type, recordEvent) => new recordEvent().init());
  }

  /** Reports the first hero of a colour among those that the player has just received, and now holds. */
  fristCharacterHandle({ heros }: { heros?: Heroes }): void {
    this._haveHeroColo.clear();
    for (const { code } of named('HeroModule')?.heroList ?? []) {
      const color = colorOf(code);
      this._haveHeroColo.add(color, (this._haveHeroColo.getValue(color) ?? 0) + 1);
    }
    for (const { code } of heros ?? []) {
      const color = colorOf(code);
      const count = this._haveHeroColo.getValue(color);
      if (!count) continue;
      if (count === 1) reportFirst(color);
      this._haveHeroColo.add(color, count + 1);
    }
  }
}

function reportFirst(color: number): void {
  const report = FIRST_OF_COLOR.get(color);
  if (report) sdkMgr().nodeRecord(report);
  if (report === ReportType.first_character_red) settingModule()?.goGoogleAppraisalDone();
}

function colorOf(code: number): number {
  return HeroLO.get(code)?.color ?? 0;
}
