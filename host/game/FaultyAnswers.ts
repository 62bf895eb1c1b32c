import type { ErrorCode } from '#client/rules/ErrorCode';

export type FaultyAnswer = {
  /** The record class of the reply, such as `ChangeNameR_PlayerInfo_S2C`. */
  reply: string;
  /** Refuses the request with this code. */
  err?: ErrorCode;
  /** Carries the request out and says nothing. */
  mute?: boolean;
  /** How many replies it hits, 1 unless said. */
  times?: number;
};

/** The replies that a test has ordered to go wrong. */
export class FaultyAnswers {
  #orders: FaultyAnswer[] = [];

  expect(order: FaultyAnswer): void {
    this.#orders.push({ times: 1, ...order });
  }

  take(reply: string): FaultyAnswer | undefined {
    const order = this.#orders.find((other) => other.reply === reply);
    if (order && --order.times! <= 0) this.#orders = this.#orders.filter((other) => other !== order);
    return order;
  }
}
