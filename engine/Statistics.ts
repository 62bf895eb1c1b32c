import type { World } from '#engine/World';

const SECOND = 1000;

/** How smoothly the game runs, in the corner of the page: for whoever works on it. */
export class Statistics {
  readonly #sheet = document.createElement('pre');
  #begin = performance.now();
  #frames = 0;
  #script = 0;

  constructor(holder: HTMLElement, private readonly world: World) {
    this.#sheet.style.cssText = 'position:absolute;left:4px;bottom:4px;margin:0;color:#fff;background:#0009;pointer-events:none';
    holder.append(this.#sheet);
  }

  count(scriptTime: number): void {
    this.#frames++;
    this.#script += scriptTime;
    const elapsed = performance.now() - this.#begin;
    if (elapsed < SECOND) return;
    const rate = Math.round((this.#frames * SECOND) / elapsed);
    this.#sheet.textContent = `${rate} frames/s\n${(this.#script / this.#frames).toFixed(1)} ms of script\n${this.world.size} components`;
    this.#begin += elapsed;
    this.#frames = this.#script = 0;
  }

  remove(): void {
    this.#sheet.remove();
  }
}
