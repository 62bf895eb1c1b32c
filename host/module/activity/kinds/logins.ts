/*
 * Counts the days on which a player was there and pays all that are still unpaid in one go.
 * `newDay` raises `days`, a claim lets `taken` catch up, and what lies between them is due. One
 * code reads its rewards from a table and asks for a high enough `riskLayer`; the others read
 * theirs from the config.
 */
import { ConstLO } from '#client/config/ConstLO';
import { HundredDaysLoginLO } from '#client/config/lo/HundredDaysLoginLO';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { DayOfRewards } from '#client/rules/activityContents';
import { addedUp } from '#client/rules/entries';
import { ErrorCode } from '#client/rules/ErrorCode';
import { entriesOf, type Entry } from '#host/game/booking';
import { demand } from '#host/game/Refusal';
import { activityKind, type Run } from '#host/module/activity/ActivityKind';

/** Days on which the player was there, whether one after the other or not, and for how many of them he has been rewarded. */
type Data = { days: number; last: number; taken: number };
type Visits = Run<Data, [] | [0, DayOfRewards[]]>;

function rewardsOf({ code, config: [, days = []] }: Visits): (readonly Entry[])[] {
  if (code === Activity.HundredDaysLogin) return HundredDaysLoginLO.store.getValues().map(({ reward }) => entriesOf(reward));
  return days.map(([, rewards]) => rewards);
}

function takeAll(run: Visits) {
  const { data, player, code } = run;
  if (code === Activity.HundredDaysLogin) demand(player.state.riskLayer > ConstLO.number('HundredDaysLoginLimit'), ErrorCode.Locked);
  // With 9 days, 7 rows and 5 taken, the slice pays days 6 and 7 and `taken` becomes 7. Without
  // this bound `taken` could pass the last row, and claims with nothing in them would be accepted.
  const days = Math.min(data.days, rewardsOf(run).length);
  demand(days > data.taken, ErrorCode.NotNow);
  const rewards = addedUp(rewardsOf(run).slice(data.taken, days).flat());
  data.taken = days;
  return { rewards };
}

/** Who comes back finds something: a missed day takes nothing away. */
export const logins = activityKind({
  codes: [Activity.SevenLoginDay, Activity.DailySignIn, Activity.HundredDaysLogin],
  fresh: ({ player }): Data => ({ days: 1, last: player.game.clock.day, taken: 0 }),
  newDay({ data, player: { game: { clock } } }) {
    // The first day is counted in `fresh`, and a repeated call on the same day must not add
    // another.
    if (data.last === clock.day) return;
    data.days++;
    data.last = clock.day;
  },
  told({ code, config: [, rows = []], data: { days, taken } }) {
    if (code === Activity.HundredDaysLogin) return { days, rewardDays: taken };
    // Progress stops at the row's own number: after 3 days the second row shows 2 and the fifth
    // shows 3.
    return { days, tasks: rows.map(([task], index) => ({ code: task, key: Math.min(days, index + 1), targeted: index < taken })) };
  },
  claim: takeAll,
  operate: takeAll,
  ended: (run) => rewardsOf(run).slice(run.data.taken, run.data.days).flat(),
});
