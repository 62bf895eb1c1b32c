import { TaskLO } from '#client/config/lo/TaskLO';
import type { Task_Task_S2C } from '#client/proxy/proto/TaskProto';

/** A task of the player. */
export type TaskVo = Omit<Task_Task_S2C, 'isDelay' | 'index'> & { config: TaskLO; target: number; index?: number };

export type TaskItemVo = {
  taskVo: TaskVo;
  /** The reward shows as an item, and the points beside it. */
  isShowBaseItem: boolean;
};

export function taskVoOf(record: Task_Task_S2C): TaskVo {
  const config = TaskLO.get(record.code)!;
  return { ...record, config, target: config.target!.at(-1)! };
}
