import { ErrorCode } from '#client/rules/ErrorCode';
import { replay, type RunGame } from '#client/rules/runs/Run';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';

/** In ms. Nobody ends two games sooner one after the other, and playing one again costs the host a while. */
const PAUSE = 1000;
/** When each player has last handed in a game, refused ones too. */
const last = new WeakMap<Player, number>();

/**
 * A player has ended a small game and sends what he did in it. Plays it again, as it began for him, and gives the seconds
 * that it took; the end is in `game`. What he says of it himself doesn't count.
 */
export function playAgain(player: Player, game: RunGame, record = ''): number {
  const { exact } = player.game.clock;
  const isHasty = Math.abs(exact - (last.get(player) ?? -Infinity)) < PAUSE;
  demand(!isHasty, ErrorCode.NotNow);
  last.set(player, exact);
  const seconds = replay(game, record);
  demand(seconds !== null, ErrorCode.BadValue);
  return seconds;
}
