import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import type { TabRecord } from '#client/extension/list/TabRecord';
import { child } from '#client/extension/prefab/child';
import { ScreenPanel } from '#client/extension/ui/ScreenPanel';
import type { ViewClass } from '#client/extension/ui/UIMgr';
import { ViewStackComponent } from '#client/extension/ui/ViewStackComponent';
import { TAB_LOOK } from '#client/module/common/tabLook';
import { NoticeType } from '#client/module/notice/NoticeType';
import { AchievementTaskView } from '#client/module/task/views/AchievementTaskView';
import { DailyTaskView } from '#client/module/task/views/DailyTaskView';
import { WeeklyTaskView } from '#client/module/task/views/WeeklyTaskView';

export enum TaskViewType {
  DailyTask,
  WeeklyTask,
  Achievement,
}
const { DailyTask, WeeklyTask, Achievement } = TaskViewType;

const VIEWS: Record<TaskViewType, ViewClass> = {
  [DailyTask]: DailyTaskView,
  [WeeklyTask]: WeeklyTaskView,
  [Achievement]: AchievementTaskView,
};

const tab = (index: TaskViewType, text: string, icon: string, notice: number): TabRecord => ({
  index,
  text,
  notice,
  icon,
  noticeParams: { scale: 0.8 },
  ...TAB_LOOK,
});

/** What the player can do today, this week, and the album of his way. */
@RefClass
export class TaskView extends ScreenPanel {
  override skinName = 'task/prefabs/taskView';
  @child(GameLabel) accessor titleLb!: GameLabel;
  @child(TabBarComponent) accessor tabbar!: TabBarComponent;
  @child(ViewStackComponent) accessor gp_content!: ViewStackComponent;

  override updateView(data?: { tab?: TaskViewType } | null): void {
    this.initTabbar(data?.tab);
  }

  override onClose(): void {
    this.gp_content.closeCurrent();
  }

  initTabbar(index = DailyTask): void {
    this.tabbar.onItemSelectCallback = (selected, { text }: TabRecord) => {
      this.titleLb.string = i18n(text!);
      this.gp_content.open(VIEWS[selected as TaskViewType]);
    };
    this.tabbar.setData([
      tab(DailyTask, '每日任务', 'shuzhi/item_sun', NoticeType.Task_Daily),
      tab(WeeklyTask, '每周任务', 'shuzhi/item_spiral-calendar', NoticeType.Task_Weekly),
      tab(Achievement, '成 就', 'shuzhi/item_framed-picture', NoticeType.Task_SecondAchievemen),
    ]);
    this.tabbar.setIndex(index);
  }
}
