import type { Player } from '#host/game/Player';

type BlackList = { playerIds: number[] };
const NAME = 'BlackList';

/** Whom a player wants to hear nothing of: one list for friends, chat and letters. */
export const blackListOf = (player: Player): Set<number> => new Set(listOf(player).playerIds);

/** Asked of everybody who hears a line of the town. */
export const isDeafTo = (player: Player, playerId: number): boolean => (player.look<BlackList>(NAME) ?? listOf(player)).playerIds.includes(playerId);

export function block(player: Player, playerId: number): void {
  listOf(player).playerIds = [...blackListOf(player).add(playerId)];
}

export function unblock(player: Player, playerId: number): void {
  listOf(player).playerIds = listOf(player).playerIds.filter((id) => id !== playerId);
}

const listOf = (player: Player): BlackList => player.part(NAME, () => ({ playerIds: [] }));
