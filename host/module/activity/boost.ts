import { bonusSum, CARD_OF_30_DAYS, cardRuns, CARDS, termsOf, type CardCode, type CardTerms } from '#client/rules/cards';
import type { IdleBoost } from '#client/rules/idleIncome';
import type { Player } from '#host/game/Player';
import { runOf } from '#host/module/activity/runs';
import { vipOf } from '#host/module/player/vip';

/** What a player's VIP level and cards add to idling now. */
export function boostOf(player: Player): IdleBoost {
  return { vipLevel: vipOf(player).level, cards: bonusSum(CARDS.flatMap((code) => runningCard(player, code) ?? [])) };
}

/** How many more visits to the ancient ruins his card gives a player today. */
export const extraRuinsOf = (player: Player): number => runningCard(player, CARD_OF_30_DAYS)?.ruins ?? 0;

/** Null while the player doesn't have it. */
function runningCard(player: Player, code: CardCode): CardTerms | null {
  const run = runOf(player, code);
  const terms = run && termsOf(code, run.config);
  return terms && cardRuns(terms, run.data, player.game.clock.now) ? terms : null;
}
