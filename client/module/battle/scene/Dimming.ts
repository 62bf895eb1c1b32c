import type { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

const SECONDS = 0.2;

/** Darkens the ground while somebody uses his great skill. */
export class Dimming {
  #isDark = false;

  constructor(
    private readonly layer: Node,
    private readonly darkest: number,
  ) {}

  set(isDark: boolean, timeScale: number): void {
    if (isDark === this.#isDark) return;
    this.#isDark = isDark;
    stopTweens(this.layer);
    tween(this.layer).to(SECONDS / timeScale, { opacity: isDark ? this.darkest : 0 }).start();
  }

  clear(): void {
    this.#isDark = false;
    stopTweens(this.layer);
    this.layer.opacity = 0;
  }
}
