import { PEACE } from '#client/rules/offers';
import type { Player } from '#host/game/Player';
import type { Run } from '#host/module/activity/ActivityKind';

/** More than two offers a day are a nuisance. */
const A_DAY = 2;

/** Today's: how many have opened by themselves, and which gift is about to, by its activity. */
const offersOf = (player: Player) => player.today('Offers', () => ({ made: 0, next: {} as Record<number, number> }));

/**
 * This is the moment for a gift: it opens by itself, as soon as the player is at home and has seen everything else. False
 * when he is still finding his way, or has heard enough today.
 */
export function offer({ player, code }: Pick<Run, 'player' | 'code'>, gift: number): boolean {
  const offers = offersOf(player);
  if (player.state.riskLayer <= PEACE) return false;
  if (!offers.next[code]) {
    if (offers.made >= A_DAY) return false;
    offers.made++;
  }
  offers.next[code] = gift;
  return true;
}

/** What the client is to open. */
export const offered = ({ player, code }: Pick<Run, 'player' | 'code'>): number => offersOf(player).next[code] ?? 0;

/** It has opened: `operate` of all activities that offer something. */
export function offerSeen({ player, code }: Run): object {
  delete offersOf(player).next[code];
  return {};
}
