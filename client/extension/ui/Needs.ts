import { TimeMgr } from '#client/extension/time/TimeMgr';
import type { EventHandler, EventKey } from '#client/extension/eventListener/Listener';

interface Source {
  addListener(key: EventKey, handler: EventHandler, owner: unknown): void;
  removeListener(key: EventKey, handler: EventHandler, owner: unknown): void;
}

/** What a screen has asked for while it is open. Its end gives everything back, so that nothing is forgotten. */
export class Needs {
  readonly #releases = new Set<() => void>();

  constructor(private readonly owner: unknown) {}

  listen(source: Source, key: EventKey, handler: EventHandler): void {
    source.addListener(key, handler, this.owner);
    this.add(() => source.removeListener(key, handler, this.owner));
  }

  later(seconds: number, action: () => void): number {
    return this.#timer(TimeMgr.Ins.callLater(seconds, action, this.owner));
  }

  every(seconds: number, action: () => void): number {
    return this.#timer(TimeMgr.Ins.callInterval(seconds, action, this.owner));
  }

  nextFrame(action: () => void): number {
    return this.#timer(TimeMgr.Ins.callFew(action, this.owner));
  }

  add(release: () => void): void {
    this.#releases.add(release);
  }

  release(): void {
    const releases = [...this.#releases];
    this.#releases.clear();
    for (const release of releases) release();
  }

  #timer(id: number): number {
    this.add(() => TimeMgr.Ins.remove(id));
    return id;
  }
}
