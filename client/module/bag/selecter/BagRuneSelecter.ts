import type { List } from '#client/extension/basecore/List';
import { BagSelecter, gearOf, pictureOf } from '#client/module/bag/selecter/BagSelecter';
import { BAG_ITEM_TYPE, type BagEntry } from '#client/module/bag/types/IBagSelecter';
import { runeAttributeRows } from '#client/module/rune/items/RuneShowItemComp';
import { RuneModule } from '#client/module/rune/RuneModule';
import type { AttrRow } from '#client/pieces/item/HeroAttrItemComponent';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';

/** Runes, also those that heroes wear. */
export class BagRuneSelecter extends BagSelecter {
  readonly desc = '符文';
  readonly barSource = pictureOf('shuzhi/item_diya-lamp');
  readonly emptyText = '还没有符文，往前走就会捡到';
  override readonly itemType = BAG_ITEM_TYPE.RUNE;

  override getAllInfo(): List<BagEntry> {
    return gearOf(EEntityType_Common_Enum.EEntityTypeRune, RuneModule.Ins.runeList);
  }

  override showUseBtn(): boolean {
    return false;
  }

  override attributesOf({ code }: BagEntry): AttrRow[] {
    return runeAttributeRows(code);
  }
}
