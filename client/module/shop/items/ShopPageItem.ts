import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import type { ShopGoods } from '#client/module/shop/ShopGoods';

export type ShopPage = { title: string; goods: readonly ShopGoods[] };

/** A part of the lining, with what hangs there. */
@RefClass
export class ShopPageItem extends ListItemRenderComponent<ShopPage> {
  gp_title(): ChildState {
    return { active: this.data.title !== '' };
  }

  lb_title(): ChildState {
    return { string: this.data.title };
  }

  goods_list(): ChildState {
    return { dataProvider: this.data.goods };
  }
}
