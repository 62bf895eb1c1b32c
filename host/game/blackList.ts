import type { Player } from '#host/game/Player';

/** Whom a player wants to hear nothing of: one list for friends, chat and letters. */
export const blackListOf = (player: Player): Set<number> => new Set(listOf(player).playerIds);

export function block(player: Player, playerId: number): void {
  listOf(player).playerIds = [...blackListOf(player).add(playerId)];
}

export function unblock(player: Player, playerId: number): void {
  listOf(player).playerIds = listOf(player).playerIds.filter((id) => id !== playerId);
}

const listOf = (player: Player) => player.part('BlackList', () => ({ playerIds: [] as number[] }));
