import { clock } from '#client/extension/time/clock';
import type { Node, Point } from '#engine/Node';
import { FINGER, type Touch } from '#engine/Touches';

/** In ms: a finger on its way can't turn back any more, so it means what was there before. */
const ON_ITS_WAY = 350;
/** In ms: within that time a second tap at the same place belongs to the first. */
const DOUBLE_TAP = 400;

type Concerns = (node: Node, place: Point) => boolean;

/**
 * What has just come, gone or moved on screen. Whoever has brought it about himself knew what would follow: he only
 * mustn't hit it with the second half of a double tap. What happens by itself comes as a surprise, wherever he taps.
 */
export class Surprises {
  #latest: { until: number; concerns: Concerns }[] = [];

  /** `by`: the touch that is ending while it happens. */
  add(by: Touch | null, concerns: Concerns): void {
    const now = clock.now();
    const place = by && { x: by.x, y: by.y };
    this.#latest = this.#latest.filter(({ until }) => now < until);
    this.#latest.push({
      until: now + (place ? DOUBLE_TAP : ON_ITS_WAY),
      concerns: place ? (node, point) => Math.hypot(point.x - place.x, point.y - place.y) < FINGER && concerns(node, point) : concerns,
    });
  }

  /** A touch that comes down there now can't mean this node. */
  concern(node: Node, place: Point): boolean {
    const now = clock.now();
    return this.#latest.some(({ until, concerns }) => now < until && concerns(node, place));
  }
}
