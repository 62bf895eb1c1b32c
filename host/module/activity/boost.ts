import { bonusSum, CARD_OF_30_DAYS, cardBonus, cardRuns, CARDS, ruinsBonus, type Card, type CardCode } from '#client/rules/cards';
import type { IdleBoost } from '#client/rules/idleIncome';
import type { Player } from '#host/game/Player';
import { runOf } from '#host/module/activity/runs';
import { vipOf } from '#host/module/player/vip';

/** What a player's VIP level and cards add to idling now. */
export function boostOf(player: Player): IdleBoost {
  const bonuses = CARDS.flatMap((code) => {
    const card = runningCard(player, code);
    return card ? cardBonus(card) : [];
  });
  return { vipLevel: vipOf(player).level, cards: bonusSum(bonuses) };
}

/** How many more visits to the ancient ruins his card gives a player today. */
export function extraRuinsOf(player: Player): number {
  const card = runningCard(player, CARD_OF_30_DAYS);
  return card ? ruinsBonus(card) : 0;
}

/** Null while the player doesn't have it. */
function runningCard(player: Player, code: CardCode): Card | null {
  const run = runOf(player, code);
  return run && cardRuns(run.config, run.data, player.game.clock.now) ? run.config : null;
}
