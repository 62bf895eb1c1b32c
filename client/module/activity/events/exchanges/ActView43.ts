import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { RoleSpine } from '#client/extension/display/RoleSpine';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { ActivityBasePanel } from '#client/module/activity/base/ActivityBasePanel';
import type { ExchangeRowVo } from '#client/module/activity/base/pricedRows';
import { Stall } from '#client/module/activity/events/exchanges/Stall';
import { ResourceBarComponent } from '#client/module/common/items/ResourceBarComponent';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import type { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';

/** On one shelf. */
const COLUMNS = 3;

/** The festival's envoy has moored his boat, and opens it. */
@RefClass
export class ActView43 extends ActivityBasePanel<Activity.LanternFestivalEnvoy> {
  override skinName = 'activity/prefabs/views/ActView43';
  @child(ScrollerListComponent) accessor list_items!: ScrollerListComponent<readonly ExchangeRowVo[]>;
  @child(ResourceBarComponent) accessor resourceBar!: ResourceBarComponent;
  @child(RoleSpine) accessor star!: RoleSpine;
  @child(GameLabel) accessor lb_star!: GameLabel;
  @child(GameLabel) accessor lb_title!: GameLabel;
  @child(GameLabel) accessor _lb_time!: GameLabel;
  @child(Node) accessor gp_today!: Node;
  @child(GameLabel) accessor lb_today!: GameLabel;
  @child(commonProgressBar) accessor bar_today!: commonProgressBar;
  @child(GameLabel) accessor lb_progress!: GameLabel;
  #stall!: Stall;

  override init(): void {
    this.#stall = new Stall(this, (values) => this.operate(values));
    onTap(this.gp_today, () => this.#stall.goToTasks());
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    this.updateInfo();
    this.decorateTitle(this.lb_title);
    this.decorateTimer(this._lb_time);
  }

  getDataList(): ExchangeRowVo[] {
    return this.#stall.rows();
  }

  updateInfo(): void {
    const rows = this.getDataList();
    const lines = Array.from({ length: Math.ceil(rows.length / COLUMNS) }, (_, line) => rows.slice(line * COLUMNS, (line + 1) * COLUMNS));
    this.list_items.replaceAll(lines);
    this.#stall.show();
  }
}
