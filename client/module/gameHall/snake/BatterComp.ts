import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { snakePicture } from '#client/module/gameHall/snake/snakePicture';
import type { Cannon } from '#client/rules/runs/snake/Cannon';
import type { Point } from '#client/rules/runs/snake/Snake';

/** A mortar for fireworks: it leans to where it shoots. */
@RefClass
export class BatterComp extends BaseComponent<Cannon> {
  override setData(cannon: Cannon): void {
    super.setData(cannon);
    this.getComponent(GameSprite)!.source = snakePicture('tcs_img_paotai');
    this.node.setPosition(cannon.x, cannon.y);
  }

  follow(head: Point): void {
    const { x, aim } = this.data;
    const lean = Math.max(-1, Math.min(1, (x - (aim ?? head).x) / 400));
    this.node.angle += (lean * 16 - this.node.angle) * 0.1;
  }
}
