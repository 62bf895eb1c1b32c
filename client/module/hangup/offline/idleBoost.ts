/*
 * Puts together the player's VIP level and the summed bonus of the cards running at the present
 * server time, as input for the income calculation.
 */
import { serverTime } from '#client/core/manager/TimerManager';
import { named } from '#client/extension/basecore/RefDecorator';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { bonusSum, cardRuns, CARDS, termsOf } from '#client/rules/cards';
import type { IdleBoost } from '#client/rules/idleIncome';

/** What the player's VIP level and cards add to idling now. */
export function idleBoost(): IdleBoost {
  const activities = named('ActivityModule');
  const now = serverTime();
  // A card without info, terms or data, or one not running, becomes an empty list and so vanishes
  // from the sum.
  const running = CARDS.flatMap((code) => {
    const [info, data] = [activities?.getInfo(code), activities?.getData(code)];
    const terms = info && termsOf(code, info.config);
    return terms && data && cardRuns(terms, data, now) ? terms : [];
  });
  return { vipLevel: PlayerModule.Ins.playerVip.vipLevel, cards: bonusSum(running) };
}
