import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSprite } from '#client/extension/display/GameSprite';
import { child } from '#client/extension/prefab/child';
import { HeroUpgradeAttrItem, type BeforeAndAfter } from '#client/module/hero/items/HeroUpgradeAttrItem';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

const OLD = { face: 'resources/ui/kit/btn_small_dark', ink: '#C9BEDC' };
const NEW = { face: 'resources/ui/kit/btn_small_yellow', ink: '#FFFFFF' };
const [CLOSES, OPENS] = [0.09, 0.16];

/** The new value stands on a board that shows the old one first, and turns over. */
@RefClass
export class TurningAttrItem extends HeroUpgradeAttrItem {
  @child(Node) accessor board!: Node;
  @child(GameSprite) accessor board_face!: GameSprite;
  #after = '';

  override setData(row: BeforeAndAfter): void {
    super.setData(row);
    this.#after = this.rightAttr.string;
    stopTweens(this.board);
    this.board.scaleY = 1;
    this.#show(this.leftAttr.string, OLD);
  }

  /** What stays the same rests. */
  turnOver(delay: number): void {
    if (this.#after === this.leftAttr.string) return;
    tween(this.board)
      .delay(delay)
      .to(CLOSES, { scaleY: 0 }, easing.quadIn)
      .call(() => this.#show(this.#after, NEW))
      .to(OPENS, { scaleY: 1 }, easing.backOut)
      .start();
  }

  #show(text: string, { face, ink }: typeof OLD): void {
    this.board_face.source = face;
    this.rightAttr.string = text;
    this.rightAttr.color = ink;
  }
}
