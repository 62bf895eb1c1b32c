import type { Node } from '#engine/Node';
import { tween, type Tween } from '#engine/tween';

export enum dizuoType {
  STATIC = 0,
  UP = 1,
  DOWN = 2,
}

const DEPTH = 180;
const SECONDS = 0.2;

/** On it stands the box of the chosen crystal. To change it, it sinks behind the stands and comes up again. */
export class Pedestal {
  type = dizuoType.STATIC;
  #move: Tween<Node> | null = null;

  /** `box` is higher than the way down, and goes down further. */
  constructor(private readonly ground: Node, private readonly box: Node) {}

  get isMoving(): boolean {
    return this.#move !== null;
  }

  /** `changed`: nobody sees it; the box may be exchanged. */
  sink(changed: () => void, risen: () => void): void {
    this.type = dizuoType.DOWN;
    this.#to(-DEPTH, (Math.abs(this.ground.y + DEPTH) * SECONDS) / DEPTH, () => {
      changed();
      this.type = dizuoType.UP;
      this.#to(0, SECONDS, () => {
        this.#move = null;
        this.type = dizuoType.STATIC;
        risen();
      });
    });
  }

  stop(): void {
    this.#move?.stop();
    this.#move = null;
  }

  reset(): void {
    this.stop();
    this.type = dizuoType.STATIC;
    this.ground.y = this.box.y = 0;
  }

  #to(y: number, seconds: number, done: () => void): void {
    this.stop();
    this.#move = tween(this.ground).together(tween(this.ground).to(seconds, { y }), tween(this.box).to(seconds, { y })).call(done).start();
  }
}
