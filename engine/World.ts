import type { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import { Touches } from '#engine/Touches';
import { advanceTweens, stopAllTweens } from '#engine/tween';

/** The longest time one frame may stand for: after a pause the game goes on where it was. */
const LONGEST_FRAME = 0.1;

/** The tree that is on screen, and its frames. */
export class World {
  readonly root = new Node('world');
  readonly touches = new Touches(this.root);
  readonly #running = new Set<Component>();
  #passes = 0;

  constructor() {
    this.root.enter(this);
  }

  /** Design units that the screen shows; the root has this size. */
  resize(width: number, height: number): void {
    this.root.setSize(width, height);
  }

  add(component: Component): void {
    this.#running.add(component);
  }

  remove(component: Component): void {
    this.#running.delete(component);
  }

  step(elapsedSeconds: number): void {
    const seconds = Math.min(elapsedSeconds, LONGEST_FRAME);
    this.#passes++;
    for (const component of this.#running) component.runUpdate(seconds, this.#passes);
    advanceTweens(seconds);
    this.#passes++;
    for (const component of this.#running) component.runLateUpdate(seconds, this.#passes);
  }

  /** How many components run: what stays after everything closed is a leak. */
  get size(): number {
    return this.#running.size;
  }

  destroy(): void {
    this.root.destroy();
    stopAllTweens();
  }
}
