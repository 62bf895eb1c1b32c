/*
 * Answers what the player has reached in a carnival by joining its config with the progress held
 * by ActivityModule. The view, its rows and the red points ask here, so they agree on what is due,
 * free or sold out. The functions keep no state of their own, and a missing config or progress is
 * replaced by empty values. Claims and ranks build on carnivalData, which is put together anew for
 * each call.
 */
import { serverTime } from '#client/core/manager/TimerManager';
import { Json } from '#client/extension/stream/Json';
import type { Claim } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { listOf } from '#client/module/activity/base/listOf';
import type { CodesOf } from '#client/rules/activityContents';
import { CarnivalClaim, carnivalDay, type CarnivalConfig, type CarnivalGift, type CarnivalTask } from '#client/rules/carnival';

/**
 * Serves both as the type of the gift tab and as its sort weight. No task may use it as its
 * tabType, or it would be listed among the gifts.
 */
export const GIFT_TAB_TYPE = 1_000_000;

export type CarnivalCode = CodesOf<CarnivalConfig>;

export const configOf = (code: CarnivalCode): CarnivalConfig | null => ActivityModule.Ins.getInfo(code)?.config ?? null;
export const getCurDay = (code: CarnivalCode): number => carnivalDay(ActivityModule.Ins.getInfo(code)?.startDt ?? 0, serverTime());

/** How the player stands with the carnival; what is missing counts as nothing. */
export function carnivalData(code: CarnivalCode) {
  const data = ActivityModule.Ins.getData(code);
  const tasks = listOf(data?.tasks);
  const gifts = listOf(data?.giftBuyRecord);
  return {
    score: data?.taskScore ?? 0,
    received: listOf(data?.taskProgRecord),
    boughtOf: (id: number): number => gifts.find((gift) => gift.id === id)?.num ?? 0,
    // Only the first number of the JSON target counts: with '[5]', a key of 5 makes the task due,
    // and once it is claimed isDue turns false while key stays.
    taskOf(task: CarnivalTask) {
      const { key = 0, targeted = false } = tasks.find((each) => each.code === task.code) ?? {};
      const target = Json.parse<number[]>(task.target)?.[0] ?? 0;
      return { key, target, isClaimed: targeted, isDue: !targeted && key >= target };
    },
  };
}

export const isTaskDue = (code: CarnivalCode, task: CarnivalTask): boolean => task.days <= getCurDay(code) && carnivalData(code).taskOf(task).isDue;
/**
 * Free means neither a product id nor item costs, with purchases left. Gifts of earlier days still
 * count.
 */
export const isGiftFree = (code: CarnivalCode, gift: CarnivalGift): boolean =>
  !gift.product_id && gift.days <= getCurDay(code) && carnivalData(code).boughtOf(gift.id) < gift.limit && !gift.costs?.length;

/** One request fetches all tasks and steps that are reached; each gift needs its own. */
export function carnivalClaims(code: CarnivalCode): Claim[] {
  const { t_task = [], t_gift_list = [], t_prog_reward = [] } = configOf(code) ?? {};
  const { score, received } = carnivalData(code);
  const tasks = t_task.filter((task) => isTaskDue(code, task)).map((task) => ({ operType: CarnivalClaim.Task, code: task.code }));
  const steps = t_prog_reward.filter(({ id, num }) => num <= score && !received.includes(id)).map(({ id }) => ({ operType: CarnivalClaim.Step, id }));
  // With two due tasks, one reached step and two free gifts this gives three claims: the first
  // task and both gifts. A step is sent only if no task is due.
  return [
    ...[...tasks, ...steps].slice(0, 1),
    ...t_gift_list.filter((gift) => isGiftFree(code, gift)).map(({ id }) => ({ operType: CarnivalClaim.Gift, id })),
  ].map((values) => ({ values, operates: true }));
}

/**
 * Lower ranks come first: due, then tasks with a jump, then those without, and claimed ones last.
 */
export const taskRank = (code: CarnivalCode, task: CarnivalTask): number => {
  const { isClaimed, isDue } = carnivalData(code).taskOf(task);
  return isClaimed ? 4 : isDue ? 1 : task.jumpModuleId ? 2 : 3;
};
/**
 * Gifts without a product id lead, whether free or paid in items; sold out ones close the list.
 */
export const giftRank = (code: CarnivalCode, gift: CarnivalGift): number => carnivalData(code).boughtOf(gift.id) >= gift.limit ? 3 : gift.product_id ? 2 : 1;
