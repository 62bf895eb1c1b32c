import { GameLabel } from '#client/extension/display/GameLabel';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { ActivityBasePanel } from '#client/module/activity/base/ActivityBasePanel';
import type { ActivityRow } from '#client/module/activity/base/ActivityRow';
import { Node } from '#engine/Node';

/** Of the list: a row with its gap, the room above and below all, how high it may be, and is while it is empty. */
const [ROW, RIMS, MOST, EMPTY] = [132, 4, 800, 400];

/** An activity that is a list, as a pop-up: see `ActCommonListView`. */
export abstract class ActCommonListPanel<Code extends number = number> extends ActivityBasePanel<Code> {
  override skinName = 'activity/prefabs/views/ActCommonListPanel';
  @child(ScrollerListComponent) accessor _list!: ScrollerListComponent<ActivityRow>;
  @child(GameLabel) accessor lb_title!: GameLabel;
  @child(GameLabel) accessor _lb_time!: GameLabel;
  @child(Node) accessor _timeNode!: Node;

  getDataList(): readonly ActivityRow[] {
    return [];
  }

  onBtnTap(_row: ActivityRow): void {}

  protected fitList(rows: number): void {
    this._list.node.height = rows ? Math.min(MOST, rows * ROW + RIMS) : EMPTY;
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    const rows = this.getDataList();
    this.fitList(rows.length);
    this._list.replaceAll(rows);
    this.decorateTitle(this.lb_title);
    this._timeNode.active = (this.info?.endDt ?? 0) > 0;
    if (this._timeNode.active) this.decorateTimer(this._lb_time);
  }
}
