import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { RoleSpine } from '#client/extension/display/RoleSpine';
import { child } from '#client/extension/prefab/child';
import { ActCommonListPanel } from '#client/module/activity/base/ActCommonListPanel';
import type { ExchangeRowVo } from '#client/module/activity/base/pricedRows';
import { Stall } from '#client/module/activity/events/exchanges/Stall';
import { ResourceBarComponent } from '#client/module/common/items/ResourceBarComponent';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import type { CodesOf, PricedGift } from '#client/rules/activityContents';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';

/** The market of the street festival. */
@RefClass
export class ActView28 extends ActCommonListPanel<CodesOf<PricedGift[]>> {
  override skinName = 'activity/prefabs/views/ActView28';
  @child(ResourceBarComponent) accessor resourceBar!: ResourceBarComponent;
  @child(RoleSpine) accessor star!: RoleSpine;
  @child(GameLabel) accessor lb_star!: GameLabel;
  @child(Node) accessor gp_today!: Node;
  @child(GameLabel) accessor lb_today!: GameLabel;
  @child(commonProgressBar) accessor bar_today!: commonProgressBar;
  @child(GameLabel) accessor lb_progress!: GameLabel;
  #stall!: Stall;

  override init(): void {
    this.#stall = new Stall(this, (values) => this.operate(values));
    onTap(this.gp_today, () => this.#stall.goToTasks());
  }

  override getDataList(): readonly ExchangeRowVo[] {
    return this.#stall.rows();
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    this.#stall.show();
  }

  /** The shelves have their own height. */
  protected override fitList(): void {}
}

/** The one at the beach. */
@RefClass
export class ActView2122 extends ActView28 {
  override skinName = 'activity/prefabs/views/ActView2122';
}
