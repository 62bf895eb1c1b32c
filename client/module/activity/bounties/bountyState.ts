import { TimerManager } from '#client/core/manager/TimerManager';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { i18n } from '#client/extension/i18n/i18n';
import type { ViewName } from '#client/extension/ui/openView';
import { UIMgr } from '#client/extension/ui/UIMgr';
import type { Claim } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { listOf } from '#client/module/activity/base/listOf';
import { invite, isInviting } from '#client/module/activity/invite';
import type { Milestones } from '#client/pieces/item/MilestoneTrackComponent';
import type { CodesOf } from '#client/rules/activityContents';
import type { StateOf } from '#client/rules/activityStates';
import { bountyOpeningDay, type BountyConfig, type BountyTask } from '#client/rules/bounties';

export type BountyCode = CodesOf<BountyConfig>;
export type Target = { task: BountyTask; key: number; isTaken: boolean; isReached: boolean };

export const bountyConfig = (code: BountyCode): BountyConfig | null => ActivityModule.Ins.getInfo(code)?.config ?? null;

/** The targets of a kind, and how far the player has come; he gets nowhere before he has chosen. */
export function targetsOf(code: BountyCode, kind: number, data: StateOf<BountyCode> = ActivityModule.Ins.getData(code) ?? {}): Target[] {
  const records = listOf(data.tasks);
  return (bountyConfig(code)?.[0][kind]?.[1] ?? []).map((task) => {
    const record = data.consumerRewardType === kind + 1 ? records.find(({ code: each }) => each === task[0]) : undefined;
    const key = record?.key ?? 0;
    return { task, key, isTaken: record?.targeted ?? false, isReached: record !== undefined && key >= task[1][0] };
  });
}

export const isDue = ({ isReached, isTaken }: Target): boolean => isReached && !isTaken;

/** `data` as it is about to be, where it hasn't been taken over yet. */
export function isBountyOpen(code: BountyCode, data = ActivityModule.Ins.getData(code)): boolean {
  const config = bountyConfig(code);
  return config !== null && data?.consumerRewardType !== undefined && TimerManager.Ins.getServerOpenDays() + 1 > bountyOpeningDay(code, config);
}

/** A kind waits to be chosen, or a target is reached. */
export function isBountyDue(code: BountyCode, data = ActivityModule.Ins.getData(code)): boolean {
  if (!isBountyOpen(code, data)) return false;
  const { consumerRewardType: type = 0 } = data!;
  return type === 0 || targetsOf(code, type - 1, data!).some(isDue);
}

/** One request fetches all targets that are reached. */
export function dueBounty(code: BountyCode): Claim[] {
  const type = ActivityModule.Ins.getData(code)?.consumerRewardType ?? 0;
  return type && isBountyDue(code) ? [{ values: { code: 0 } }] : [];
}

/** Once in a player's life the notice is put up before him. */
export function teaseBounty(code: BountyCode, view: ViewName): void {
  const key = `${code}_JUMP_TOAST`;
  if (!isInviting() || UIMgr.Ins.isOpen(view) || !isBountyOpen(code) || UserCacheMgr.Ins.getBaseTypeData<number>(key)) return;
  UserCacheMgr.Ins.saveBaseTypeData(key, 1);
  invite(view, code as never);
}

/** For the railway along which the rewards lie. */
export function milestonesOf(targets: readonly Target[]): Milestones {
  return {
    value: targets[0]?.key ?? 0,
    stops: targets.map((target, index) => ({
      value: target.task[1][0],
      quality: index + 3,
      state: target.isTaken ? 'got' : isDue(target) ? 'ready' : 'ahead',
    })),
  };
}

export const progressText = (target: Target | undefined): string => (target ? `${target.key}/${target.task[1][0]}` : i18n('全部完成'));
