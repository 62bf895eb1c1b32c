import { Mathf } from '#client/extension/basecore/Mathf';
import { BlackEffect } from '#client/extension/display/BlackEffect';
import { GrayEffect } from '#client/extension/display/GrayEffect';
import type { Component } from '#engine/Component';
import { easing } from '#engine/easing';
import type { Node } from '#engine/Node';
import { tween, type Tween } from '#engine/tween';

const TURN = 2 * Math.PI;

export class UIUtils {
  static setUISize(node: Node, width?: number | null, height?: number | null): void {
    node.setSize(width ?? node.width, height ?? node.height);
  }

  static setOpacity(node: Node, opacity: number): void {
    node.opacity = opacity;
  }

  static setScaleVec3(node: Node, scale: { x: number; y: number }): void {
    node.scaleX = scale.x;
    node.scaleY = scale.y;
  }

  /** Unseen, a node keeps its place in the layout and its touches. */
  static setNodeRenderAble(node: Node, shown: boolean): void {
    node.opacity = shown ? 255 : 0;
  }

  static setBlack(node: Node, on: boolean, factor = 0.4): void {
    const effect = on ? UIUtils.getComponent(node, BlackEffect) : node.getComponent(BlackEffect);
    if (!effect) return;
    effect.enabled = on;
    effect.blackFactor = factor;
  }

  static setGrey(node: Node, on: boolean): void {
    const effect = on ? UIUtils.getComponent(node, GrayEffect) : node.getComponent(GrayEffect);
    if (effect) effect.enabled = on;
  }

  /** Swings so many times, from the first distance to the last, and ends where it began. The caller starts it. */
  static shake(node: Node, seconds: number, distance: number, times: number, lastDistance: number): Tween<Node> {
    let [x, y] = [0, 0];
    return tween(node)
      .call(() => {
        [x, y] = [node.x, node.y];
      })
      .drive(seconds, (fraction) => {
        const reach = fraction < 1 ? Mathf.lerp(distance, lastDistance, fraction) : 0;
        const angle = TURN * times * fraction;
        node.setPosition(x + reach * Math.sin(angle), y + (reach / 2) * Math.sin(2 * angle));
      });
  }

  /** Fades out and in, once in so many seconds, until the tween given back is stopped. */
  static blink(node: Node, seconds: number): Tween<Node> {
    return tween(node)
      .to(seconds / 2, { opacity: 60 }, easing.sineInOut)
      .to(seconds / 2, { opacity: 255 }, easing.sineInOut)
      .repeat(Infinity)
      .start();
  }

  /** The node's component of this type, added when it has none. */
  static getComponent<T extends Component>(node: Node, type: new () => T): T {
    return node.getComponent(type) ?? node.addComponent(type);
  }
}
