import { HELP_SECONDS, MOST_HELPERS } from '#client/rules/friend';
import type { Player } from '#host/game/Player';

/** When each friend has sent his last ham. */
export const hamsOf = (player: Player): Record<number, number> => player.part('FriendHams', () => ({}));

/** Friends who have sent a ham since the player emptied his bowl mind it: it fills so many seconds longer. */
export const helpSince = (player: Player, emptied: number): number =>
  Math.min(Object.values(hamsOf(player)).filter((sent) => sent >= emptied).length, MOST_HELPERS) * HELP_SECONDS;
