import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { optionalChild } from '#client/extension/prefab/child';
import { Node } from '#engine/Node';

const BEATS = 5;

/** A part of a place on the way: where a bird flies, its wing beats; what waits there says the lamp. */
@RefClass
export class ActView348ItemComp extends BaseComponent<{ isSeen: boolean; lamp: string }> {
  @optionalChild(GameSprite) accessor img_lamp: GameSprite | null = null;
  @optionalChild(Node) accessor wing: Node | null = null;
  #seconds = Math.random() * BEATS;

  override setData(data: { isSeen: boolean; lamp: string }): void {
    super.setData(data);
    this.node.active = data.isSeen;
    if (this.img_lamp && data.lamp) this.img_lamp.source = data.lamp;
  }

  protected override update(seconds: number): void {
    this.#seconds += seconds;
    if (this.wing) this.wing.angle = 14 * Math.sin(this.#seconds * BEATS);
  }
}
