/*
 * Draws a rune as the parent class does, but with the word for choosing on its button.
 */
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { RuneShowItemComp } from '#client/module/rune/items/RuneShowItemComp';

/** A rune for the vat. */
@RefClass
export class ActView338RuneShowItemComp extends RuneShowItemComp {
  /**
   * The parent goes first, so that its own label can't replace this one.
   */
  override updateItem(): void {
    super.updateItem();
    this.btn_Node.string = i18n('选 择');
  }
}
