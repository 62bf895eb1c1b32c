import { COLOR_2_FONT_COLOR } from '#client/core/constant/quality';
import { BaseItemType } from '#client/core/constant/screen';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { WalletModule } from '#client/module/recharge/WalletModule';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { Node } from '#engine/Node';

const CELLS = [
  ['base_item1', Currency.EPropertyTypeDiamond, 'shuzhi/common_icon_dianquan1'],
  ['base_item2', Currency.EPropertyTypeDiamond2, 'shuzhi/common_icon_dianquan'],
] as const;

/** How many diamonds of each kind the player has. */
@RefClass
export class RechargeDetailView extends BasePanel {
  override skinName = 'recharge/prefabs/RechargeDetailView';
  @child(Node) accessor base_item1!: Node;
  @child(Node) accessor base_item2!: Node;

  override addEvents(): void {
    for (const [, currency] of CELLS) this.needs.listen(WalletModule.Ins, currency, this.updateView);
  }

  override updateView(): void {
    for (const [name, code, icon] of CELLS) {
      const cell = this[name];
      const loader = EntityDataLoader.Ins.getDataLoaderByTypeCode(EEntityType_Common_Enum.EEntityTypeMoney, code);
      const item = cell.find('item')!.getComponent(BaseItem)!;
      const drawn = loader?.getItemRenderData(BaseItemType.Plus) ?? null;
      if (drawn) drawn.icon = icon;
      item.renderData = drawn;
      const label = cell.find('lb_name')!.getComponent(GameLabel)!;
      label.string = loader?.name ?? '';
      label.color = COLOR_2_FONT_COLOR[loader?.color ?? 0] ?? label.color;
      cell.find('lb_num')!.getComponent(GameLabel)!.string = String(WalletModule.Ins.getCurrency(code));
    }
  }
}
