/*
 * Turns entries of a server reply into parsers that describe an entry first and book it later. The
 * static builders make one parser for each entry and add it to the caller's list. Booking happens
 * when that list calls the handle methods, which pass the raw entry to hooks that subclasses
 * override.
 */
import { EntityLO } from '#client/core/entity/EntityLO';
import type { ServerCostList } from '#client/core/entity/ServerCostList';
import type { ServerRewardList } from '#client/core/entity/ServerRewardList';

/** What the server's records of rewards and costs have in common. */
export type ServerEntry = { type?: number; code?: number; num?: number };

/** Books one entry of a reply. Whoever asks it twice books it once. */
export class BaseEntityParser<E extends ServerEntry = ServerEntry> {
  entity = new EntityLO();
  /**
   * Kept apart from the cost, so an entry set as a reward is never taken as a cost.
   */
  #reward: E | null = null;
  #cost: E | null = null;

  /**
   * `this` is the class it is called on, which decides the parser made. A missing list adds
   * nothing.
   */
  static getRewardList<E extends ServerEntry>(
    this: new () => BaseEntityParser<E>,
    entries: Iterable<E> | null | undefined,
    rewards: ServerRewardList,
  ): ServerRewardList {
    for (const entry of entries ?? []) {
      const parser = new this();
      parser.initByReward(entry);
      rewards.addParser(parser);
    }
    return rewards;
  }

  static getCostList<E extends ServerEntry>(
    this: new () => BaseEntityParser<E>,
    entries: Iterable<E> | null | undefined,
    costs: ServerCostList,
  ): ServerCostList {
    for (const entry of entries ?? []) {
      const parser = new this();
      parser.initByCost(entry);
      costs.addParser(parser);
    }
    return costs;
  }

  initByReward(entry: E): EntityLO {
    this.#reward = entry;
    return (this.entity = this.toEntity(entry));
  }

  initByCost(entry: E): EntityLO {
    this.#cost = entry;
    return (this.entity = this.toEntity(entry));
  }

  handleClientReward(): void {
    const reward = this.#reward;
    // Cleared before the hook runs, so even a call from within the hook finds nothing left to
    // book.
    this.#reward = null;
    if (reward) this.addReward(reward);
  }

  handleClientCost(): void {
    const cost = this.#cost;
    this.#cost = null;
    if (cost) this.takeCost(cost);
  }

  protected toEntity({ type = 0, code = 0, num = 0 }: E): EntityLO {
    return new EntityLO(type, code, num);
  }

  protected addReward(_reward: E): void {}

  protected takeCost(_cost: E): void {}
}
