import type { BattleBaseModel } from '#client/module/battle/scene/BattleBaseModel';
import type { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

const SECONDS = 0.2;

/** While somebody uses his great skill the street sinks into its night, and so does everybody whom it doesn't concern. */
export class Dimming {
  #isDark = false;

  constructor(
    private readonly layer: Node,
    private readonly darkest: number,
    private readonly models: () => readonly BattleBaseModel[],
  ) {}

  /** Somebody uses his great skill right now. */
  get isDark(): boolean {
    return this.#isDark;
  }

  /** `concerned`: who stays in the light. */
  fall(concerned: readonly number[], timeScale: number): void {
    for (const model of this.models()) model.isInDusk = !concerned.includes(model.getData()?.entityId ?? 0);
    this.#set(true, timeScale);
  }

  lift(timeScale: number): void {
    if (!this.#isDark) return;
    for (const model of this.models()) model.isInDusk = false;
    this.#set(false, timeScale);
  }

  clear(): void {
    if (this.#isDark) this.lift(1);
    stopTweens(this.layer);
    this.layer.opacity = 0;
  }

  #set(isDark: boolean, timeScale: number): void {
    if (isDark === this.#isDark) return;
    this.#isDark = isDark;
    stopTweens(this.layer);
    tween(this.layer).to(SECONDS / timeScale, { opacity: isDark ? this.darkest : 0 }).start();
  }
}
