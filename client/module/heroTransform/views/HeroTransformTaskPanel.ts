import { RefClass } from '#client/extension/basecore/RefDecorator';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { HeroTransformTaskPanelItem } from '#client/module/heroTransform/items/HeroTransformTaskPanelItem';
import { TransformHeroProxy } from '#client/module/heroTransform/TransformHeroProxy';
import { TaskModule, TaskModuleEventType } from '#client/module/task/TaskModule';
import type { TaskVo } from '#client/module/task/TaskVo';
import { TaskType_Task_Enum } from '#client/proxy/proto/TaskProto';

/** How to earn batteries for the cabin. */
@RefClass
export class HeroTransformTaskPanel extends BasePanel {
  override skinName = 'heroTransform/prefabs/heroTransformTaskPanel';
  @child(ScrollerListComponent) accessor tasks!: ScrollerListComponent<TaskVo>;

  override init(): void {
    this.tasks.setItemComponent(HeroTransformTaskPanelItem);
  }

  override addEvents(): void {
    this.needs.listen(TaskModule.Ins, TaskModuleEventType.TaskInfoUpdate, this.#show);
  }

  /** They come with the heroes' records, and may have gone on since. */
  override updateView(): void {
    this.#show();
    TransformHeroProxy.Ins.GetTransformHeroInfoRequest();
  }

  #show(): void {
    this.tasks.replaceAll(TaskModule.Ins.getTasks(TaskType_Task_Enum.HeroTransform));
  }
}
