import { Mathf } from '#client/extension/basecore/Mathf';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';

/** A ring that fills clockwise from the top: its child "bar" is a radial sprite. */
@RefClass
export class CircleProgressBar extends BaseComponent {
  @child(GameSprite) accessor bar!: GameSprite;

  init(curValue: number, maxValue: number): void {
    this.bar.fillRange = maxValue > 0 ? -Mathf.clamp(curValue / maxValue, 0, 1) : 0;
  }
}
