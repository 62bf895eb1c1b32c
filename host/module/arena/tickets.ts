/*
 * Handles the tickets that arena fights cost: the daily share, spending, and buying more. The
 * tickets themselves are items of the player, while a record for the day counts fights and
 * purchases and notes whether the share was given. Each booking takes its item from the same
 * constant, through `some`.
 */
import { ConstLO } from '#client/config/ConstLO';
import type { RewardTriple } from '#client/config/RewardList';
import type { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { ARENA_TICKETS } from '#client/rules/arena';
import { payAttempts } from '#host/game/attempts';
import { grant, itemsOf, pay } from '#host/game/booking';
import { did } from '#host/game/deeds';
import type { Player } from '#host/game/Player';

/** What a fight in an arena costs. Each day brings some, and further ones are sold. */
export class Tickets {
  /** `costs`: the constant that names them. */
  constructor(
    private readonly module: MODULE_Common_Enum,
    private readonly costs: string,
  ) {}

  today(player: Player) {
    // The key holds the module too, so two arenas that name the same constant still count apart.
    return player.today(`${this.costs}/${this.module}`, () => ({ fights: 0, bought: 0, hasShare: false }));
  }

  left(player: Player): number {
    return itemsOf(player)[this.some(1)[1]] ?? 0;
  }

  /** The day's share, the first time that somebody asks. */
  share(player: Player) {
    const today = this.today(player);
    // Later calls on the same day grant nothing and answer undefined.
    if (today.hasShare) return undefined;
    today.hasShare = true;
    return grant(player, [this.some(ARENA_TICKETS.day)]);
  }

  spend(player: Player) {
    // Paying comes first: if it throws, neither the fight nor the deed is counted.
    const cost = pay(player, [this.some(1)]);
    this.today(player).fights++;
    did(player, Deed.ArenaChallengeTimes);
    return cost;
  }

  buy(player: Player, num = 0, buyCount = 0) {
    const today = this.today(player);
    // `today.bought` is still the count before this purchase here; it rises only once the payment
    // has gone through.
    const clientCost = payAttempts(player, this.module, num, buyCount, today.bought, ARENA_TICKETS.bought);
    today.bought += num;
    return { clientCost, clientReward: grant(player, [this.some(num)]) };
  }

  some(num: number): RewardTriple {
    // Only the first entry of the constant matters, and its own amount is dropped in favour of
    // `num`.
    const [[type, code]] = ConstLO.json<[RewardTriple]>(this.costs)!;
    return [type, code, num];
  }
}
