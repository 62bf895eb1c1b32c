import { GoodsLO } from '#client/config/lo/GoodsLO';
import { ErrorCode } from '#client/rules/ErrorCode';
import { DAY_SECONDS } from '#client/rules/serverDate';
import { entriesOf, type Entry } from '#host/game/booking';
import { scheduled } from '#host/game/events';
import type { Game } from '#host/game/Game';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { demandRun } from '#host/module/activity/runs';
import { randomUUID } from 'node:crypto';

export type Order = {
  /** Who knows it may pay it: it can't be guessed. */
  id: string;
  playerId: number;
  goods: number;
  /** What was promised when it was ordered. */
  rewards: readonly Entry[];
  /** What comes on top when the activity has ended before it was paid, and the share of the price that goes back then. */
  late: readonly Entry[];
  unused?: number;
  /** Of the activity then. */
  startDt: number;
};

const SERVER = /^(\d+)-/;

/** Those that are open: a settled order is gone. */
const ordersOf = (game: Game, id: string) => game.realm(Number(SERVER.exec(id)?.[1])).collection<Order>('Orders');
export const findOrder = (game: Game, id: string): Order | null => (SERVER.test(id) ? ordersOf(game, id).get(id) : null);
export const dropOrder = (game: Game, { id }: Order): void => ordersOf(game, id).delete(id);

const lapses = scheduled('an order lapses', (game, order: Pick<Order, 'id'>) => dropOrder(game, order as Order));

/**
 * Refused before anything is paid, where the player can't have it. Whoever orders the same again before he has paid gets the
 * same order, with what it promises now: two pages can't take money for one thing.
 */
export function makeOrder(player: Player, goods: GoodsLO): Order {
  const { game } = player;
  const recharge = rechargeOf(player);
  const open = findOrder(game, recharge.open[goods.id] ?? '');
  const id = open?.id ?? `${player.state.serverId}-${randomUUID()}`;
  const order = { id, playerId: player.id, goods: goods.id, ...promiseOf(player, goods) };
  lapses.at(game, game.clock.now + DAY_SECONDS, { id });
  recharge.lastOrder = recharge.open[goods.id] = id;
  return ordersOf(game, id).set(id, order);
}

export type Promised = Pick<Order, 'rewards' | 'late' | 'unused' | 'startDt'>;

/** What the goods bring; refused when the player can't have them. */
export function promiseOf(player: Player, { activity, gift, rewards }: GoodsLO): Promised {
  if (!activity) return { rewards: entriesOf(rewards), late: [], startDt: 0 };
  const { kind, run } = demandRun(player, activity);
  demand(kind.sells, ErrorCode.BadValue);
  return { late: [], ...kind.sells(run, gift), startDt: run.startDt };
}

/** `bought`: how often, by the id of the goods; `open`: the last order for each, which may be settled by now. */
const freshRecharge = () => ({ bought: {} as Record<number, number>, open: {} as Record<number, string>, lastOrder: '' });
export const rechargeOf = (player: Player) => player.part('Recharge', freshRecharge);
