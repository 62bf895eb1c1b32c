/*
 * Gathers strokes and fills in one Graphics object, which hangs on the node as a picture once the
 * component loads. Shapes pile up in the order of the calls until `clear`, so a changing drawing
 * has to be cleared before it is drawn again.
 */
import { Component } from '#engine/Component';
import { component } from '#prefab/instantiate';
import { Graphics } from 'pixi.js';

declare module '#prefab/vocabulary' {
  interface PrefabComponents {
    Drawing: Drawing;
  }
}

type Corner = readonly [x: number, y: number];

/** Lines and areas drawn by code, in the node's own space. */
@component
export class Drawing extends Component {
  readonly #graphics = new Graphics();

  protected override onLoad(): void {
    this.node.addPicture(this.#graphics);
  }

  line(points: readonly Corner[], color: string, width: number): void {
    this.#path(points);
    this.#graphics.stroke({ color, width, cap: 'round', join: 'round' });
  }

  area(corners: readonly Corner[], color: string, alpha = 1): void {
    this.#path(corners);
    // Joins the last corner to the first, so callers need not repeat it.
    this.#graphics.closePath().fill({ color, alpha });
  }

  circle(x: number, y: number, radius: number, color: string, alpha = 1): void {
    this.#graphics.circle(x, -y, radius).fill({ color, alpha });
  }

  clear(): void {
    this.#graphics.clear();
  }

  /**
   * The node's y points up and the renderer's down, hence the minus. The first point only moves
   * the pen.
   */
  #path(points: readonly Corner[]): void {
    points.forEach(([x, y], index) => (index ? this.#graphics.lineTo(x, -y) : this.#graphics.moveTo(x, -y)));
  }
}
