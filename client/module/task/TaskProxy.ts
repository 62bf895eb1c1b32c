import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { TaskModule } from '#client/module/task/TaskModule';
import { TaskDefine } from '#client/proxy/define/TaskDefine';
import type * as Proto from '#client/proxy/proto/TaskProto';
import { TaskType_Task_Enum as List, type Task_Task_S2C } from '#client/proxy/proto/TaskProto';

/** Tasks, achievements, and the boxes that their points open. */
@RefClass
export class TaskProxy extends BaseProxy(TaskDefine) {
  static get Ins() {
    return single(this);
  }

  GetDailyTaskRResponse({ info, tasks }: Proto.GetDailyTaskR_Task_S2C): void {
    TaskModule.Ins.updateActivity(List.Daily, info);
    TaskModule.Ins.updateTasks(List.Daily, tasks);
  }

  GetWeekTaskRResponse({ info, tasks }: Proto.GetWeekTaskR_Task_S2C): void {
    TaskModule.Ins.updateActivity(List.Week, info);
    TaskModule.Ins.updateTasks(List.Week, tasks);
  }

  GetSecondAchievementTaskRResponse({ info, tasks }: Proto.GetSecondAchievementTaskR_Task_S2C): void {
    TaskModule.Ins.updateAchievementInfo(info);
    TaskModule.Ins.updateTasks(List.SecondAchievement, tasks);
  }

  GetTaskModuleInfoRResponse({ type, tasks }: Proto.GetTaskModuleInfoR_Task_S2C): void {
    TaskModule.Ins.updateTasks(type, tasks);
  }

  ReplaceFishTaskRResponse({ tasks, clientCost }: Proto.ReplaceFishTaskR_Task_S2C): void {
    EntityDataParser.Ins.handleClientRewardAndCost(null, clientCost);
    TaskModule.Ins.updateTasks(List.FishDaily, tasks);
  }

  GetTaskRewardRResponse(reply: Proto.GetTaskRewardR_Task_S2C): void {
    rewarded(reply);
  }

  GetTaskAllRewardRResponse(reply: Proto.GetTaskAllRewardR_Task_S2C): void {
    rewarded(reply);
    TaskModule.Ins.takeReached(reply.type);
  }

  ReceieveDailyTaskBoxRewardRResponse({ info, clientReward }: Proto.ReceieveDailyTaskBoxRewardR_Task_S2C): void {
    TaskModule.Ins.updateActivity(List.Daily, info);
    EntityDataParser.Ins.handleClientRewardAndCost(clientReward, null);
  }

  ReceieveWeekTaskBoxRewardRResponse({ info, clientReward }: Proto.ReceieveWeekTaskBoxRewardR_Task_S2C): void {
    TaskModule.Ins.updateActivity(List.Week, info);
    EntityDataParser.Ins.handleClientRewardAndCost(clientReward, null);
  }

  GetSecondAchievementLevelRewardRResponse({ info, clientReward }: Proto.GetSecondAchievementLevelRewardR_Task_S2C): void {
    TaskModule.Ins.updateAchievementInfo(info);
    EntityDataParser.Ins.handleClientRewardAndCost(clientReward, null);
  }

  TaskPPush({ tasks }: Proto.TaskP_Task_S2C): void {
    TaskModule.Ins.updateProgress(tasks);
  }

  DailyTaskPPush({ info }: Proto.DailyTaskP_Task_S2C): void {
    TaskModule.Ins.updateActivity(List.Daily, info);
  }

  WeekTaskPPush({ info }: Proto.WeekTaskP_Task_S2C): void {
    TaskModule.Ins.updateActivity(List.Week, info);
  }

  SecondAchievementTaskPPush({ info }: Proto.SecondAchievementTaskP_Task_S2C): void {
    TaskModule.Ins.updateAchievementInfo(info);
  }
}

function rewarded(
  { type, tasks, clientReward }: { type: List; tasks: Iterable<Task_Task_S2C>; clientReward: Proto.GetTaskRewardR_Task_S2C['clientReward'] },
): void {
  TaskModule.Ins.updateTasks(type, tasks);
  EntityDataParser.Ins.handleClientRewardAndCost(clientReward, null);
}
