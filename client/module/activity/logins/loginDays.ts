import type { RewardTriple } from '#client/config/RewardList';
import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import type { Claim } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { listOf } from '#client/module/activity/base/listOf';

export type LoginDay = { day: number; rewards: RewardTriple[]; status: Status };

/** The days of an activity that rewards logins, and which of them wait. */
export function loginDays(code: number): LoginDay[] {
  const { days = 1, tasks } = ActivityModule.Ins.getData(code) ?? {};
  const records = listOf<{ code: number; targeted: boolean }>(tasks);
  return listOf<[task: number, rewards: RewardTriple[]]>(ActivityModule.Ins.getInfo(code)?.config?.[1]).map(([task, rewards], index) => {
    const isTaken = records.find((record) => record.code === task)?.targeted ?? false;
    return { day: index + 1, rewards, status: isTaken ? Status.RECEIVED : index < days ? Status.AVAILABLE : Status.UNAVAILABLE };
  });
}

export const isLoginDue = (code: number): boolean => loginDays(code).some(({ status }) => status === Status.AVAILABLE);
/** One request fetches all days. */
export const dueLogin = (code: number): Claim[] => (isLoginDue(code) ? [{ values: {} }] : []);
