/*
 * Fills one row of an attribute list with a name and two values, where `first` gives the value as
 * drawn and `best` the one at the last star. Each method returns the state of one child of the
 * row.
 */
import type { AttrPair } from '#client/config/lo/shapes';
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { attrText } from '#client/pieces/item/HeroAttrItemComponent';

/** An attribute that chance may add, when it is drawn and at its last star. */
@RefClass
export class HandBookMagicAttrComp extends ListItemRenderComponent<{ first: AttrPair; best: AttrPair }> {
  attrName(): ChildState {
    return { string: GeneralConfig.getAttrName(this.data.first[0]) };
  }

  attrValue(): ChildState {
    return { string: attrText(...this.data.first, '+') };
  }

  /**
   * Only the value comes from `best`. The name on the row is read from `first`, so both pairs must
   * be of the same attribute.
   */
  attrMax(): ChildState {
    return { string: i18n`最高${attrText(...this.data.best, '+')}` };
  }
}
