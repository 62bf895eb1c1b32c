import { RefClass } from '#client/extension/basecore/RefDecorator';
import { MODEL_QUALITY } from '#client/extension/display/GameSpine';
import { ROLE_ACTION, RoleSpine } from '#client/extension/display/RoleSpine';
import { RandomUtils } from '#client/extension/utils/RandomUtils';
import { Component } from '#engine/Component';
import type { Node, Point } from '#engine/Node';
import { onTap } from '#engine/tap';

const POSES = ['gongji', 'gongji2', 'jineng'];
/** Seconds in which one movement passes into the next. */
const MIX = 0.15;

/** A hero, large on his stage. Who touches him sees what he can do. */
@RefClass
export class HeroDynamicModel extends Component {
  #spine: RoleSpine | null = null;

  /** The path of the model; null takes it away. */
  get model(): string {
    return this.#spine?.source ?? '';
  }

  set model(path: string | null) {
    this.spine.source = path ?? '';
  }

  /** Called once each model has come, or was found to be missing. */
  setLoadCompletedHandle(handler: () => void): void {
    this.spine.setLoadCompletedHandle(handler);
  }

  removeLoadCompletedHandle(): void {
    this.spine.removeLoadCompletedHandle();
  }

  /** Something moves with his chest from now on. */
  pin(thing: Node, { x, y }: Point): void {
    const hang = (): void => {
      const chest = this.spine.findBone('trunk');
      if (!chest) return;
      thing.active = true;
      thing.setPosition(x, y);
      chest.addChild(thing);
    };
    if (this.spine.isLoaded) hang();
    else this.setLoadCompletedHandle(hang);
  }

  /** He has become better, and is glad of it. */
  cheer(): void {
    this.spine.play('cheer', false, true, MIX);
  }

  pose(): void {
    this.spine.play(POSES[RandomUtils.getRandomInt(0, POSES.length - 1)]!, false, true, MIX);
  }

  protected override onLoad(): void {
    this.spine.setCompleteListener(() => this.spine.play(ROLE_ACTION.DJ, true, false, MIX));
    onTap(this.node, () => this.pose());
  }

  private get spine(): RoleSpine {
    if (!this.#spine) {
      this.#spine = this.node.addComponent(RoleSpine);
      this.#spine.defaultAnimation = ROLE_ACTION.DJ;
      this.#spine.qualityLevel = MODEL_QUALITY.HIGH;
    }
    return this.#spine;
  }
}
