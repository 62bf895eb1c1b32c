import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { snakePicture } from '#client/module/gameHall/snake/snakePicture';
import type { Cannon } from '#client/rules/runs/snake/Cannon';
import { Node } from '#engine/Node';

/** How high a shot flies. */
const HEIGHT = 320;

/** Where a shot is on its way, and the ground on which it will come down. */
@RefClass
export class BatterBulletComp extends BaseComponent<Cannon> {
  target!: Node;

  override setData(cannon: Cannon): void {
    super.setData(cannon);
    this.getComponent(GameSprite)!.source = snakePicture('tcs_img_zidan');
  }

  follow(): void {
    const { aim, flown, x, y } = this.data;
    this.node.active = this.target.active = aim !== null;
    if (!aim) return;
    this.target.setPosition(aim.x, aim.y);
    this.target.scale = 1 + 0.5 * (1 - flown);
    const height = (part: number): number => y + 90 + (aim.y - y - 90) * part + 4 * part * (1 - part) * HEIGHT;
    const way = { x: aim.x - x, y: height(flown + 0.01) - height(flown) };
    this.node.setPosition(x + way.x * flown, height(flown));
    // The picture flies upwards.
    this.node.angle = (Math.atan2(way.y, way.x * 0.01) * 180) / Math.PI - 90;
  }
}
