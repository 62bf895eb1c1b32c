/*
 * Pays for tasks, and for boxes that need several tasks done. Progress is the difference from the
 * deeds noted when the run began, so it is never stored. Tasks and boxes are claimed separately,
 * each with its own list of what is taken, and the end pays what is left of both.
 */
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { Blessing, BlessingTask } from '#client/rules/activityContents';
import { ErrorCode } from '#client/rules/ErrorCode';
import type { Deeds } from '#host/game/deeds';
import { demand } from '#host/game/Refusal';
import { activityKind, type Run } from '#host/module/activity/ActivityKind';
import { deedsNow, numberIn, progressSince, takeOnce } from '#host/module/activity/tools';

type Data = { start: Deeds; taken: number[]; boxes: number[] };
type Tree = Run<Data, Blessing>;

const tasksOf = ({ config }: Tree) => config[2];
const isDone = ({ player, data }: Tree, [, target, , deed]: BlessingTask): boolean => progressSince(player, data.start, deed) >= target;

/** Presents that open when all tasks on their labels are done. */
export const blessing = activityKind({
  codes: [Activity.SdBlessing],
  fresh: ({ player }): Data => ({ start: deedsNow(player), taken: [], boxes: [] }),
  told: (run) => ({
    tasks: tasksOf(run).map(([code, , , deed]) => ({ code, key: progressSince(run.player, run.data.start, deed), targeted: run.data.taken.includes(code) })),
    gRewards: run.config[1].map(([code]) => Number(run.data.boxes.includes(code))),
  }),
  // A deed whose tasks are all taken can change nothing more here.
  hears: (run, deed) => tasksOf(run).some(([code, , , counted]) => counted === deed && !run.data.taken.includes(code)),
  claim(run, asked) {
    const wanted = numberIn(asked, 'code');
    // Type 1 asks for a box, anything else for a task.
    if (asked.type === 1) {
      const box = run.config[1].find(([code]) => code === wanted);
      demand(box, ErrorCode.BadValue);
      // Tasks that aren't on the label pass unchecked. Those on it must be done, but needn't have
      // been claimed.
      demand(tasksOf(run).every((task) => !box[2].includes(task[0]) || isDone(run, task)), ErrorCode.NotNow);
      takeOnce(run.data.boxes, wanted);
      return { rewards: box[1] };
    }
    const task = tasksOf(run).find(([code]) => code === wanted);
    demand(task, ErrorCode.BadValue);
    demand(isDone(run, task), ErrorCode.NotNow);
    takeOnce(run.data.taken, wanted);
    return { rewards: task[2] };
  },
  ended(run) {
    const done = tasksOf(run).filter((task) => isDone(run, task));
    // `done` includes tasks already taken, since they still count towards a box.
    const boxes = run.config[1].filter(([code, , tasks]) => !run.data.boxes.includes(code) && tasks.every((task) => done.some(([each]) => each === task)));
    return [...done.filter(([code]) => !run.data.taken.includes(code)).flatMap(([, , rewards]) => rewards), ...boxes.flatMap(([, rewards]) => rewards)];
  },
});
