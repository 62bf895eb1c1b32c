import type { List } from '#client/extension/basecore/List';
import { BOXES } from '#client/module/bag/isDue';
import { BagSelecter, itemsOf, pictureOf } from '#client/module/bag/selecter/BagSelecter';
import type { BagEntry } from '#client/module/bag/types/IBagSelecter';
import { EPropType_Prop_Enum } from '#client/proxy/proto/PropProto';

/** Whatever has no tab of its own. */
export class BagItemSelecter extends BagSelecter {
  readonly desc = '道具';
  readonly barSource = pictureOf('shuzhi/item_backpack');
  readonly emptyText = '口袋空空，去冒险捡点什么吧';

  override getAllInfo(): List<BagEntry> {
    const others = [...BOXES, EPropType_Prop_Enum.EPropTypeChip];
    return itemsOf((kind) => !others.includes(kind));
  }
}
