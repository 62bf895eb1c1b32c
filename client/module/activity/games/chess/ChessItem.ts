/*
 * Shows one piece as a picture picked by its data, and moves it by tweening its own node. Both
 * movements first stop whatever tween runs on the node, and both end by emitting an event on it,
 * named by the enum number as a string. A move that is cut short stays silent, because its
 * MoveComplete goes with the stopped tween.
 */
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { easing } from '#engine/easing';
import type { Point } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

/** What a piece tells its node. */
export enum ChessItemEventType {
  MoveComplete,
  /** It has struck. */
  EliminateComplete,
}

const ART = 'activity/new_ui/chess';

/** One who stands on the board: his kind is the data. */
@RefClass
export class ChessItem extends BaseComponent<number> {
  override setData(kind: number): void {
    super.setData(kind);
    this.getComponent(GameSprite)!.source = `${ART}/piece_${kind}`;
  }

  moveTo({ x, y }: Point, seconds: number, delay = 0): void {
    stopTweens(this.node);
    tween(this.node).delay(delay).to(seconds, { x, y }, easing.quadOut).call(() => this.node.emit(String(ChessItemEventType.MoveComplete))).start();
  }

  /** Out of the board in an arc, and into the boss. */
  eliminate(boss: Point, delay: number): void {
    const { node } = this;
    const start = { x: node.x, y: node.y };
    // Middle point of a quadratic curve, pushed 130 away from the boss so that the piece swings
    // out first. From x 0 to a boss at 200, 100 it is -30, 160.
    const by = { x: (start.x + boss.x) / 2 + (start.x < boss.x ? -130 : 130), y: boss.y + 60 };
    stopTweens(node);
    tween(node).delay(delay).call(() => (this.getComponent(GameSprite)!.source = `${ART}/fierce_${this.data}`)).drive(0.34, (part) => {
      const [a, b, c] = [(1 - part) * (1 - part), 2 * part * (1 - part), part * part];
      node.setPosition(a * start.x + b * by.x + c * boss.x, a * start.y + b * by.y + c * boss.y);
      node.angle = (start.x < boss.x ? -1 : 1) * part * 50;
      node.scale = 1 + part * 0.2;
    }, easing.quadIn).call(() => {
      // Emitted before the node is destroyed, while listeners can still use it.
      node.emit(String(ChessItemEventType.EliminateComplete));
      node.destroy();
    }).start();
  }
}
