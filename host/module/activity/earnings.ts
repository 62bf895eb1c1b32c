/*
 * Turns what a player has done into event money, at once and up to a daily limit. The increase of
 * a deed is added to today's counts, and what is paid is the difference that it makes to the goals
 * completed. No sum paid is kept: both the payment and the daily overview work it out from the
 * same counts.
 */
import { ActivityLO } from '#client/config/lo/ActivityLO';
import { EarnedP_Activity_S2C } from '#client/proxy/proto/ActivityProto';
import type { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import type { DayOfMoney } from '#client/rules/events/money';
import { moduleOfActivity } from '#client/rules/unlock';
import { grant, type Entry } from '#host/game/booking';
import { deedsOf } from '#host/game/deeds';
import type { Player } from '#host/game/Player';
import { isUnlocked } from '#host/game/unlocks';
import type { Run } from '#host/module/activity/ActivityKind';
import { runOf } from '#host/module/activity/runs';

/** How often he has done today what each line of an event counts, by the event's code. */
const doneToday = (player: Player) => player.today('Event money', (): Record<number, number[]> => ({}));

/** Pays the money of the events that run for what he has just done. Returns those that have paid. */
export function earn(player: Player, deed: Deed, before: number): Run[] {
  const paying: Run[] = [];
  // `before` must be the total from before the deed was booked; otherwise the increase comes out
  // wrong.
  const done = deedsOf(player)[deed]! - before;
  for (const { code, earns } of ActivityLO.store.getValues()) {
    if (!earns?.some((earning) => earning.deed === deed) || !isUnlocked(player, moduleOfActivity(code))) continue;
    const run = runOf(player, code);
    if (!run) continue;
    const counts = (doneToday(player)[code] ??= earns.map(() => 0));
    const due = earns.flatMap((earning, line): Entry[] => {
      if (earning.deed !== deed) return [];
      // With a goal of 5 and 3 times, a count going from 4 to 11 raises the times from 0 to 2, so
      // `num` is paid twice. At 20 the limit holds it at 3.
      const paid = timesPaid(earns, counts, line);
      counts[line]! += done;
      const [type, item, num] = earning.pays;
      const more = timesPaid(earns, counts, line) - paid;
      return more ? [[type, item, num * more]] : [];
    });
    // The counts have moved on even so, and bring the next goal nearer.
    if (!due.length) continue;
    player.push(EarnedP_Activity_S2C, { clientReward: grant(player, due) });
    paying.push(run);
  }
  return paying;
}

/** Null for an event without money. */
export function earnedToday({ player, code }: Run): DayOfMoney | null {
  const earns = ActivityLO.get(code)?.earns;
  if (!earns) return null;
  const counts = doneToday(player)[code] ?? [];
  const sum = (timesOf: (line: number) => number): number => earns.reduce((all, { pays: [, , num] }, line) => all + num * timesOf(line), 0);
  // First what today has brought, then the most that a day can bring.
  return [sum((line) => timesPaid(earns, counts, line)), sum((line) => earns[line]!.times)];
}

type Earns = NonNullable<ActivityLO['earns']>;
const timesPaid = (earns: Earns, counts: readonly number[], line: number): number =>
  Math.min(earns[line]!.times, Math.floor((counts[line] ?? 0) / earns[line]!.goal));
