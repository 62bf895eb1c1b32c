/*
 * Passes the discount text and its colour from the list item's data to lb_discount unchanged, so
 * both have to be ready for display in the data.
 */
import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';

/** A discount over the bar. */
@RefClass
export class ActView342PlayerPbDiscountComponent extends ListItemRenderComponent<{ discountString: string; discountColor: string }> {
  lb_discount(): ChildState {
    return { string: this.data.discountString, color: this.data.discountColor };
  }
}
