import { UnlockLO } from '#client/config/lo/UnlockLO';
import { ErrorCode } from '#client/rules/ErrorCode';
import { serverDaysBetween } from '#client/rules/serverDate';
import { missingNeeds, type Condition, type Requirement } from '#client/rules/unlock';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';

export type Reached = Partial<Record<Requirement, (player: Player) => number>>;

const REACHED: Reached = {
  section: ({ seen }) => seen.riskLayer - 1,
  level: ({ seen }) => seen.level,
  openDay: ({ game, seen }) => serverDaysBetween(game.parts.servers.find(seen.serverId)!.openTime, game.clock.now) + 1,
};

/** A requirement of which no server module keeps anything is met by nobody. */
function reached(player: Player, requirement: Requirement): number {
  const look = REACHED[requirement] ?? player.game.hooks('reached').find((known) => known[requirement])?.[requirement];
  return look?.(player) ?? 0;
}

/** `id` is that of a module, or an activity's code + 100000. */
export function isUnlocked(player: Player, id: number): boolean {
  const row = UnlockLO.get(id);
  return !row || meets(player, row.condition);
}

/** For rows of tables that carry a condition of their own. */
export function meets(player: Player, condition: Condition): boolean {
  return missingNeeds(condition, (requirement) => reached(player, requirement)).length === 0;
}

/** The first line of a server module's answers where its feature opens late. */
export function demandUnlocked(player: Player, id: number): void {
  demand(isUnlocked(player, id), ErrorCode.Locked);
}
