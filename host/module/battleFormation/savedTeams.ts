import { SAVED_TEAMS } from '#client/rules/battleFormation';
import type { Player } from '#host/game/Player';
import type { Outfit } from '#host/module/battleFormation/Outfit';

/** `original`: the owned hero whose growth he shows. */
export type Member = { uuid: string; pos: number; original: string; outfit?: Outfit };
export type Team = { name: string; members: Member[] };

/** `chosen`: the team that a game mode fights with, by the mode's id. */
export const teamsOf = (player: Player) => player.part('BattleFormation', () => ({
  teams: Array.from({ length: SAVED_TEAMS }, (): Team => ({ name: '', members: [] })),
  chosen: {} as Record<number, number>,
}));
