import { serverTime } from '#client/core/manager/TimerManager';
import { named } from '#client/extension/basecore/RefDecorator';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { bonusSum, cardBonus, cardRuns, CARDS } from '#client/rules/cards';
import type { IdleBoost } from '#client/rules/idleIncome';

/** What the player's VIP level and cards add to idling now. */
export function idleBoost(): IdleBoost {
  const activities = named('ActivityModule');
  const now = serverTime();
  const running = CARDS.flatMap((code) => {
    const [info, data] = [activities?.getInfo(code), activities?.getData(code)];
    return info && data && cardRuns(info.config, data, now) ? cardBonus(info.config) : [];
  });
  return { vipLevel: PlayerModule.Ins.playerVip.vipLevel, cards: bonusSum(running) };
}
