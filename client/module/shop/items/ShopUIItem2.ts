import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import type { ShopGoods } from '#client/module/shop/ShopGoods';

/** Goods on the counter: the thing in its frame, with the badge of its discount. */
@RefClass
export class ShopUIItem2 extends ListItemRenderComponent<ShopGoods> {
  gp_baseitem(): ChildState {
    return { data: this.data.entity };
  }

  gp_discount(): ChildState {
    return { active: this.data.isCheaper };
  }

  blb_discount(): ChildState {
    return { string: this.data.discountText };
  }
}
