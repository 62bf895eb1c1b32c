import { GameLabel } from '#client/extension/display/GameLabel';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { DailyTaskRewardBoxComp } from '#client/module/task/items/DailyTaskRewardBoxComp';
import { TaskModule, TaskModuleEventType, type ActivityList } from '#client/module/task/TaskModule';
import type { TaskItemVo } from '#client/module/task/TaskVo';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { Node } from '#engine/Node';
import { tween } from '#engine/tween';

/** Tasks whose points light the lamps of a street, each with a present in it. */
export abstract class ActivityTaskView extends BaseView {
  abstract readonly list: ActivityList;
  @child(ScrollerListComponent) accessor list_task!: ScrollerListComponent<TaskItemVo>;
  @child(GameLabel) accessor lb_points!: GameLabel;
  @child(CommonButtonComponent) accessor btn_all!: CommonButtonComponent;
  @child(Node) accessor cable!: Node;
  @child(Node) accessor wheel!: Node;
  @child(DailyTaskRewardBoxComp) accessor reward_box_01!: DailyTaskRewardBoxComp;
  @child(DailyTaskRewardBoxComp) accessor reward_box_02!: DailyTaskRewardBoxComp;
  @child(DailyTaskRewardBoxComp) accessor reward_box_03!: DailyTaskRewardBoxComp;
  @child(DailyTaskRewardBoxComp) accessor reward_box_04!: DailyTaskRewardBoxComp;
  @child(DailyTaskRewardBoxComp) accessor reward_box_05!: DailyTaskRewardBoxComp;

  override initRunData(): void {
    const turning = tween(this.wheel).by(3, { angle: -360 }).repeat(Infinity).start();
    this.needs.add(() => turning.stop());
  }

  override addEvents(): void {
    this.needs.tap(this.btn_all, () => TaskModule.Ins.takeAll());
    this.needs.listen(TaskModule.Ins, TaskModuleEventType.TaskInfoUpdate, this.updateView);
  }

  override updateView(): void {
    const tasks = TaskModule.Ins.getTasks(this.list);
    const boxes = TaskModule.Ins.getBoxes(this.list);
    const points = TaskModule.Ins.getActivity(this.list)?.points ?? 0;
    this.lb_points.string = String(points);
    this.list_task.dataProvider = tasks.map((taskVo) => ({ taskVo, isShowBaseItem: true }));
    this.btn_all.node.active = TaskModule.Ins.isSomethingDue(this.list);
    const lamps = [this.reward_box_01, this.reward_box_02, this.reward_box_03, this.reward_box_04, this.reward_box_05];
    for (const [index, lamp] of lamps.entries()) lamp.data = { ...boxes[index]!, open: (id) => TaskModule.Ins.openBox(this.list, id) };
    // The light runs from lamp to lamp.
    this.cable.width = (this.reward_box_05.node.x - this.cable.x) * Math.min(1, points / boxes.at(-1)!.row.points);
  }
}
