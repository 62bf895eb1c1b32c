/*
 * Keeps the list of fish orders that a player has for the day and measures how far each has come.
 * Orders are drawn by weight from pairs of a kind and a star, without repeating a code on the
 * list. Each remembers the count at the moment it was drawn, and `orderProgress` subtracts that
 * from the present count.
 */
import { ConstLO } from '#client/config/ConstLO';
import { FishRandomOrderLO } from '#client/config/lo/FishRandomOrderLO';
import { FishRandomStarLO } from '#client/config/lo/FishRandomStarLO';
import { TaskLO } from '#client/config/lo/TaskLO';
import { ErrorCode } from '#client/rules/ErrorCode';
import { landedFor } from '#client/rules/fishing';
import { drawn } from '#client/rules/random';
import type { Entry } from '#host/game/booking';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { landedBy } from '#host/module/fishing/angler';

/** `start`: how many of the kind had been landed when the town ordered it. */
type Order = { code: number; start: number };
const ORDERS = 5;

const noteOf = (player: Player) => player.part('FishOrders', () => ({ orders: [] as Order[] }));

/** What the town would like the fishers to bring today. */
export const ordersOf = (player: Player): readonly Order[] => noteOf(player).orders;

export function dealOrders(player: Player): void {
  const note = noteOf(player);
  note.orders = [];
  // Orders are added one at a time because `newOrder` skips what is already on the list. When the
  // choices run out, the list stays shorter than five.
  for (let place = 0; place < ORDERS; place++) note.orders.push(...newOrder(player));
}

export function replaceOrder(player: Player, code: number): void {
  const index = ordersOf(player).findIndex((order) => order.code === code);
  demand(index >= 0, ErrorCode.BadValue);
  // `newOrder` runs before the splice, while the old order still hangs there, so the same one
  // cannot come straight back. If no other is free, the old one goes without a successor.
  noteOf(player).orders.splice(index, 1, ...newOrder(player));
}

export const replacementCosts = (): Entry[] => ConstLO.json('FishingRefreshDailyTaskCost') ?? [];

export function orderProgress(player: Player, task: TaskLO): number {
  const { start = 0 } = ordersOf(player).find(({ code }) => code === task.code) ?? {};
  // With 100 landed when ordered and 107 now, the progress is 7. A task that is not on the list
  // counts from 0.
  return landedFor(task, landedBy(player)) - start;
}

/** None that hangs there already; nothing when there is no other. */
function newOrder(player: Player): Order[] {
  const { random } = player.game;
  const taken = new Set(ordersOf(player).map(({ code }) => code));
  const stars = FishRandomStarLO.store.getValues();
  // Pairs each kind with each star: id 700 and star 2 give code 702, and weights 3 and 20 give 60.
  // Each such code needs its row in TaskLO, which is read below without a check.
  const free = FishRandomOrderLO.store.getValues().flatMap(({ id, weight }) => stars.map((row) => ({ code: id + row.star, weight: weight * row.weight })));
  const order = drawn(free.filter(({ code }) => !taken.has(code)), ({ weight }) => weight, random);
  return order ? [{ code: order.code, start: landedFor(TaskLO.get(order.code)!, landedBy(player)) }] : [];
}
