import { ItemLO } from '#client/config/lo/ItemLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { ItemSimpleDetailView, type SimpleDetail } from '#client/module/common/entites/ItemSimpleDetailView';
import { contentsOf } from '#client/rules/items';

/** A box also shows what may be in it. */
@RefClass
export class ItemSimpleDetailView_Box extends ItemSimpleDetailView {
  override updateView(detail: SimpleDetail): void {
    super.updateView(detail);
    this.updateRewardPreView(contentsOf(ItemLO.get(detail.entity.code)).map(([type, code, num]) => ({ type, code, num })));
  }
}
