/*
 * Keeps each player's store of power, which refills with time and can also be bought. Nothing runs
 * in the background: the refill is worked out from the clock whenever somebody reads, spends or
 * buys. So changes start from `powerOf`, which brings the store up to date, and then write the new
 * amount back.
 */
import { ConstLO } from '#client/config/ConstLO';
import type { PowerInfo_Friend_S2C } from '#client/proxy/proto/FriendProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { HAM, powerCosts, powerOnSale, recovered, type Power } from '#client/rules/friend';
import { itemsOf, pay } from '#host/game/booking';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import type { Sent } from '#host/game/serverModule';

/** What one needs for everything that players do to each other at home. */
const stored = (player: Player): Power => player.part('FriendPower', () => ({ power: ConstLO.number('FriendPowerMax'), recoverDt: 0 }));
export const soldToday = (player: Player) => player.today('FriendPower', () => ({ bought: 0 }));

export function powerOf(player: Player): Sent<PowerInfo_Friend_S2C> {
  // Reading also writes: the recovered amount goes into the store, and the caller gets a copy that
  // he can change without touching it.
  return { ...Object.assign(stored(player), recovered(stored(player), player.game.clock.now)) };
}

export function spendPower(player: Player, cost: number): void {
  const { power = 0, recoverDt = 0 } = powerOf(player);
  demand(power >= cost, ErrorCode.NotEnough);
  // Run through `recovered` once more, because the lower amount may change how the refill goes on.
  Object.assign(stored(player), recovered({ power: power - cost, recoverDt }, player.game.clock.now));
}

export function buyPower(player: Player, num = 0) {
  demand(num > 0, ErrorCode.BadValue);
  const hams = itemsOf(player)[HAM[1]] ?? 0;
  const today = soldToday(player);
  demand(num <= powerOnSale(hams, today.bought), ErrorCode.LimitReached);
  const clientCost = pay(player, powerCosts(num, hams, today.bought));
  // `hams` was counted before paying, so spending the last one doesn't matter here. With 2 bought
  // today, buying 3 makes 5 without hams, but leaves 2 with them.
  if (!hams) today.bought += num;
  const { power = 0, recoverDt = 0 } = powerOf(player);
  Object.assign(stored(player), recovered({ power: power + num, recoverDt }, player.game.clock.now));
  return { clientCost, powerInfo: powerOf(player), buyTimes: today.bought };
}
