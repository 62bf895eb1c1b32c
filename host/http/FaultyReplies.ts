import type { Answer } from '#host/http/HttpServices';

interface Fault {
  /** An action, or the path of a request that has none. */
  action: string;
  /** Breaks off, never comes, or comes as `reply`. */
  fault: 'fail' | 'silence' | 'replace';
  reply?: unknown;
  /** How many replies it hits, 1 unless said. */
  times?: number;
}

/** The replies that a test has ordered to go wrong. */
export class FaultyReplies {
  #orders: Required<Fault>[] = [];

  expect({ action, fault, reply = null, times = 1 }: Fault): void {
    this.#orders.push({ action, fault, reply, times });
  }

  async take(action: string): Promise<Answer | null> {
    const order = this.#orders.find((other) => other.action === action);
    if (!order) return null;
    if (--order.times <= 0) this.#orders = this.#orders.filter((other) => other !== order);
    if (order.fault === 'silence') return new Promise(() => {});
    return order.fault === 'fail' ? { status: 503, body: null } : { status: 200, body: order.reply };
  }
}
