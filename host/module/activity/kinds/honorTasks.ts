import { ActivityTaskLO } from '#client/config/lo/ActivityTaskLO';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import type { Deeds } from '#host/game/deeds';
import { demand } from '#host/game/Refusal';
import { activityKind, type Run } from '#host/module/activity/ActivityKind';
import { lastRun, runOf } from '#host/module/activity/runs';
import { tellActivity } from '#host/module/activity/tell';
import { deedsNow, numberIn, progressSince, takeOnce } from '#host/module/activity/tools';

const tasksOf = (code: number) => ActivityTaskLO.store.getValues().filter(({ activity }) => activity === code);
type Data = { start: Deeds; taken: number[] };
const progressOf = ({ player, data }: Run<Data>, { subType }: ActivityTaskLO): number => progressSince(player, data.start, subType);

/** Those that are done and not claimed. */
const unfetched = (run: Run<Data>) => tasksOf(run.code).filter((task) => progressOf(run, task) >= (task.target?.[0] ?? 0) && !run.data.taken.includes(task.code));

/** The points that they would have brought the honour pass of the same month. */
export function unfetchedPoints({ player, startDt }: Pick<Run, 'player' | 'startDt'>): number {
  const run = lastRun(player, Activity.HonorOrderTask);
  return run?.startDt === startDt ? unfetched(run).reduce((sum, { target }) => sum + (target?.[1] ?? 0), 0) : 0;
}

/** Challenges that fill the honour pass. */
export const honorTasks = activityKind<Data>({
  codes: [Activity.HonorOrderTask],
  fresh: ({ player }) => ({ start: deedsNow(player), taken: [] }),
  told: (run) => ({ tasks: tasksOf(run.code).map((task) => ({ code: task.code, key: progressOf(run, task), targeted: run.data.taken.includes(task.code) })) }),
  hears: ({ code, data }, deed) => tasksOf(code).some((task) => task.subType === deed && !data.taken.includes(task.code)),
  claim(run, asked) {
    const task = tasksOf(run.code).find(({ code }) => code === numberIn(asked, 'code'));
    const pass = runOf(run.player, Activity.HonorOrder);
    demand(task && pass, ErrorCode.BadValue);
    const [goal = 0, points = 0] = task.target ?? [];
    demand(progressOf(run, task) >= goal, ErrorCode.NotNow);
    takeOnce(run.data.taken, task.code);
    pass.data.points += points;
    tellActivity(pass);
    return { rewards: task.rewards.triples };
  },
  ended: (run) => unfetched(run).flatMap(({ rewards }) => rewards.triples),
});
