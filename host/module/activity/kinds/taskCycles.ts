/*
 * Runs tasks in rounds and pays for the finished ones together. Progress is what a deed has grown
 * by since the snapshot in `start`. `dueOf` works out which tasks are open, done and not yet
 * claimed; `claim` pays exactly those, and `ended` pays whatever of them is left over.
 */
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import type { Errand, Errands } from '#client/rules/activityContents';
import { addedUp } from '#client/rules/entries';
import { ErrorCode } from '#client/rules/ErrorCode';
import { did, type Deeds } from '#host/game/deeds';
import { demand } from '#host/game/Refusal';
import { activityKind, type Run } from '#host/module/activity/ActivityKind';
import { deedsNow, numberIn, progressSince } from '#host/module/activity/tools';

/**
 * `start` stays as it was at the beginning through all rounds, and `taken` holds the codes already
 * claimed.
 */
type Data = { start: Deeds; taken: number[] };
type Rounds = Run<Data, Errands>;

/** As far as he can come by claiming them. */
function dueOf({ config: [cycles, tasks], data: { start, taken }, player }: Rounds): Errand[] {
  const isDone = ([, [target], , deed]: Errand) => progressSince(player, start, deed) >= target;
  // The first task neither done nor claimed marks the round he is stuck in. One that is done but
  // unclaimed doesn't hold him up, as a claim takes it along.
  const unfinished = tasks.findIndex((task) => !isDone(task) && !taken.includes(task[0]));
  const perCycle = tasks.length / cycles;
  // With 12 tasks in 3 cycles a round has 4. If index 5 is the first unfinished one, floor(5 / 4)
  // + 1 = 2 rounds are open, which are the first 8 tasks. The tasks must divide evenly among the
  // cycles.
  const open = unfinished < 0 ? tasks : tasks.slice(0, (Math.floor(unfinished / perCycle) + 1) * perCycle);
  return open.filter((task) => isDone(task) && !taken.includes(task[0]));
}

/** Tasks in rounds: the next one begins when all of the last one are claimed, and what was done in between counts. */
export const taskCycles = activityKind({
  codes: [
    Activity.FlashCapsuleHigh,
    Activity.FlashCapsuleHigh7010,
    Activity.DailyCommonTask2,
    Activity.DailyCommonTask,
    Activity.LanternCommonTask,
    Activity.LanternDailyCommonTask,
  ],
  fresh: ({ player }): Data => ({ start: deedsNow(player), taken: [] }),
  told: (run) => ({
    tasks: run.config[1].map(([code, , , deed]) => ({
      code,
      key: progressSince(run.player, run.data.start, deed),
      targeted: run.data.taken.includes(code),
    })),
  }),
  // A deed matters only while some task that counts it is still unclaimed.
  hears: (run, deed) => run.config[1].some(([code, , , counted]) => counted === deed && !run.data.taken.includes(code)),
  /** Whoever takes one takes all that are reached. */
  claim(run, asked) {
    const { code, data: { taken }, player } = run;
    const wanted = numberIn(asked, 'code');
    // Worked out before `taken` grows, because `dueOf` leaves out what is in there.
    const due = dueOf(run);
    demand(run.config[1].some(([each]) => each === wanted), ErrorCode.BadValue);
    demand(!taken.includes(wanted), ErrorCode.AlreadyDone);
    // Refuses a task that isn't finished and also one that is finished but lies in a round not
    // open yet.
    demand(due.some(([each]) => each === wanted), ErrorCode.NotNow);
    taken.push(...due.map(([each]) => each));
    // Only this one activity counts as a deed itself, once per task: a claim that takes three adds
    // 3.
    if (code === Activity.DailyCommonTask) did(player, Deed.FinishBranchTask, due.length);
    return { rewards: addedUp(due.flatMap(([, , rewards]) => rewards)) };
  },
  ended: (run) => dueOf(run).flatMap(([, , rewards]) => rewards),
});
