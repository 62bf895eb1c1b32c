import { bonusSum, cardBonus, cardRuns, CARDS } from '#client/rules/cards';
import type { IdleBoost } from '#client/rules/idleIncome';
import type { Player } from '#host/game/Player';
import { runOf } from '#host/module/activity/runs';
import { vipOf } from '#host/module/player/vip';

/** What a player's VIP level and cards add to idling now. */
export function boostOf(player: Player): IdleBoost {
  const { now } = player.game.clock;
  const running = CARDS.flatMap((code) => {
    const run = runOf(player, code);
    return run && cardRuns(code, run.config, run.data, now) ? cardBonus(code, run.config) : [];
  });
  return { vipLevel: vipOf(player).level, cards: bonusSum(running) };
}
