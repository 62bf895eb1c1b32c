import { RefClass } from '#client/extension/basecore/RefDecorator';
import { ActivityTaskView } from '#client/module/task/views/ActivityTaskView';
import { TaskType_Task_Enum } from '#client/proxy/proto/TaskProto';

/** Whoever is busy today lights the lamps of the street. */
@RefClass
export class DailyTaskView extends ActivityTaskView {
  override skinName = 'task/prefabs/dailyTaskView';
  override readonly list = TaskType_Task_Enum.Daily;
}
