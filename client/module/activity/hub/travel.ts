import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import type { ActivityRow } from '#client/module/activity/base/ActivityRow';

export type Stop = ActivityRow & {
  /** Counted from below. */
  place: number;
  isLast: boolean;
  isReached: boolean;
  /** How much of the bend behind it has been climbed. */
  climbed: number;
};

/** The wagon never hides the stop that it leaves, nor the next one. */
const [LEAST, MOST] = [0.24, 0.76];

/** Rows become stops, the highest target first, and how far the player has come among them. */
export function travelOf(rows: readonly ActivityRow[]): { stops: Stop[]; reached: number; part: number; text: string } {
  const rising = rows.toSorted((one, other) => one.id - other.id);
  const isReached = ({ status }: ActivityRow): boolean => [Status.AVAILABLE, Status.RECEIVED, Status.HASBUY].includes(status);
  const missed = rising.findIndex((row) => !isReached(row));
  const reached = missed < 0 ? rising.length : missed;
  const [from, to] = [rising[reached - 1], rising[reached]];
  const part = to ? LEAST + (MOST - LEAST) * share(wayOf(from).goal, wayOf(to)) : 0.5;
  const stops = rising.map((row, place): Stop => ({
    ...row,
    place,
    isLast: place === rising.length - 1,
    isReached: place < reached,
    climbed: place < reached - 1 ? 1 : place === reached - 1 ? part : 0,
  }));
  return { stops: stops.reverse(), reached, part, text: wayOf(to ?? from).text };
}

/** What the row itself says, or its progress. */
function wayOf(row: ActivityRow | undefined): { done: number; goal: number; text: string } {
  if (!row) return { done: 0, goal: 0, text: '' };
  const done = row.way?.done ?? (Number(row.key) || 0);
  return { done, goal: row.way?.goal ?? row.max ?? 0, text: row.way?.text ?? String(row.key ?? '') };
}

function share(from: number, { done, goal }: { done: number; goal: number }): number {
  return goal > from ? Math.min(1, Math.max(0, (done - from) / (goal - from))) : 0;
}
