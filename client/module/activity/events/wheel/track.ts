import { LuckyTableItemPos_runWay } from '#client/module/activity/events/wheel/LuckyTableItemPos';

export const CELLS = 12;
/** The last cell before each turn: the track has three stretches to a side. */
const SIDE = 3;
/** So much of a stretch, before and behind a corner, is used for turning. */
const BEND = 0.4;

/** A place on the track: 1.5 lies halfway between the first two cells. Turned clockwise with the track; upwards is 0. */
export function alongTheTrack(at: number): { x: number; y: number; angle: number } {
  const passed = Math.floor(at);
  const part = at - passed;
  const cellAt = (cell: number) => LuckyTableItemPos_runWay[((cell - 1) % CELLS) + 1]!;
  const [[fromX, fromY], [toX, toY]] = [cellAt(passed), cellAt(passed + 1)];
  // The corners are the cells 1, 4, 7 and 10.
  const corner = Math.round((at - 1) / SIDE);
  const beyond = (at - 1 - corner * SIDE) / BEND;
  const turns = corner + Math.max(-1, Math.min(1, beyond)) / 2 + 0.5;
  return { x: fromX + (toX - fromX) * part, y: fromY + (toY - fromY) * part, angle: -90 * (turns % 4) || 0 };
}
