import { GameLabel } from '#client/extension/display/GameLabel';
import { easing } from '#engine/easing';
import type { Node, Point } from '#engine/Node';
import { tween } from '#engine/tween';
import { clone } from '#prefab/instantiate';

/** Words that rise from where something has happened: points, mostly. */
export class FlyTips {
  readonly #idle: Node[] = [];

  /** `template`: a label that lies unseen. */
  constructor(private readonly layer: Node, private readonly template: Node) {}

  show(text: string, { x, y }: Point, scale = 1): void {
    const node = this.#idle.pop() ?? this.#made();
    node.getComponent(GameLabel)!.string = text;
    Object.assign(node, { x, y, scale: scale * 0.4, opacity: 255, active: true });
    tween(node)
      .to(0.12, { scale: scale * 1.2, y: y + 30 }, easing.quadOut)
      .to(0.08, { scale })
      .to(0.45, { y: y + 90, opacity: 0 }, easing.quadIn)
      .call(() => {
        node.active = false;
        this.#idle.push(node);
      })
      .start();
  }

  #made(): Node {
    const node = clone(this.template);
    this.layer.addChild(node);
    return node;
  }
}
