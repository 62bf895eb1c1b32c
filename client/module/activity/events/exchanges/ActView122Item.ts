import { ItemLO } from '#client/config/lo/ItemLO';
import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import { BTN_COLOR } from '#client/core/constant/screen';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child, optionalChild } from '#client/extension/prefab/child';
import { UIUtils } from '#client/extension/utils/UIUtils';
import type { ExchangeRowVo } from '#client/module/activity/base/pricedRows';
import { hasDress } from '#client/module/activity/events/exchanges/hasDress';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import { dressIn } from '#client/rules/items';
import { Node } from '#engine/Node';

/** Where a button's words stand; without a price they have its middle. */
const BESIDE_PRICE = 44;

/** Something that an exchange offers, on its shelf. */
@RefClass
export class ActView122Item extends BaseComponent<ExchangeRowVo> {
  @child(BaseItem) accessor baseItemNode!: BaseItem;
  /** Behind the best one. */
  @child(Node) accessor gp_effect!: Node;
  @child(Node) accessor gp_discount!: Node;
  @child(GameLabel) accessor lab_name!: GameLabel;
  @optionalChild(GameLabel) accessor limitLb: GameLabel | null = null;
  @child(ColorCostBtnComponent) accessor node_purchase!: ColorCostBtnComponent;

  protected override onLoad(): void {
    this.node_purchase.onTap(() => this.data.btnFunc?.(this.data));
  }

  override setData(row: ExchangeRowVo): void {
    super.setData(row);
    const { status, rewards: [[type, code, num] = [0, 0, 0]], ext: costs = [], key, max } = row;
    this.baseItemNode.data = { type, code, num };
    const loader = EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code);
    this.lab_name.string = loader?.name ?? '';
    this.gp_discount.active = false;
    this.gp_effect.active = type === Entity.EEntityTypeItem && dressIn(ItemLO.get(code)) !== null;
    const button = this.node_purchase;
    const isSold = status === Status.HASBUY;
    const [cost] = costs;
    const hasPrice = status === Status.CANBUY && cost !== undefined;
    button.cost = hasPrice ? { type: cost[0], code: cost[1], num: cost[2] } : null;
    if (button.label) button.label.node.x = hasPrice ? BESIDE_PRICE : 0;
    button.string = isSold ? i18n('已兑换') : i18n(status === Status.AVAILABLE ? '领 取' : '兑 换');
    button.color = isSold ? BTN_COLOR.GRAY : status === Status.AVAILABLE ? BTN_COLOR.GREEN : BTN_COLOR.YELLOW;
    if (this.limitLb) this.limitLb.string = i18n`限购:${key ?? 0}/${max ?? 0}`;
    UIUtils.setGrey(this.node, hasDress([type, code, num]));
  }
}

/** Its twin in the stores of the street and of the beach. */
@RefClass
export class ActView2122ItemCom extends ActView122Item {}
