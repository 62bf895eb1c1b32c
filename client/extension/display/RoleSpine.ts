import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSpine } from '#client/extension/display/GameSpine';
import type { Point } from '#engine/Node';

/** What every hero, enemy and summoner can do. */
export const ROLE_ACTION = {
  /** Stands and breathes. */
  DJ: 'daiji',
  /** Strikes. */
  GJ: 'gongji',
  /** Runs. */
  PB: 'paobu',
  /** Has lost, and hangs his head. */
  JS: 'jusang',
} as const;

/** The living model of a hero, an enemy or the player's figure. */
@RefClass
export class RoleSpine extends GameSpine {
  playAction(action: string, loop: boolean): void {
    this.play(action, loop);
  }

  /** Once, also when it has just been played. */
  playOnceAction(action: string): void {
    this.play(action, false, true);
  }

  /** Above its head, in the node's own space. */
  getTopPosition(): Point {
    return { x: 0, y: this.model?.height ?? 0 };
  }

  get scale(): number {
    return this.node.scaleY;
  }

  set scale(scale: number) {
    this.node.scaleX = this.isFlipX ? -scale : scale;
    this.node.scaleY = scale;
  }

  get isFlipX(): boolean {
    return this.node.scaleX < 0;
  }

  set isFlipX(flip: boolean) {
    this.node.scaleX = Math.abs(this.node.scaleX) * (flip ? -1 : 1);
  }
}
