import type { RewardTriple } from '#client/config/RewardList';
import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import { BTN_COLOR } from '#client/core/constant/screen';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { ActView88 } from '#client/module/activity/acts/ActView88';
import { ActivityDataComponent } from '#client/module/activity/base/ActivityDataComponent';
import type { ExchangeRowVo } from '#client/module/activity/base/pricedRows';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { Node } from '#engine/Node';

const UNREACHED: readonly Status[] = [Status.UNAVAILABLE, Status.UNAVAILABLE_BUY];

/** A kind of small change, and what it still buys. */
@RefClass
export class ActView89Component extends ActivityDataComponent<RewardTriple[]> {
  @child(Node) accessor gp_reward!: Node;
  @child(BaseItem) accessor baseitem!: BaseItem;

  override updateBtn(): void {
    const button = this.btn_operate;
    if (!button) return;
    const { status, ext: [[type, code, num] = [0, 0, 0]] = [] } = this.data;
    const isOver = status === Status.RECEIVED || status === Status.HASBUY;
    button.string = i18n(isOver ? '已兑换' : '兑 换');
    button.color = isOver ? BTN_COLOR.GRAY : BTN_COLOR.YELLOW;
    UIUtils.setGrey(button.node, UNREACHED.includes(status));
    this.baseitem.data = { type, code, num };
  }
}

/** The money changer takes what is left of any festival's money. */
@RefClass
export class ActView89 extends ActView88 {
  override skinName = 'activity/prefabs/views/ActView89';

  /** There are many kinds of money, and each row shows its own. */
  override getDataList(): ExchangeRowVo[] {
    const rows = super.getDataList();
    this._gp_exp.opacity = 0;
    return rows;
  }
}
