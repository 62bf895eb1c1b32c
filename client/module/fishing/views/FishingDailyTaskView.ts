import { TimerManager } from '#client/core/manager/TimerManager';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { BagModule } from '#client/module/bag/BagModule';
import { ResourceBarComponent } from '#client/module/common/items/ResourceBarComponent';
import { TimerComponent } from '#client/module/common/items/TimerComponent';
import { FishingDailyTaskRenderComponent, replacementCosts } from '#client/module/fishing/items/FishingDailyTaskRenderComponent';
import { WalletModule } from '#client/module/recharge/WalletModule';
import { TaskModule, TaskModuleEventType } from '#client/module/task/TaskModule';
import type { TaskVo } from '#client/module/task/TaskVo';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';

/** The board on the pier, where the town pins up what it would like to have. */
@RefClass
export class FishingDailyTaskView extends BasePanel {
  override skinName = 'fishing/prefabs/fishingDailyView';
  @child(ScrollerListComponent, 'list_order') accessor content!: ScrollerListComponent<TaskVo>;
  @child(TimerComponent) accessor lb_countDown!: TimerComponent;
  @child(ResourceBarComponent) accessor resourceBar!: ResourceBarComponent;
  readonly #cost = replacementCosts()[0];

  override init(): void {
    this.content.setItemComponent(FishingDailyTaskRenderComponent);
  }

  override addEvents(): void {
    this.needs.listen(TaskModule.Ins, TaskModuleEventType.FishingDailyTaskInfoUpdate, this._taskUpdate);
    const [type = 0, code = 0] = this.#cost ?? [];
    if (type === Entity.EEntityTypeMoney) this.needs.listen(WalletModule.Ins, code, this._updateMoney);
    this.needs.add(BagModule.Ins.addItemListen(code, this._updateMoney, this));
  }

  override initRunData(): void {
    this.lb_countDown.setLeftTime(TimerManager.Ins.getLeftTime([23, 59, 59]), () => {}, this);
    this._updateMoney();
  }

  override updateView(): void {
    this.content.dataProvider = TaskModule.Ins.getFishingDailyTask();
  }

  _taskUpdate(): void {
    this.updateView();
  }

  _updateMoney(): void {
    const [type = 0, code = 0] = this.#cost ?? [];
    this.resourceBar.data = { data: [[type, code, true]] };
  }
}
