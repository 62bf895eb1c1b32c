import { bonusSum, CARD_OF_30_DAYS, cardBonus, cardRuns, CARDS, ruinsBonus } from '#client/rules/cards';
import type { IdleBoost } from '#client/rules/idleIncome';
import type { Player } from '#host/game/Player';
import { runOf } from '#host/module/activity/runs';
import { vipOf } from '#host/module/player/vip';

/** What a player's VIP level and cards add to idling now. */
export function boostOf(player: Player): IdleBoost {
  const bonuses = CARDS.flatMap((code) => {
    const card = runningCard(player, code);
    return card ? cardBonus(code, card) : [];
  });
  return { vipLevel: vipOf(player).level, cards: bonusSum(bonuses) };
}

/** How many more visits to the ancient ruins his card gives a player today. */
export const extraRuinsOf = (player: Player): number => ruinsBonus(runningCard(player, CARD_OF_30_DAYS) ?? []);

/** The configuration of a card that the player has now. */
function runningCard(player: Player, code: number): readonly unknown[] | null {
  const run = runOf(player, code);
  return run && cardRuns(code, run.config, run.data, player.game.clock.now) ? run.config : null;
}
