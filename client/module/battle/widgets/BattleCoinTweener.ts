import type { Node } from '#engine/Node';

/** A coin that hops out of somebody who is beaten, and comes to rest: `t` leads it from 0 to 1. */
export class BattleCoinTweener {
  readonly #start: { x: number; y: number };
  readonly #way: number;
  #t = 0;

  /** How high it flies, and how far as a part of that. */
  constructor(
    readonly node: Node,
    private readonly height: number,
    reach: number,
  ) {
    this.#start = { x: node.x, y: node.y };
    this.#way = height * reach * (Math.random() < 0.5 ? -1 : 1);
  }

  get t(): number {
    return this.#t;
  }

  /** The bounces of the easing lie on the height, not on the way. */
  set t(t: number) {
    this.#t = t;
    const { x, y } = this.#start;
    this.node.setPosition(x + this.#way * Math.min(t, 1), y + this.height * (1 - t));
  }
}
