import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { CarnivalClaim, carnivalDay, type CarnivalConfig } from '#client/rules/carnival';
import { addedUp } from '#client/rules/entries';
import { ErrorCode } from '#client/rules/ErrorCode';
import type { Deeds } from '#host/game/deeds';
import { demand } from '#host/game/Refusal';
import { activityKind, type Run } from '#host/module/activity/ActivityKind';
import { addTimes, deedsNow, numberIn, progressSince, timesOf, type Bought } from '#host/module/activity/tools';

type Data = { start: Deeds; taken: number[]; gifts: Bought[]; score: number; progress: number[] };
type Season = Run<Data, CarnivalConfig>;

/** What is reached, not repeated, counts from the player's first day on. */
const progressOf = ({ player, data }: Season, { subType, isReached }: CarnivalConfig['t_task'][number]): number =>
  progressSince(player, data.start, subType as Deed, isReached);

const goalOf = ({ target }: CarnivalConfig['t_task'][number]): number => JSON.parse(target)[0] ?? 0;

/** What is reached and not taken: the tasks of the days that have come, and what their points open. */
function dueOf(run: Season, today = Infinity) {
  const { data } = run;
  const { t_task, t_prog_reward } = run.config;
  const tasks = t_task.filter((task) => task.days <= today && !data.taken.includes(task.code) && progressOf(run, task) >= goalOf(task));
  const score = data.score + tasks.reduce((sum, task) => sum + task.score, 0);
  return { tasks, score, steps: t_prog_reward.filter(({ id, num }) => num <= score && !data.progress.includes(id)) };
}

/** A gift of a day that has come, as often as it can be had. */
function gift(run: Season, wanted: number) {
  const row = run.config.t_gift_list.find(({ id }) => id === wanted);
  demand(row && row.days <= carnivalDay(run.startDt, run.player.game.clock.now), ErrorCode.BadValue);
  demand(timesOf(run.data.gifts, row.id) < row.limit, ErrorCode.LimitReached);
  return row;
}

/** Seven days, each with tasks and gifts of its own; all tasks together open further rewards. */
export const carnival = activityKind({
  codes: [Activity.SevenDayCarnival, Activity.SevenDayCarnival2],
  // The first one begins with the player: all that he has done counts.
  fresh: ({ player, code }): Data => ({ start: code === Activity.SevenDayCarnival ? {} : deedsNow(player), taken: [], gifts: [], score: 0, progress: [] }),
  told: (run) => ({
    tasks: run.config.t_task.map((task) => ({ code: task.code, key: progressOf(run, task), targeted: run.data.taken.includes(task.code) })),
    giftBuyRecord: run.data.gifts.map(({ code, times }) => ({ id: code, num: times })),
    taskScore: run.data.score,
    taskProgRecord: run.data.progress,
  }),
  hears: (run, deed) => run.config.t_task.some(({ subType, code }) => subType === deed && !run.data.taken.includes(code)),
  operate(run, asked) {
    const { data, player, startDt } = run;
    if (asked.operType === CarnivalClaim.Gift) {
      const { id, product_id, costs = [], rewards } = gift(run, numberIn(asked, 'id'));
      demand(!product_id, ErrorCode.BadValue);
      addTimes(data.gifts, id);
      return { costs, rewards };
    }
    const { tasks, score, steps } = dueOf(run, carnivalDay(startDt, player.game.clock.now));
    const isDue = asked.operType === CarnivalClaim.Task
      ? tasks.some(({ code }) => code === numberIn(asked, 'code'))
      : steps.some(({ id }) => id === numberIn(asked, 'id'));
    demand(isDue, ErrorCode.NotNow);
    data.taken.push(...tasks.map(({ code }) => code));
    data.progress.push(...steps.map(({ id }) => id));
    data.score = score;
    return { rewards: addedUp([...tasks, ...steps].flatMap(({ rewards }) => rewards)) };
  },
  sells: (run, id) => ({ rewards: gift(run, id).rewards }),
  sold: ({ data }, id) => addTimes(data.gifts, id),
  /** What he has reached and left lying comes after him. */
  ended(run) {
    const { tasks, steps } = dueOf(run);
    return [...tasks, ...steps].flatMap(({ rewards }) => rewards);
  },
});
