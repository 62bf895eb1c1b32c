import { Listener } from '#client/extension/eventListener/Listener';

/** What may be asked of everything that takes memory. */
export abstract class BaseProfiler extends Listener {
  abstract init(cacheSeconds: number, checkSeconds: number): void;

  /** The bytes that it gave back. */
  abstract freeMemory(): number;
}
