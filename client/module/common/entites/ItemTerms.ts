import { ItemLO } from '#client/config/lo/ItemLO';
import { ShopLO } from '#client/config/lo/ShopLO';
import type { BaseEntityDataLoader } from '#client/core/entity/BaseEntityDataLoader';
import { ItemDataLoader } from '#client/core/entity/loaders/ItemDataLoader';
import { TimerManager } from '#client/core/manager/TimerManager';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { EventSubView } from '#client/extension/ui/SubView';
import { CommonIconWithNumComponent } from '#client/module/common/items/CommonIconWithNumComponent';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { EPropertyType_Property_Enum } from '#client/proxy/proto/PropertyProto';
import { EPropType_Prop_Enum } from '#client/proxy/proto/PropProto';
import { Node } from '#engine/Node';

/** Until when a thing is good, how many the shop sells, and what the bag pays for it. */
export class ItemTerms extends EventSubView {
  @child(GameLabel) accessor lb_dt!: GameLabel;
  @child(Node) accessor gp_limit!: Node;
  @child(GameLabel) accessor lb_limit!: GameLabel;
  @child(Node) accessor gp_tips!: Node;
  @child(Node) accessor gp_sell_reward!: Node;
  @child(CommonIconWithNumComponent) accessor res_item!: CommonIconWithNumComponent;

  show(entity: BaseEntityDataLoader): void {
    const item = entity.type === EEntityType_Common_Enum.EEntityTypeItem ? ItemLO.get(entity.code) : null;
    const expiry = entity instanceof ItemDataLoader ? entity.expiredDt : 0;
    const limit = ShopLO.get(item?.goodsId ?? 0)?.limit ?? 0;
    const price = item?.price ?? 0;
    this.lb_dt.node.active = expiry > 0;
    this.lb_dt.string = i18n`有效期：${TimerManager.Ins.getFormatBySecond4(expiry)}`;
    this.gp_limit.active = limit > 0;
    this.lb_limit.string = i18n`商店限购：${limit}`;
    this.gp_tips.active = item?.type === EPropType_Prop_Enum.EPropTypeExchangeActivityItem;
    this.gp_sell_reward.active = price > 0;
    this.res_item.data = [EEntityType_Common_Enum.EEntityTypeMoney, EPropertyType_Property_Enum.EPropertyTypeGold, price];
  }
}
