import type { Game } from '#host/game/Game';
import type { Player } from '#host/game/Player';

export type Moment = 'enter' | 'leave' | 'newDay' | 'newWeek';

/** Calls what the server modules have for a moment. A mistake in one feature must not keep anybody out of all others. */
export function runHooks(game: Game, moment: Moment, player: Player): void {
  for (const hook of game.hooks(moment)) game.isolated(`"${moment}" of player ${player.id}`, () => hook(player));
}
