import type { List } from '#client/extension/basecore/List';
import { BagSelecter, gearOf, pictureOf } from '#client/module/bag/selecter/BagSelecter';
import { BAG_ITEM_TYPE, type BagEntry } from '#client/module/bag/types/IBagSelecter';
import { MagicalModule } from '#client/module/magical/MagicalModule';
import { growthOf } from '#client/module/magical/types/Magical';
import type { AttrRow } from '#client/pieces/item/HeroAttrItemComponent';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { magicalAttributes } from '#client/rules/magical';

/** Magicals, and what feeds them. */
export class BagMagicalSelecter extends BagSelecter {
  readonly desc = '神器';
  readonly barSource = pictureOf('shuzhi/item_crystal-ball');
  readonly emptyText = '还没有神器，攒够残片就能拼一件';
  override readonly itemType = BAG_ITEM_TYPE.MAGICAL;

  override getAllInfo(): List<BagEntry> {
    return gearOf(EEntityType_Common_Enum.EEntityTypeMagical, MagicalModule.Ins.uuid2MagicalMap.getValues());
  }

  override attributesOf({ originData }: BagEntry): AttrRow[] {
    return Object.entries(magicalAttributes(growthOf(originData))).map(([type, value]) => ({ type: Number(type), value, valuePrefix: '+' }));
  }
}
