import { PEACE } from '#client/rules/offers';
import type { Player } from '#host/game/Player';
import type { Run } from '#host/module/activity/ActivityKind';

/** More than two offers a day are a nuisance. */
const A_DAY = 2;

/** Of a day's offers one opens by itself, the other waits behind its button. */
const OPENED = -1;

/** Today's: how many there were, the latest gift by its activity, and whose opens by itself. */
const offersOf = (player: Player) => player.today('Offers', () => ({ made: 0, next: {} as Record<number, number>, opens: 0 }));

/**
 * This is the moment for a gift: the first of a day opens by itself, as soon as the player is at home and has seen everything
 * else. False when he is still finding his way, or has heard enough today.
 */
export function offer({ player, code }: Pick<Run, 'player' | 'code'>, gift: number): boolean {
  const offers = offersOf(player);
  if (player.state.riskLayer <= PEACE) return false;
  if (!offers.next[code]) {
    if (offers.made >= A_DAY) return false;
    offers.made++;
    offers.opens ||= code;
  }
  offers.next[code] = gift;
  return true;
}

/** What the client is to open. */
export function offered({ player, code }: Pick<Run, 'player' | 'code'>): number {
  const { next, opens } = offersOf(player);
  return opens === code ? next[code] ?? 0 : 0;
}

/** It has opened: `operate` of all activities that offer something. */
export function offerSeen({ player, code }: { player: Player; code: number }): object {
  const offers = offersOf(player);
  delete offers.next[code];
  offers.opens = OPENED;
  return {};
}
