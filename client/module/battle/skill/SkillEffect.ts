import { DirectionType } from '#client/core/behavior_tree/enums';
import type { Poolable } from '#client/extension/pool/PoolMgr';
import type { EffectManager } from '#client/module/battle/skill/EffectManager';
import { Node } from '#engine/Node';

export enum SkillEffectState {
  Loading = 0,
  Ready = 1,
}

/** Something seen for a moment: a bullet, a strike, a banner. It is used again and again. */
export abstract class SkillEffect implements Poolable {
  readonly node = new Node();
  /** Who shows it right now. */
  manager: EffectManager | null = null;
  /** How fast the battle plays. */
  timeScale = 1;
  #direction = DirectionType.Front;
  #scale = 1;

  get direction(): DirectionType {
    return this.#direction;
  }

  set direction(direction: DirectionType) {
    this.#direction = direction;
    this.turn(direction);
  }

  get scale(): number {
    return this.#scale;
  }

  set scale(scale: number) {
    this.#scale = scale;
    this.turn(this.#direction);
  }

  init(): void {}

  impl(): void {
    this.timeScale = 1;
    this.node.opacity = 255;
    this.node.angle = 0;
    this.#direction = DirectionType.Front;
    this.scale = 1;
  }

  recover(): void {
    this.manager = null;
    this.node.removeFromParent();
  }

  /** Nobody sees it before everything has come that it shows. */
  updateResState(state: SkillEffectState): void {
    this.node.active = state === SkillEffectState.Ready;
  }

  /** It has been seen to its end. */
  protected done(): void {
    this.manager?.remove(this);
  }

  protected turn(direction: DirectionType): void {
    this.node.scaleX = this.#scale * direction;
    this.node.scaleY = this.#scale;
  }
}
