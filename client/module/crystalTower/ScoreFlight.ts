import { Mathf } from '#client/extension/basecore/Mathf';
import { easing } from '#engine/easing';
import type { Node, Point } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';
import { clone } from '#prefab/instantiate';

/** The first star goes straight up where there is only one; neighbours are so many degrees apart. */
const [UP, STEP] = [90, 30];
const RADIUS = 250;
const CENTRE = { x: 0, y: 60 };
/** Where the curve of their flight leads them by, before it ends at the score. */
const [DRIFT_START_POS, DRIFT_CENTRE_POS] = [{ x: 0, y: 55 }, { x: -212, y: 55 }];

/** The stars of an opening: a fan around the box, then one after the other to the score. */
export class ScoreFlight {
  readonly target: Point = { x: -212, y: 486 };
  /** They are used again from opening to opening. */
  readonly #stars: Node[] = [];
  #count = 0;
  #left = 0;

  constructor(private readonly layer: Node, private readonly template: Node) {}

  /** Some are still on their way. */
  get isFlying(): boolean {
    return this.#left > 0;
  }

  fan(count: number, settled: () => void): void {
    this.stop();
    this.#count = this.#left = count;
    for (let i = 0; i < count; i++) {
      const star = (this.#stars[i] ??= clone(this.template));
      const angle = ((UP + (STEP / 2) * (count - 1) - STEP * i) / 180) * Math.PI;
      star.setPosition(CENTRE.x, CENTRE.y);
      star.scale = 0.3;
      star.active = false;
      this.layer.addChild(star);
      tween(star)
        .delay(Math.random() * 0.15)
        .call(() => (star.active = true))
        .to(0.3, { x: Math.cos(angle) * RADIUS, y: Math.sin(angle) * RADIUS + CENTRE.y, scale: 1 }, easing.backOut)
        .delay(0.2)
        .call(() => void (--this.#left || settled()))
        .start();
    }
  }

  /** `landed` hears each of them; the last has none left behind it. */
  fly(landed: (left: number) => void): void {
    this.#left = this.#count;
    this.#stars.slice(0, this.#count).forEach((star, i) => {
      let from = DRIFT_START_POS;
      tween(star)
        .delay(0.12 * i)
        .call(() => (from = { x: star.x, y: star.y }))
        .drive(0.26, (part) => {
          const rest = 1 - part;
          const [a, b, c, d] = [rest ** 3, 3 * rest * rest * part, 3 * rest * part * part, part ** 3];
          const along = (axis: 'x' | 'y'): number => a * from[axis] + b * DRIFT_START_POS[axis] + c * DRIFT_CENTRE_POS[axis] + d * this.target[axis];
          star.setPosition(along('x'), along('y'));
          star.scale = Mathf.lerp(1, 0.75, part);
        })
        .call(() => {
          star.removeFromParent();
          landed(--this.#left);
        })
        .start();
    });
  }

  stop(): void {
    this.#left = 0;
    for (const star of this.#stars) {
      stopTweens(star);
      star.removeFromParent();
    }
  }
}
