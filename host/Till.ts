/** An order, as the payment page shows it. */
export type Bill = { id: string; name: string; price: number };

/**
 * What the recharge service needs of the game, which takes its place here as it starts. The game says who may order
 * what; the service alone says what is paid.
 */
export interface Till {
  /** How often an account has bought each of the goods on a server. */
  bought(account: string, serverId: number): Readonly<Record<number, number>>;
  /** Null for what the player can't have. */
  order(account: string, serverId: number, goods: number): Bill | null;
  /** Null when there is none, or it is settled already. */
  find(id: string): Bill | null;
  /** The order that an account has made last, as long as it is open. */
  lastOf(account: string): Bill | null;
  /** False when there was nothing left to settle: then nobody has paid, and nothing happens. */
  settle(id: string, isPaid: boolean): boolean;
}
