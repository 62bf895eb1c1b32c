import { single } from '#client/extension/basecore/Single';
import { logger } from '#client/extension/log/logger';

export interface UpdateHandler {
  onUpdate(seconds: number): void;
}

export interface LateUpdateHandler {
  onLateUpdate(seconds: number): void;
}

/** Objects called every frame. The list is replaced when it changes, so a handler may leave while it is called. */
class FrameHandlers<M extends string> {
  #handlers: readonly Record<M, (seconds: number) => void>[] = [];

  constructor(readonly method: M) {}

  add(handler: Record<M, (seconds: number) => void>): void {
    if (!this.#handlers.includes(handler)) this.#handlers = [...this.#handlers, handler];
  }

  remove(handler: Record<M, (seconds: number) => void>): void {
    this.#handlers = this.#handlers.filter((other) => other !== handler);
  }

  run(seconds: number): void {
    const handlers = this.#handlers;
    for (const handler of handlers) {
      if (handlers !== this.#handlers && !this.#handlers.includes(handler)) continue;
      try {
        handler[this.method](seconds);
      } catch (error) {
        logger.error(`${this.method} of ${handler.constructor.name} failed`, error);
      }
    }
  }
}

export class UpdateMgr {
  static get Ins() {
    return single(this);
  }

  /** The number of frames that have ended. */
  frame = 0;
  readonly #updates = new FrameHandlers('onUpdate');
  readonly #lateUpdates = new FrameHandlers('onLateUpdate');

  /** Gives back what ends it. */
  addUpdateHandler(handler: UpdateHandler): () => void {
    this.#updates.add(handler);
    return () => this.removeUpdateHandler(handler);
  }

  removeUpdateHandler(handler: UpdateHandler): void {
    this.#updates.remove(handler);
  }

  addLateUpdateHandler(handler: LateUpdateHandler): void {
    this.#lateUpdates.add(handler);
  }

  removeLateUpdateHandler(handler: LateUpdateHandler): void {
    this.#lateUpdates.remove(handler);
  }

  /** Called once a frame, after the components have been updated. */
  onLateUpdate(seconds: number): void {
    this.#updates.run(seconds);
    this.#lateUpdates.run(seconds);
    this.frame++;
  }
}
