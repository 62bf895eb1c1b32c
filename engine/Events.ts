/*
 * Keeps handlers in a list for each event type and calls them in the order in which they were
 * added. Lists are replaced and not changed in place, so a running `emit` walks on through the one
 * it began with.
 */
import { report } from '#engine/report';

type Handler = (...values: any[]) => void;
type Registration = { handler: Handler; owner: unknown; removed: boolean };

/** Handlers by event type. They may come and go while an event is on its way. */
export class Events {
  #byType = new Map<string, Registration[]>();

  constructor(private readonly place: () => string) {}

  on(type: string, handler: Handler, owner?: unknown): void {
    if (this.#find(type, handler, owner)) return;
    // A handler added during an `emit` lands in the new list and first hears the next one.
    this.#byType.set(type, [...(this.#byType.get(type) ?? []), { handler, owner, removed: false }]);
  }

  off(type: string, handler: Handler, owner?: unknown): void {
    const found = this.#find(type, handler, owner);
    if (!found) return;
    // A running `emit` still holds the old list; without this mark it would call a handler that
    // was just taken off.
    found.removed = true;
    const rest = this.#byType.get(type)!.filter((registration) => registration !== found);
    // An empty list has to go, or `has` would still say yes.
    if (rest.length) this.#byType.set(type, rest);
    else this.#byType.delete(type);
  }

  has(type: string): boolean {
    return this.#byType.has(type);
  }

  emit(type: string, ...values: unknown[]): void {
    const registrations = this.#byType.get(type);
    if (!registrations) return;
    for (const registration of registrations) {
      if (registration.removed) continue;
      try {
        registration.handler.apply(registration.owner, values);
      } catch (error) {
        report.error(`"${type}" of ${this.place()} failed`, error);
      }
    }
  }

  clear(): void {
    for (const registrations of this.#byType.values()) for (const registration of registrations) registration.removed = true;
    this.#byType.clear();
  }

  /**
   * The same function with two owners counts as two registrations, and `off` needs the very pair
   * given to `on`.
   */
  #find(type: string, handler: Handler, owner: unknown): Registration | undefined {
    return this.#byType.get(type)?.find((registration) => registration.handler === handler && registration.owner === owner);
  }
}
