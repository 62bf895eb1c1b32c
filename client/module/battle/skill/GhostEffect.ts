/*
 * Leaves a fading copy of a fighter's pose behind. Size, model and speed are set before the action
 * plays once, and the end of the fade calls done, through which the manager takes the ghost away.
 */
import { GameSpine } from '#client/extension/display/GameSpine';
import { modelPath } from '#client/module/battle/scene/modelPath';
import { SkillEffect } from '#client/module/battle/skill/SkillEffect';
import type { BattleEntityData } from '#client/rules/battle/BattleEntityData';
import type { Node } from '#engine/Node';
import { tween, type Tween } from '#engine/tween';

const OPACITY = 120;
const SECONDS = 0.34;

/** What the eye still sees where somebody stood a moment ago. */
export class GhostEffect extends SkillEffect {
  readonly #spine = this.node.addComponent(GameSpine);
  #fading: Tween<Node> | null = null;

  play({ model, scale, modelScale }: BattleEntityData, action: string): void {
    this.scale = scale * modelScale;
    this.#spine.source = modelPath(model);
    this.#spine.timeScale = this.timeScale;
    this.#spine.play(action, false, true);
    this.node.opacity = OPACITY;
    this.#fading = tween(this.node).to(SECONDS / this.timeScale, { opacity: 0 }).call(() => this.done()).start();
  }

  /**
   * Stops the fade first: a ghost taken away early may be in use again before its old fade would
   * have called done.
   */
  override recover(): void {
    this.#fading?.stop();
    this.#spine.reset();
    super.recover();
  }
}
