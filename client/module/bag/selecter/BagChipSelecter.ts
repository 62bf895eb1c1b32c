import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import type { List } from '#client/extension/basecore/List';
import { BagSelecter, byColor, itemsOf, pictureOf } from '#client/module/bag/selecter/BagSelecter';
import type { BagEntry } from '#client/module/bag/types/IBagSelecter';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { EPropType_Prop_Enum } from '#client/proxy/proto/PropProto';

/** The chips of heroes. */
export class BagChipSelecter extends BagSelecter {
  readonly desc = '碎片';
  readonly barSource = pictureOf(ResPathUtils.getCommonTexturePath('tab/common_btn_suipian'));
  readonly emptyText = '还没有碎片，招募时常能得到';
  override readonly source = Module.Gashapon;
  override readonly sortScale = 0.8;
  override readonly sorters = [{ data: 'default', sortFunc: byColor }];

  override getAllInfo(): List<BagEntry> {
    return itemsOf((kind) => kind === EPropType_Prop_Enum.EPropTypeChip);
  }

  override showUseBtn(): boolean {
    return false;
  }
}
