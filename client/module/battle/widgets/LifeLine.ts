import { easing } from '#engine/easing';
import type { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

const LAG = 0.25;
const SECONDS = 0.35;

/** A life bar with a second one behind it, which shows for a moment what has been lost. */
export class LifeLine {
  constructor(
    private readonly front: Node,
    private readonly back: Node,
    private readonly fullWidth: number,
  ) {}

  show(part: number, timeScale: number): void {
    const width = part > 0 ? Math.max(this.front.height, this.fullWidth * Math.min(part, 1)) : 0;
    this.front.active = width > 0;
    if (width === this.front.width) return;
    if (width > 0) this.front.width = width;
    stopTweens(this.back);
    if (width >= this.back.width) this.back.width = width;
    else tween(this.back).delay(LAG / timeScale).to(SECONDS / timeScale, { width }, easing.quadOut).start();
  }
}
