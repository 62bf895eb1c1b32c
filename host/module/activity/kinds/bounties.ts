/*
 * Rewards progress in one kind of deed, which the player picks once from several. Deeds are noted
 * when the run is made, not when he picks, so the choice reaches back to the start. What is told,
 * heard, claimed and paid at the end all goes through `stateOf`, which works out the targets due
 * from that choice.
 */
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { bountyOpeningDay, type BountyConfig, type BountyTask } from '#client/rules/bounties';
import { addedUp } from '#client/rules/entries';
import { ErrorCode } from '#client/rules/ErrorCode';
import { serverDaysBetween } from '#client/rules/serverDate';
import type { Deeds } from '#host/game/deeds';
import { demand } from '#host/game/Refusal';
import { activityKind, type Run } from '#host/module/activity/ActivityKind';
import { deedsNow, numberIn, progressSince } from '#host/module/activity/tools';

/** The first days bring enough that is new. */
const NEWCOMER_DAYS = 3;
/** `type`: the kind that he has chosen, from 1 on. */
type Data = { start: Deeds; type: number; taken: number[] };
type Notice = Run<Data, BountyConfig>;

/**
 * Both the player and his server must be old enough. The opening day of the server counts as day
 * 1: if `bountyOpeningDay` gives 8, `openDays` must be at least 8.
 */
function runs({ code, config, player: { game, state } }: Notice): boolean {
  const openDays = serverDaysBetween(game.parts.servers.find(state.serverId)!.openTime, game.clock.now);
  return serverDaysBetween(state.createDt, game.clock.now) >= NEWCOMER_DAYS && openDays + 1 > bountyOpeningDay(code, config);
}

const kindsOf = ({ config }: Notice) => config[0];
const progressOf = ({ player, data }: Notice, kind: number): number => progressSince(player, data.start, kind);
const stateOf = (run: Notice) => {
  // Kinds count from 1 and the list from 0. Without a choice the index is -1, which finds nothing
  // and leaves no tasks.
  const [counts = 0, tasks = []] = kindsOf(run)[run.data.type - 1] ?? [];
  const key = counts && progressOf(run, counts);
  return { counts, key, tasks, due: tasks.filter(([code, [target]]: BountyTask) => key >= target && !run.data.taken.includes(code)) };
};

/** For what he spends anyway: all of it counts from the start on, whatever he chooses when. */
export const bounties = activityKind({
  codes: [Activity.ConsumerReward, Activity.ConsumerReward2],
  fresh: ({ player }): Data => ({ start: deedsNow(player), type: 0, taken: [] }),
  told(run) {
    if (!runs(run)) return {};
    const { key, tasks } = stateOf(run);
    return { consumerRewardType: run.data.type, tasks: tasks.map(([code]) => ({ code, key, targeted: run.data.taken.includes(code) })) };
  },
  hears: (run, deed) => stateOf(run).counts === deed,
  operate(run, asked) {
    const id = numberIn(asked, 'id');
    // An `id` of 0 or beyond the list finds no kind and is refused.
    demand(kindsOf(run)[id - 1], ErrorCode.BadValue);
    demand(runs(run), ErrorCode.NotNow);
    // A choice is final, as any type but 0 blocks the next one.
    demand(!run.data.type, ErrorCode.AlreadyDone);
    run.data.type = id;
    return {};
  },
  /** All targets that are reached. */
  claim(run) {
    const { due } = stateOf(run);
    demand(runs(run) && due.length, ErrorCode.NotNow);
    // One claim takes all that is due, so the codes are noted together.
    run.data.taken.push(...due.map(([code]) => code));
    return { rewards: addedUp(due.flatMap(([, , rewards]) => rewards)) };
  },
  ended: (run) => (run.data.type ? stateOf(run).due.flatMap(([, , rewards]) => rewards) : []),
});
