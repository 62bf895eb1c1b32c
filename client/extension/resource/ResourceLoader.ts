import { attempt } from '#client/extension/log/attempt';

/** What a view waits for comes first, however many others are on their way. */
export enum LoadPriorityType {
  View,
  Other,
}

export type Done<T> = (error: unknown, result: T | null) => void;
type Request = { id: number; priority: LoadPriorityType; run: () => void };

/** Runs requests, a few at a time. */
export class ResourceLoader {
  maxRequestCountSimultaneously = 16;
  readonly #wanted = new Set<number>();
  readonly #waiting: Request[] = [];
  #running = 0;
  #lastId = 0;

  /** Calls `done` once, later, unless the id it gives back is stopped before. */
  add<T>(load: () => Promise<T>, done: Done<T>, priority = LoadPriorityType.Other): number {
    const id = ++this.#lastId;
    const finish = (error: unknown, result: T | null): void => {
      this.#running--;
      if (this.#wanted.delete(id)) attempt('what waited for a load', () => done(error, result));
      this.#next();
    };
    const run = (): void => {
      load().then((result) => finish(null, result), (error) => finish(error, null));
    };
    this.#wanted.add(id);
    const place = this.#waiting.findIndex((other) => other.priority > priority);
    this.#waiting.splice(place < 0 ? this.#waiting.length : place, 0, { id, priority, run });
    this.#next();
    return id;
  }

  stop(id: number): void {
    this.#wanted.delete(id);
  }

  #next(): void {
    const mayGo = (next: Request): boolean => next.priority === LoadPriorityType.View || this.#running < this.maxRequestCountSimultaneously;
    while (this.#waiting.length && mayGo(this.#waiting[0]!)) {
      const request = this.#waiting.shift()!;
      if (!this.#wanted.has(request.id)) continue;
      this.#running++;
      request.run();
    }
  }
}
