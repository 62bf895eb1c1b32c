import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

type Scale = { level: number; from: number; to: number };

/** Where the lowest and the highest mark of the board are, and the bell. */
const [LOW, HIGH, BELL] = [-178, 170, 205];
const LABELS = 5;

/** The puck stands at the summoner's level, between the ends of his section. A new level is a blow that rings the bell. */
@RefClass
export class StrengthTester extends BaseComponent<Scale> {
  @child(Node) accessor puck!: Node;
  @child(Node) accessor bell!: Node;

  override setData(scale: Scale): void {
    super.setData(scale);
    for (let mark = 0; mark < LABELS; mark++) {
      const label = this.node.find(`mark${mark}`)!.getComponent(GameLabel)!;
      label.string = String(scale.from + ((scale.to - scale.from) * mark) / (LABELS - 1));
    }
    stopTweens(this.puck);
    this.puck.y = this.#height;
  }

  /** After `setData` with the new level. */
  ring(): void {
    tween(this.puck).to(0.16, { y: BELL }, easing.quadOut).call(() => this.#swing()).to(0.45, { y: this.#height }, easing.bounceOut).start();
  }

  get #height(): number {
    const { level, from, to } = this._data;
    return LOW + ((level - from) / (to - from)) * (HIGH - LOW);
  }

  #swing(): void {
    stopTweens(this.bell);
    tween(this.bell).to(0.06, { angle: 14 }).to(0.12, { angle: -10 }).to(0.12, { angle: 6 }).to(0.1, { angle: 0 }).start();
  }
}
