/*
 * Keeps handlers by event key and calls them synchronously, in the order in which they were added.
 * `Listener` puts typed methods around one private `ListenerRegistry`, which holds all the state.
 * A dispatch walks the array it found at the start, while adding and removing put a new array in
 * the map, so a handler added during the walk is first called by the next dispatch.
 */
import { BaseLog } from '#client/extension/log/BaseLog';
import { logger } from '#client/extension/log/logger';

export type EventKey = string | number;
export type EventHandler = (key: any, values: any[]) => unknown;
type Registration = { handler: EventHandler; owner: unknown; removed: boolean };

/** The registrations of one event source. A handler may add and remove registrations while it is called. */
export class ListenerRegistry {
  #byKey = new Map<EventKey, Registration[]>();

  add(key: EventKey, handler: EventHandler, owner: unknown): void {
    // Handler and owner together identify a registration under a key, so adding the same pair
    // twice still calls it once per dispatch.
    if (this.has(key, handler, owner)) return;
    this.#byKey.set(key, [...(this.#byKey.get(key) ?? []), { handler, owner, removed: false }]);
  }

  remove(key: EventKey, handler: EventHandler, owner: unknown): void {
    const found = this.#find(key, handler, owner);
    if (!found) return;
    // A dispatch under way may still walk the former array; the flag makes it skip this entry.
    found.removed = true;
    this.#byKey.set(key, this.#byKey.get(key)!.filter((registration) => registration !== found));
  }

  has(key: EventKey, handler: EventHandler, owner: unknown): boolean {
    return this.#find(key, handler, owner) !== undefined;
  }

  dispatch(key: EventKey, values: unknown[]): void {
    const registrations = this.#byKey.get(key);
    if (!registrations) return;
    for (const registration of registrations) {
      if (registration.removed) continue;
      try {
        // The values travel as one array: `dispatchEvent(key, 5, 2)` calls `handler(key, [5, 2])`
        // with the owner as `this`. A throw is logged, and the next handler still runs.
        registration.handler.call(registration.owner, key, values);
      } catch (error) {
        logger.error(`handler of event ${key} in ${describe(registration.owner)} failed`, error);
      }
    }
  }

  isHeard(key: EventKey): boolean {
    // Removing the last registration leaves an empty array under the key, so the length decides.
    return (this.#byKey.get(key)?.length ?? 0) > 0;
  }

  clear(): void {
    // Emptying the map alone would not stop a dispatch that is walking one of these arrays.
    for (const registrations of this.#byKey.values()) for (const registration of registrations) registration.removed = true;
    this.#byKey.clear();
  }

  #find(key: EventKey, handler: EventHandler, owner: unknown): Registration | undefined {
    return this.#byKey.get(key)?.find((registration) => registration.handler === handler && registration.owner === owner);
  }
}

function describe(owner: unknown): string {
  // An owner that is null, undefined or without a constructor is logged as "nobody".
  return (owner as object | null | undefined)?.constructor?.name ?? 'nobody';
}

/** What an event source tells: `{ [BagEvent.ItemAdded]: [code: number, num: number] }`. */
export type EventsOf<Events> = { [K in keyof Events]: unknown[] };
export type HandlerOf<Events extends EventsOf<Events>, K extends keyof Events> = (key: K, values: Events[K]) => unknown;

/** An event source that is no component: managers, modules, SDK classes. `Events` names its events and their values. */
export class Listener<Events extends EventsOf<Events> = any> extends BaseLog {
  /** Nothing but a type, by which the compiler finds the events of a source. */
  declare readonly eventTypes?: Events;
  readonly #registry = new ListenerRegistry();

  addListener<K extends keyof Events & EventKey>(key: K, handler: HandlerOf<Events, K>, owner: unknown): void {
    this.#registry.add(key, handler as EventHandler, owner);
  }

  removeListener<K extends keyof Events & EventKey>(key: K, handler: HandlerOf<Events, K>, owner: unknown): void {
    this.#registry.remove(key, handler as EventHandler, owner);
  }

  hasListener<K extends keyof Events & EventKey>(key: K, handler: HandlerOf<Events, K>, owner: unknown): boolean {
    return this.#registry.has(key, handler as EventHandler, owner);
  }

  /** Whether anybody listens for this event. */
  isHeard(key: keyof Events & EventKey): boolean {
    return this.#registry.isHeard(key);
  }

  dispatchEvent<K extends keyof Events & EventKey>(key: K, ...values: Events[K]): void {
    this.#registry.dispatch(key, values);
  }

  clearListeners(): void {
    this.#registry.clear();
  }
}
