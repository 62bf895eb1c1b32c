import type { AttrRow } from '#client/component/ui/item/HeroAttrItemComponent';
import { RuneDataLoader } from '#client/core/entity/loaders/RuneDataLoader';
import { List } from '#client/extension/basecore/List';
import { BagSelecter, pictureOf } from '#client/module/bag/selecter/BagSelecter';
import { BAG_ITEM_TYPE, type BagEntry } from '#client/module/bag/types/IBagSelecter';
import { runeAttributeRows } from '#client/module/rune/items/RuneShowItemComp';
import { RuneModule } from '#client/module/rune/RuneModule';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';

/** Runes, also those that heroes wear. */
export class BagRuneSelecter extends BagSelecter {
  readonly desc = '符文';
  readonly barSource = pictureOf('shuzhi/item_diya-lamp');
  readonly emptyText = '还没有符文，往前走就会捡到';
  override readonly itemType = BAG_ITEM_TYPE.RUNE;

  override getAllInfo(): List<BagEntry> {
    return List.fromValues(RuneModule.Ins.runeList.map((rune) => {
      const loader = new RuneDataLoader();
      loader.init({ type: EEntityType_Common_Enum.EEntityTypeRune, code: rune.code, num: rune.num, uuid: rune.uuid, originData: rune });
      return loader;
    }));
  }

  override showUseBtn(): boolean {
    return false;
  }

  override attributesOf({ code }: BagEntry): AttrRow[] {
    return runeAttributeRows(code);
  }
}
