/*
 * Gives each component a registry of its own and hands the listener calls on to it, so an event
 * reaches those who registered with this very component. Removing and asking take the same key,
 * handler and owner as adding.
 */
import { ListenerRegistry, type EventHandler, type EventKey } from '#client/extension/eventListener/Listener';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';

/** A component that others listen to, like the button. */
export abstract class ComponentListener<Data = any> extends BaseComponent<Data> {
  readonly #registry = new ListenerRegistry();

  addListener(key: EventKey, handler: EventHandler, owner: unknown): void {
    this.#registry.add(key, handler, owner);
  }

  removeListener(key: EventKey, handler: EventHandler, owner: unknown): void {
    this.#registry.remove(key, handler, owner);
  }

  hasListener(key: EventKey, handler: EventHandler, owner: unknown): boolean {
    return this.#registry.has(key, handler, owner);
  }

  isHeard(key: EventKey): boolean {
    return this.#registry.isHeard(key);
  }

  dispatchEvent(key: EventKey, ...values: unknown[]): void {
    // The values travel as one array: `dispatchEvent(key, 1, 2)` passes on `[1, 2]`.
    this.#registry.dispatch(key, values);
  }

  clearListeners(): void {
    this.#registry.clear();
  }
}
