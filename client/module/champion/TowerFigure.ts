import type { RoleSpine } from '#client/extension/display/RoleSpine';
import type { Node } from '#engine/Node';
import type { ScrollView } from '#engine/ScrollView';
import { stopTweens, tween } from '#engine/tween';

export type Point = { x: number; y: number };

interface Parts {
  readonly sl_root: ScrollView;
  readonly stage: Node;
  readonly playerModel: RoleSpine;
  /** The basket in which the player is drawn up. */
  readonly playerBottom: Node;
}

export interface Way {
  seconds: number;
  end: Point;
  /** What the curve bends towards; a straight line without it. */
  middle?: Point;
  withBasket?: boolean;
  /** How the scroll offset follows the figure. */
  follow?: (figure: Point) => number;
}

/** The player at the tower, in its basket or on foot. */
export class TowerFigure {
  constructor(private readonly parts: Parts) {}

  get at(): Point {
    const { x, y } = this.parts.playerModel.node;
    return { x, y };
  }

  stand({ x, y }: Point, withBasket: boolean): void {
    this.parts.playerModel.node.setPosition(x, y);
    if (withBasket) this.parts.playerBottom.setPosition(x, y);
  }

  /** On foot it keeps its place on the screen from left to right, and the stage slides by. */
  move({ seconds, end, middle, withBasket = false, follow }: Way, arrived: () => void): void {
    const { stage, sl_root } = this.parts;
    const start = this.at;
    const top = middle ?? { x: (start.x + end.x) / 2, y: (start.y + end.y) / 2 };
    const { x: shift } = stage;
    tween(stage).drive(seconds, (t) => {
      const on = (from: number, over: number, to: number): number => (1 - t) ** 2 * from + 2 * t * (1 - t) * over + t ** 2 * to;
      const figure = { x: on(start.x, top.x, end.x), y: on(start.y, top.y, end.y) };
      this.stand(figure, withBasket);
      if (!withBasket) stage.x = shift + start.x - figure.x;
      if (follow) sl_root.scrollTo(0, follow(figure));
    }).call(arrived).start();
  }

  stop(): void {
    stopTweens(this.parts.stage);
  }
}
