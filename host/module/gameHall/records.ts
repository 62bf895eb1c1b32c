import { FIRST_ITEMS } from '#client/rules/runs/hall';
import type { Player } from '#host/game/Player';

/** How a player stands in a game. `times`: his best one for each level that he has passed, in tenths of a second. */
export type GameRecord = { times: number[]; items: number };

/** Who saves helping items for later can't pile up more. */
export const MOST_ITEMS = 9;

export function recordOf(player: Player, type: number): GameRecord {
  const records = player.part<Record<number, GameRecord>>('MiniGame', () => ({}));
  return (records[type] ??= { times: [], items: FIRST_ITEMS });
}
