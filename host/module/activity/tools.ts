import type { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { deedsOf, type Deeds } from '#host/game/deeds';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import type { Asked } from '#host/module/activity/ActivityKind';

// What several activities have in common.

/** A whole number that the player has sent. */
export function numberIn(asked: Asked, name: string): number {
  const value = asked[name];
  demand(Number.isSafeInteger(value) && Number(value) >= 0, ErrorCode.BadValue);
  return Number(value);
}

/** Notes that a reward is taken, or refuses what was taken before. */
export function takeOnce(taken: number[], code: number): void {
  demand(!taken.includes(code), ErrorCode.AlreadyDone);
  taken.push(code);
}

export type Bought = { code: number; times: number };

export const timesOf = (bought: readonly Bought[], code: number): number => bought.find((each) => each.code === code)?.times ?? 0;

export function addTimes(bought: Bought[], code: number, times = 1): void {
  const record = bought.find((each) => each.code === code);
  if (record) record.times += times;
  else bought.push({ code, times });
}

/** How far the player has come with a deed since an activity has begun for him. What is reached, not repeated, counts from the very start. */
export function progressSince(player: Player, start: Deeds, deed: Deed, isReached = false): number {
  return (deedsOf(player)[deed] ?? 0) - (isReached ? 0 : start[deed] ?? 0);
}

/** What he had done until now: progress counts from here. */
export const deedsNow = (player: Player): Deeds => ({ ...deedsOf(player) });
