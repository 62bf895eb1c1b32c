import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import type { ExchangeRowVo } from '#client/module/activity/base/pricedRows';
import { ActView122Item } from '#client/module/activity/events/exchanges/ActView122Item';

/** Up to three goods side by side. */
@RefClass
export class ExchangeShelf extends BaseComponent<readonly ExchangeRowVo[]> {
  override setData(rows: readonly ExchangeRowVo[]): void {
    super.setData(rows);
    this.node.getComponentsInChildren(ActView122Item).forEach((card, place) => {
      const row = rows[place];
      card.node.active = row !== undefined;
      if (row) card.data = row;
    });
  }
}
