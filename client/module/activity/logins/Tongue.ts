import { RefClass } from '#client/extension/basecore/RefDecorator';
import { Component } from '#engine/Component';
import { Drawing } from '#engine/Drawing';
import { easing } from '#engine/easing';
import type { Node } from '#engine/Node';

const SECONDS = 0.4;
/** Where it touches a stamp, from its middle, and how far it hangs down before it turns there. */
const [TIP, DROP] = [70, 90];
const PIECES = 20;
const SKIN: readonly [color: string, width: number][] = [['#3B2236', 34], ['#FF7F9A', 26], ['#FFB0C0', 6]];

/** Hangs out of a mouth and reaches for a stamp, wherever that scrolls to. Its node needs a `Drawing`. */
@RefClass
export class Tongue extends Component {
  /** Null while nothing is to be licked. */
  target: Node | null = null;
  /** Of which only a part is in sight. */
  sheet: Node | null = null;
  #out = 0;
  #drawn = '';

  protected override update(seconds: number): void {
    const { node, target, sheet } = this;
    const at = target?.activeInTree && sheet ? sheet.toLocal(target.middle) : null;
    const isInSight = at !== null && at.y < sheet!.top && at.y > sheet!.bottom;
    this.#out = isInSight ? Math.min(1, this.#out + seconds / SECONDS) : 0;
    const tip = isInSight ? node.toLocal(target!.middle) : null;
    const shape = tip ? `${tip.x.toFixed()},${tip.y.toFixed()},${this.#out}` : '';
    if (shape === this.#drawn) return;
    this.#drawn = shape;
    this.#draw(tip);
  }

  #draw(tip: { x: number; y: number } | null): void {
    const drawing = this.node.getComponent(Drawing)!;
    drawing.clear();
    if (!tip) return;
    const out = easing.cubicOut(this.#out);
    const points = Array.from({ length: PIECES + 1 }, (_, piece) => bend(tip.x, tip.y + TIP, (piece / PIECES) * out));
    for (const [color, width] of SKIN) drawing.line(points, color, width);
  }
}

/** It leaves the mouth downwards, and comes to the stamp from above. */
function bend(x: number, y: number, part: number): [x: number, y: number] {
  const rest = 1 - part;
  const [leave, come] = [3 * rest * rest * part, 3 * rest * part * part];
  const end = part * part * part;
  return [come * x + end * x, leave * -DROP + come * (y + DROP) + end * y];
}
