import type { List } from '#client/extension/basecore/List';
import { BOXES } from '#client/module/bag/isDue';
import { BagSelecter, itemsOf, pictureOf } from '#client/module/bag/selecter/BagSelecter';
import type { BagEntry } from '#client/module/bag/types/IBagSelecter';

/** Boxes that want to be opened. */
export class BagGiftSelecter extends BagSelecter {
  readonly desc = '礼包';
  readonly barSource = pictureOf('shuzhi/item_wrapped-gift');
  readonly emptyText = '还没有礼包，路上常有惊喜箱';

  override getAllInfo(): List<BagEntry> {
    return itemsOf((kind) => BOXES.includes(kind));
  }
}
