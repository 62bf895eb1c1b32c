/*
 * Defines the record events that need no state of their own. Each export is a class made by
 * `recordEvent` from a milestone and a function; `NodeRecordMgr` creates the objects and binds
 * them to the hub. Fixed steps go straight to `sdkMgr().nodeRecord`, while names built from a
 * number go through `reportIfKnown`, which drops those without a step. Repeated reports are not
 * held back here but by the rules in `GameReportConfig`.
 */
import { AgentConfig } from '#client/core/agent/AgentConfig';
import { sdkMgr } from '#client/core/byName';
import { CLIENT_TYPE } from '#client/core/constant/platform';
import { TimerManager } from '#client/core/manager/TimerManager';
import { NodeRecordEventType as Milestone } from '#client/core/nodeRecord/NodeRecordEventType';
import { recordEvent, reportIfKnown } from '#client/core/nodeRecord/recordEvent';
import { ReportType } from '#client/core/utils/enum/ReportTypeEnum';
import { named } from '#client/extension/basecore/RefDecorator';
import { logger } from '#client/extension/log/logger';
import { EEntityType_Common_Enum, MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';

/**
 * Returns a function, so that `sdkMgr()` is called when the milestone comes and not while this
 * module loads.
 */
const report = (type: ReportType) => () => sdkMgr().nodeRecord(type);

export const JoinGangsRecordEvent = recordEvent(Milestone.JoinGangs, report(ReportType.Join_Gangs));
export const CreateGangsRecordEvent = recordEvent(Milestone.CreateGangs, report(ReportType.Create_Gangs));
export const ClickStoreRecordEvent = recordEvent(Milestone.ClickStore, report(ReportType.click_store));
export const AddFriendsRecordEvent = recordEvent(Milestone.AddFriends, report(ReportType.add_friends));
export const AcceptFriendsRecordEvent = recordEvent(Milestone.AcceptFriends, report(ReportType.accept_friends));
export const RechargeSuccessRecordEvent = recordEvent(Milestone.RechargeSuccess, report(ReportType.RechargeSuccess));

/**
 * The same payment has two names: `First_Recharge` on the web and `First_Purchase` on other
 * clients. Both are once-only steps, so this may run at every payment.
 */
export const RechargeRecordEvent = recordEvent(Milestone.Recharge, () => {
  logger.log('接收到充值成功事件');
  const isWeb = AgentConfig.Ins.clientType === CLIENT_TYPE.H5;
  sdkMgr().nodeRecord(isWeb ? ReportType.First_Recharge : ReportType.First_Purchase);
});

export const NdRetainedRecordEvent = recordEvent(Milestone.NdRetained, () => {
  const time = TimerManager.Ins;
  // Without player information the count starts from 0, which gives a number of days far beyond
  // the steps that exist.
  const days = time.getHowManyDayAtoB(named('PlayerModule')?.playerInfo?.createDt ?? 0, time.getServerTime(false));
  reportIfKnown(`${days}d_retained`);
});

export const FinishGuideRecordEvent = recordEvent(Milestone.FinishGuide, () => sdkMgr().nodeRecord(ReportType.finish_guide, { event_value: 4 }));

/**
 * A level without a step, such as 10, is dropped, and so is the name `Vipundefined` that results
 * when the module is absent.
 */
export const VipRecordEvent = recordEvent(Milestone.Vip, () => reportIfKnown(`Vip${named('PlayerModule')?.playerVip.vipLevel}`));

/**
 * Without champion information the floor counts as 1, and `tower_1` is not a step.
 */
export const TowerRecordEvent = recordEvent(Milestone.Tower, () => reportIfKnown(`tower_${named('ChampionModule')?.championInfo?.id ?? 1}`));

const BOXES = new Map([
  [34200001, ReportType.box_green],
  [34200002, ReportType.box_blue],
  [34200003, ReportType.box_purple],
  [34200004, ReportType.box_orange],
  [34200005, ReportType.box_red],
]);
export const BoxRecordEvent = recordEvent(Milestone.box, (code, gains) => {
  const box = BOXES.get(code);
  // Compared with `undefined` because an enum value may be 0. An unlisted box reports no step, but
  // its heroes are still looked at below.
  if (box !== undefined) sdkMgr().nodeRecord(box);
  // Looked up by name, as `NodeRecordMgr` itself imports this module; a direct import would close
  // the circle.
  named('NodeRecordMgr')?.fristCharacterHandle(gains);
});

export const MakeGashaponRecordEvent = recordEvent(Milestone.MakeGashapon, (gains) => {
  // Both steps go out at every draw. `first_draw` is let through once an account, `draw_character`
  // each time.
  sdkMgr().nodeRecord(ReportType.first_draw);
  sdkMgr().nodeRecord(ReportType.draw_character);
  named('NodeRecordMgr')?.fristCharacterHandle(gains);
});

export const CharacterRecordEvent = recordEvent(Milestone.Character, ({ hero }) => {
  if (hero) reportIfKnown(`character_${hero.starLevel ?? 0}`);
});

/** The first kind of toy is the common one. */
export const ToyMakerRecordEvent = recordEvent(Milestone.ToyMaker, ({ toyMaker }) => {
  const code = toyMaker?.code ?? 0;
  // Code 1 is the normal toy and any other code except 0 the premium one. A reply without a toy
  // falls back to 0 and reports nothing.
  if (code !== 0) sdkMgr().nodeRecord(code === 1 ? ReportType.draw_toy_normal : ReportType.draw_toy_premium);
});

export const UnlockRecordEvent = recordEvent(Milestone.Unlock, (opened) => {
  // One magical entry among the opened modules is enough, and several still make one report.
  const hasMagical = opened.some(({ moduleId }) => moduleId === MODULE_Common_Enum.Magical);
  if (hasMagical) sdkMgr().nodeRecord(ReportType.unlock_divine_artifact);
});

export const AddItemRecordEvent = recordEvent(Milestone.AddItem, (item) => {
  if (item?.type === EEntityType_Common_Enum.EEntityTypeMagical) sdkMgr().nodeRecord(ReportType.first_divine_artifact);
});

const POWER_STEPS = [100000, 500000, 1000000, 3000000, 5000000, 10000000];
/** A jump over several steps reports each. Before the first record the power is 0: what comes with it is no gain. */
export const CombatEffectivenessRecordEvent = recordEvent(Milestone.CombatEffectiveness, (now, before) => {
  if (!before) return;
  // A step counts when it is reached exactly, but not when the power started on it: from 100000 to
  // 500000 only the second is reported.
  for (const step of POWER_STEPS) if (before < step && step <= now) reportIfKnown(`Combat_effectiveness_${step}`);
});

/** In minutes. */
const gameTime = [10, 30, 120, 240];
/**
 * The thresholds are attached to the class so that other code can read them from there.
 */
export const GameOnLineTimeRecordEvent = Object.assign(recordEvent(Milestone.GameOlineTime, (seconds) => {
  // Reports every threshold passed so far: 7500 seconds cover 600, 1800 and 7200, but not 14400. A
  // later call names the same ones again, and the once-an-account rule drops them.
  for (const minutes of gameTime) if (seconds >= minutes * 60) reportIfKnown(`game_time_${minutes}minutes`);
}), { gameTime });
