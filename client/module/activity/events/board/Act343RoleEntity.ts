/*
 * Moves the player's figure over the board by setting the position of its node. A walk is one
 * tween with the path's steps chained in order, so `onStep` hears of the cells in path order.
 * Standing stops whatever tween still runs on the node before it sets the place, so that an old
 * walk can't drag the piece off again.
 */
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { ROLE_ACTION, RoleSpine } from '#client/extension/display/RoleSpine';
import { child } from '#client/extension/prefab/child';
import { BaseAct343Entity } from '#client/module/activity/events/board/BaseAct343Entity';
import type { Point } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

/**
 * Height of a hop: 4 * t * (1 - t) is 0 at both ends of a step and 1 at t = 0.5, so the piece
 * rises 26 units halfway and lands exactly on the cell.
 */
const HOP = 26;

/** The player's piece: himself. */
@RefClass
export class Act343RoleEntity extends BaseAct343Entity {
  /** Units of the board in a second. */
  static readonly MoveSpeed = 300;
  @child(RoleSpine) accessor figure!: RoleSpine;

  stand({ x, y }: Point): void {
    stopTweens(this.node);
    this.node.setPosition(x, y);
    this.figure.play(ROLE_ACTION.DJ, true);
  }

  /** From cell to cell, each with a hop. `onStep` hears of each one that he reaches. */
  moveTo(path: readonly Point[], speed = Act343RoleEntity.MoveSpeed, onStep: (step: number) => void = () => {}): void {
    const walk = tween(this.node);
    let from: Point = { x: this.node.x, y: this.node.y };
    path.forEach((to, index) => {
      // The tween's callbacks run long after this loop, when `from` already holds the last cell,
      // so each step keeps its own start.
      const start = from;
      // The time follows from the distance: 60 units at speed 300 take 0.2 seconds.
      walk.call(() => (this.figure.isFlipX = to.x < start.x))
        .drive(Math.hypot(to.x - start.x, to.y - start.y) / speed,
          (t) => this.node.setPosition(start.x + (to.x - start.x) * t, start.y + (to.y - start.y) * t + HOP * 4 * t * (1 - t)))
        .call(() => {
          // This comes before `onStep`, since the last `onStep` may start the next walk at once,
          // whose animation would otherwise be overwritten here.
          if (index === path.length - 1) this.figure.play(ROLE_ACTION.DJ, true);
          onStep(index);
        });
      from = to;
    });
    this.figure.play(ROLE_ACTION.PB, true);
    walk.start();
  }
}
