/*
 * Lets the player look through a row of looks without changing anything. A subclass supplies
 * `looks`, the cards and the attributes. A tap or `updateView` leads to `updateCurShowByIndex`,
 * which redraws the cards and shows the chosen look.
 */
import { AvatarLO } from '#client/config/lo/AvatarLO';
import type { AttrPair } from '#client/config/lo/shapes';
import { child } from '#client/extension/prefab/child';
import { WardrobePanel } from '#client/module/heroDerma/views/WardrobePanel';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';

/** A wardrobe in which one may only look around. */
export abstract class BookWardrobe<Card> extends WardrobePanel<Card> {
  @child(CommonButtonComponent) accessor operateBtn!: CommonButtonComponent;
  /** The codes of the looks that hang here. */
  protected looks: number[] = [];
  /**
   * This is an index into `looks`, not a code.
   */
  protected chosen = 0;

  protected abstract cardOf(code: number, isSelected: boolean): Card;
  protected abstract attributesOf(code: number): readonly AttrPair[];

  override init(): void {
    super.init();
    this.content.addItemTouchEvent((_node, index) => this.updateCurShowByIndex(index), this);
    this.operateBtn.node.active = false;
  }

  override updateView(): void {
    this.updateCurShowByIndex(this.chosen);
    this.content.scrollToIndex(this.chosen);
  }

  protected updateCurShowByIndex(index: number): void {
    this.chosen = index;
    // The cards are built anew, so that exactly one of them is selected.
    this.content.dataProvider = this.looks.map((code, place) => this.cardOf(code, place === index));
    // The index must lie within `looks`, so a subclass has to fill that list before the view is
    // updated.
    const code = this.looks[index]!;
    this.showLook(AvatarLO.get(code)!, this.attributesOf(code), index === 0);
  }
}
