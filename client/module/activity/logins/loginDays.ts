/*
 * Works out, for activities that reward logins, the status of each configured day, and from that
 * whether anything can be claimed. It keeps no state: every call reads the module's current info
 * and data, so a caller sees a claim as soon as the data hold it.
 */
import type { RewardTriple } from '#client/config/RewardList';
import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import type { Claim } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { listOf } from '#client/module/activity/base/listOf';
import type { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';

export type LoginDay = { day: number; rewards: RewardTriple[]; status: Status };

type Code = Activity.SevenLoginDay | Activity.DailySignIn;

/** The days of an activity that rewards logins, and which of them wait. */
export function loginDays(code: Code): LoginDay[] {
  const { days = 1, tasks } = ActivityModule.Ins.getData(code) ?? {};
  // A day's place in the list decides when it is reached, its task only whether it is taken. With
  // 3 login days and the second task targeted, the days read available, received, available, then
  // unavailable.
  return listOf(ActivityModule.Ins.getInfo(code)?.config[1]).map(([task, rewards], index) => {
    const isTaken = listOf(tasks).find(({ code: each }) => each === task)?.targeted ?? false;
    return { day: index + 1, rewards, status: isTaken ? Status.RECEIVED : index < days ? Status.AVAILABLE : Status.UNAVAILABLE };
  });
}

export const isLoginDue = (code: Code): boolean => loginDays(code).some(({ status }) => status === Status.AVAILABLE);
/** One request fetches all days. */
export const dueLogin = (code: Code): Claim[] => (isLoginDue(code) ? [{ values: {} }] : []);
