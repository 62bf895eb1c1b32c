/*
 * Joins the activity's config with the player's data into task and box records, computed anew at
 * each call. blessingTasks comes first, since blessingBoxes takes its result to count what is
 * still unfinished.
 */
import type { RewardTriple } from '#client/config/RewardList';
import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { listOf } from '#client/module/activity/base/listOf';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';

export type BlessingTask = {
  code: number;
  desc: string;
  rewards: RewardTriple[];
  jumpCode?: number;
  status: Status;
  key: number;
  max: number;
  /** The place of the present that it helps to open. */
  present: number;
};
export type BoxEntry = { actCode: number; code: number; rewards: RewardTriple[]; status: Status; done: number; needed: number };

const CODE = Activity.SdBlessing;
const boxes = () => listOf(ActivityModule.Ins.getInfo(CODE)?.config[1]);

export function blessingTasks(): BlessingTask[] {
  const records = new Map(listOf(ActivityModule.Ins.getData(CODE)?.tasks).map((record) => [record.code, record]));
  return listOf(ActivityModule.Ins.getInfo(CODE)?.config[2]).map(([code, max, rewards, , desc, jumpCode]) => {
    // A task without a record stands at 0 and is not yet claimed.
    const { key = 0, targeted = false } = records.get(code) ?? {};
    // A claimed task is RECEIVED whatever its count. With max 5, a key of 7 gives AVAILABLE and is
    // shown as 5/5.
    const status = targeted ? Status.RECEIVED : key >= max ? Status.AVAILABLE : Status.UNAVAILABLE;
    // A task that no box lists gets -1 from findIndex, which is raised to 0, so it wears the
    // colour of the first present.
    return {
      code,
      desc,
      rewards,
      jumpCode,
      max,
      key: Math.min(key, max),
      status,
      present: Math.max(0, boxes().findIndex(([, , tasks]) => tasks.includes(code))),
    };
  });
}

export function blessingBoxes(tasks: readonly BlessingTask[]): BoxEntry[] {
  const opened = listOf(ActivityModule.Ins.getData(CODE)?.gRewards);
  return boxes().map(([code, rewards, needed]) => {
    // Tasks finished but not yet claimed count as done too. With three needed and one UNAVAILABLE,
    // held is 1 and done is 2.
    const held = tasks.filter((task) => needed.includes(task.code) && task.status === Status.UNAVAILABLE).length;
    // Box codes begin at 1, the list of opened boxes at 0.
    const status = opened[code - 1] ? Status.RECEIVED : held ? Status.UNAVAILABLE : Status.AVAILABLE;
    return { actCode: CODE, code, rewards, status, done: needed.length - held, needed: needed.length };
  });
}
