import { RefClass } from '#client/extension/basecore/RefDecorator';
import { ActivityTaskView } from '#client/module/task/views/ActivityTaskView';
import { TaskType_Task_Enum } from '#client/proxy/proto/TaskProto';

/** The same street on a summer evening, with a week's work before its lamps burn. */
@RefClass
export class WeeklyTaskView extends ActivityTaskView {
  override skinName = 'task/prefabs/weeklyTaskView';
  override readonly list = TaskType_Task_Enum.Week;
}
