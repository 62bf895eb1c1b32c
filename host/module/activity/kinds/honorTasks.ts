/*
 * Rewards finished tasks and turns them into points for the honour pass, which is a run of its
 * own. Progress is worked out from the deeds since the start, and only the codes of taken tasks
 * are stored. A claim names one finished task but settles all that are due; `ended` and
 * `unfetchedPoints` deal with the rewards and points of those left over.
 */
import { ActivityTaskLO } from '#client/config/lo/ActivityTaskLO';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { addedUp } from '#client/rules/entries';
import { ErrorCode } from '#client/rules/ErrorCode';
import type { Deeds } from '#host/game/deeds';
import { demand } from '#host/game/Refusal';
import { activityKind, type Run } from '#host/module/activity/ActivityKind';
import { lastRun, runOf } from '#host/module/activity/runs';
import { tellActivity } from '#host/module/activity/tell';
import { deedsNow, numberIn, progressSince } from '#host/module/activity/tools';

const tasksOf = (code: number) => ActivityTaskLO.store.getValues().filter(({ activity }) => activity === code);
type Data = { start: Deeds; taken: number[] };
const progressOf = ({ player, data }: Run<Data>, { subType }: ActivityTaskLO): number => progressSince(player, data.start, subType);

/**
 * A target holds the needed progress first and the points second; a task without one adds 0.
 */
const pointsOf = (tasks: readonly ActivityTaskLO[]): number => tasks.reduce((sum, { target }) => sum + (target?.[1] ?? 0), 0);

/** Those that are done and not claimed. */
const unfetched = (run: Run<Data>) =>
  tasksOf(run.code).filter((task) => progressOf(run, task) >= (task.target?.[0] ?? 0) && !run.data.taken.includes(task.code));

/** The points that they would have brought the honour pass of the same month. */
export function unfetchedPoints({ player, startDt }: Pick<Run, 'player' | 'startDt'>): number {
  // Equal start times tie the tasks to their pass. With no run, or one that began at another time,
  // there are no points.
  const run = lastRun(player, Activity.HonorOrderTask);
  return run?.startDt === startDt ? pointsOf(unfetched(run)) : 0;
}

/** Challenges that fill the honour pass. */
export const honorTasks = activityKind({
  codes: [Activity.HonorOrderTask],
  fresh: ({ player }): Data => ({ start: deedsNow(player), taken: [] }),
  told: (run) => ({ tasks: tasksOf(run.code).map((task) => ({ code: task.code, key: progressOf(run, task), targeted: run.data.taken.includes(task.code) })) }),
  hears: ({ code, data }, deed) => tasksOf(code).some((task) => task.subType === deed && !data.taken.includes(task.code)),
  /** Whoever takes one takes all that are done. */
  claim(run, asked) {
    const wanted = numberIn(asked, 'code');
    const pass = runOf(run.player, Activity.HonorOrder);
    // Has to be worked out before the codes go into `taken`, since `unfetched` leaves those out.
    const due = unfetched(run);
    demand(pass && tasksOf(run.code).some(({ code }) => code === wanted), ErrorCode.BadValue);
    demand(!run.data.taken.includes(wanted), ErrorCode.AlreadyDone);
    demand(due.some(({ code }) => code === wanted), ErrorCode.NotNow);
    run.data.taken.push(...due.map(({ code }) => code));
    // Three finished tasks worth 10, 20 and 30 points add 60, whichever of them was asked for. All
    // demands stand above the first change, so a refusal alters neither run.
    pass.data.points += pointsOf(due);
    // The pass is another run than the one claimed from, so its new points are told separately.
    tellActivity(pass);
    return { rewards: addedUp(due.flatMap(({ rewards }) => rewards.triples)) };
  },
  ended: (run) => unfetched(run).flatMap(({ rewards }) => rewards.triples),
});
