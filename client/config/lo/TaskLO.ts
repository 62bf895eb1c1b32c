import { int, json, langText, rewardList, string } from '#client/config/columns';
import { Table } from '#client/config/Table';

export class TaskLO extends Table('code', {
  code: int,
  /** `TaskType_Task_Enum` */
  type: int,
  /** `TaskSubType_Task_Enum` */
  subType: int,
  level: int,
  /** The last number is the goal; those before it narrow down what counts. */
  target: json<number[]>(),
  /** First the thing, then the points. */
  rewards: rewardList,
  icon: string,
  title: langText,
  name: langText,
  desc: langText,
  progress: int,
  jumpModule: int,
  jumpModuleParams: string,
  isInit: int,
  /** 1 = what was done before the task counts too. */
  isNow: int,
  map: string,
  targetTimes: int,
  isAuto: int,
  battleType: int,
  star: string,
}) {}
