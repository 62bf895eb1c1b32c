import { DailyTaskBoxRewardLO } from '#client/config/lo/DailyTaskBoxRewardLO';
import type { TaskLO } from '#client/config/lo/TaskLO';
import { WeekTaskBoxRewardLO } from '#client/config/lo/WeekTaskBoxRewardLO';
import { CommonModuleEventType } from '#client/core/constant/moduleEvents';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { single } from '#client/extension/basecore/Single';
import { BaseModule } from '#client/extension/module/BaseModule';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { Json } from '#client/extension/stream/Json';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { CommonModule } from '#client/module/common/CommonModule';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { achievementNews, type TaskAchievePopInfoVo } from '#client/module/task/achievementNews';
import { TaskProxy } from '#client/module/task/TaskProxy';
import { taskVoOf, type TaskVo } from '#client/module/task/TaskVo';
import type { TaskViewType } from '#client/module/task/views/TaskView';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import {
  TaskType_Task_Enum as List,
  type DailyTask_Task_S2C,
  type SecondAchievementTask_Task_S2C,
  type Task_Task_S2C,
  type WeekTask_Task_S2C,
} from '#client/proxy/proto/TaskProto';

export enum TaskModuleEventType {
  TaskInfoUpdate,
  /** The town has ordered other fish, or has got some. */
  FishingDailyTaskInfoUpdate,
}

/** The points of a day or a week, and the boxes that they open. */
type Activity = DailyTask_Task_S2C | WeekTask_Task_S2C;
export type ActivityList = List.Daily | List.Week;

const boxesOf = (list: ActivityList): DailyTaskBoxRewardLO[] => (list === List.Daily ? DailyTaskBoxRewardLO : WeekTaskBoxRewardLO).store.getValues();
const NOTICES = { [List.Daily]: NoticeType.Task_Daily, [List.Week]: NoticeType.Task_Weekly, [List.SecondAchievement]: NoticeType.Task_SecondAchievemen };
/** Owners of the requests for what the points of each list open. */
const REACHED = { [List.Daily]: {}, [List.Week]: {}, [List.SecondAchievement]: {} };

/** What the player can do today, this week, and on his way. */
@MVCRegister
export class TaskModule extends BaseModule<{ [TaskModuleEventType.TaskInfoUpdate]: []; [TaskModuleEventType.FishingDailyTaskInfoUpdate]: [] }> {
  static get Ins() {
    return single(this);
  }

  readonly #tasks = new Map<number, TaskVo>();
  readonly #activities = new Map<List, Activity>();
  /** Of achievements, until the home screen tells them. */
  readonly news: TaskAchievePopInfoVo[] = [];
  private _secAchInfo: SecondAchievementTask_Task_S2C | null = null;

  override onEnterGame(): void {
    for (const [list, id] of Object.entries(NOTICES)) NoticeMgr.Ins.registerCB(id, () => this.isSomethingDue(Number(list)), this, Module.Task);
    NoticeMgr.Ins.setChildType(NoticeType.Task_Main, Object.values(NOTICES));
    this.needs.add(JumpMgr.Ins.addModuleJumpConfig(Module.Task, openTasks));
    this.needs.listen(CommonModule.Ins, CommonModuleEventType.UnlockTypeUpdate, this.#ask);
    this.#ask();
  }

  override onUpdateData(): void {
    this.#ask();
  }

  override onExitGame(): void {
    this.#tasks.clear();
    this.#activities.clear();
    this._secAchInfo = null;
    this.news.length = 0;
  }

  /** What has opened may bring tasks. */
  #ask(): void {
    TaskProxy.Ins.GetDailyTaskRequest();
    TaskProxy.Ins.GetWeekTaskRequest();
    TaskProxy.Ins.GetSecondAchievementTaskRequest();
    TaskProxy.Ins.GetTaskModuleInfoRequest({ type: List.FishDaily });
  }

  // --- what the server tells

  /** All tasks of a list. */
  updateTasks(list: List, tasks: Iterable<Task_Task_S2C>): void {
    for (const { code, config } of this.#tasks.values()) if (config.type === list) this.#tasks.delete(code);
    for (const task of tasks) this.#tasks.set(task.code, taskVoOf(task));
    this.#changed();
  }

  /** Tasks that have come on. */
  updateProgress(tasks: Iterable<Task_Task_S2C>): void {
    for (const task of [...tasks].map(taskVoOf)) {
      if (!UIMgr.Ins.isOpen('TaskView')) this.news.push(...achievementNews(task, this.#tasks.get(task.code)?.key));
      this.#tasks.set(task.code, task);
    }
    this.#changed();
  }

  updateActivity(list: ActivityList, info: Activity): void {
    this.#activities.set(list, info);
    this.#changed();
  }

  updateAchievementInfo(info: SecondAchievementTask_Task_S2C): void {
    this._secAchInfo = info;
    this.#changed();
  }

  #changed(): void {
    this.dispatchEvent(TaskModuleEventType.TaskInfoUpdate);
    this.dispatchEvent(TaskModuleEventType.FishingDailyTaskInfoUpdate);
    for (const id of Object.values(NOTICES)) NoticeMgr.Ins.updateNotice(id);
  }

  // --- the player's tasks

  /** What waits to be taken comes first, what is taken last. Tasks that lead to a feature which isn't there yet stay away. */
  getTasks(list: List): TaskVo[] {
    return [...this.#tasks.values()]
      .filter(({ config: { type, jumpModule } }) => type === list && (!jumpModule || JumpMgr.Ins.leadsTo(jumpModule)))
      .sort((a, b) => orderOf(a) - orderOf(b) || b.dt - a.dt || a.code - b.code);
  }

  /** What the town would like the fishers to bring, in its own order. */
  getFishingDailyTask(): TaskVo[] {
    return [...this.#tasks.values()].filter(({ config }) => config.type === List.FishDaily).sort((a, b) => (a.index ?? 0) - (b.index ?? 0));
  }

  /** Null until the server has told. */
  getActivity(list: ActivityList): Activity | null {
    return this.#activities.get(list) ?? null;
  }

  get secAchInfo(): SecondAchievementTask_Task_S2C | null {
    return this._secAchInfo;
  }

  /** The highest achievement level whose reward can be taken now, along with those below; 0 when none. */
  getReceiveLevel(): number {
    if (!this._secAchInfo) return 0;
    const { level, levelTargeted } = this._secAchInfo;
    return level > (levelTargeted.at(-1) ?? 0) ? level : 0;
  }

  isSomethingDue(list: List): boolean {
    if (this.getTasks(list).some(({ isDone }) => isDone)) return true;
    if (list === List.SecondAchievement) return this.getReceiveLevel() > 0;
    return this.getBoxes(list as ActivityList).some(({ isDue }) => isDue);
  }

  getBoxes(list: ActivityList) {
    const { points = 0, boxes = new Array<number>() } = this.getActivity(list) ?? {};
    return boxesOf(list).map((row) => {
      const isOpened = boxes.includes(row.id);
      return { row, isOpened, isDue: !isOpened && points >= row.points };
    });
  }

  // --- what the player does

  /** While its ticket was stamped, the reward may have come along with all others. */
  takeReward({ code }: TaskVo): void {
    if (this.#tasks.get(code)?.isDone) TaskProxy.Ins.GetTaskRewardRequest({ code });
  }

  /** What the town pays for its fish. */
  takeOrders(): void {
    for (const task of this.getFishingDailyTask()) if (task.isDone) this.takeReward(task);
  }

  /** Of the day, the week and the album. What their points open is taken as soon as these have come. */
  takeAll(): void {
    for (const type of [List.Daily, List.Week, List.SecondAchievement]) {
      if (this.getTasks(type).some(({ isDone }) => isDone)) TaskProxy.Ins.GetTaskAllRewardRequest({ type });
      else this.takeReached(type);
    }
  }

  /** The furthest one that is reached brings those before it along. While it is on its way, nobody asks for it again. */
  takeReached(type: List): void {
    if (type === List.SecondAchievement) SocketMgr.Ins.once(REACHED[type], () => this.getReceiveLevel() && this.takeLevelReward());
    if (type !== List.Daily && type !== List.Week) return;
    const box = this.getBoxes(type).findLast(({ isDue }) => isDue);
    if (box) SocketMgr.Ins.once(REACHED[type], () => this.openBox(type, box.row.id));
  }

  takeLevelReward(): void {
    TaskProxy.Ins.GetSecondAchievementLevelRewardRequest({ level: this.getReceiveLevel() });
  }

  openBox(list: ActivityList, id: number): void {
    if (list === List.Daily) TaskProxy.Ins.ReceieveDailyTaskBoxRewardRequest({ id });
    else TaskProxy.Ins.ReceieveWeekTaskBoxRewardRequest({ id });
  }

  /** To where the task is done. */
  goTo({ jumpModule, jumpModuleParams }: TaskLO): void {
    UIMgr.Ins.close('TaskView');
    JumpMgr.Ins.jumpTo(jumpModule, Json.parse(jumpModuleParams));
  }
}

const orderOf = ({ isDone, isTarget }: TaskVo): number => (isDone ? 0 : isTarget ? 2 : 1);

function openTasks(data?: unknown): void {
  openView('TaskView', UILayerType.View, data as { tab?: TaskViewType });
}
