import { SecondAchievementLevelLO } from '#client/config/lo/SecondAchievementLevelLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GrayEffect } from '#client/extension/display/GrayEffect';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { CommonRewardPreviewView } from '#client/module/common/entites/CommonRewardPreviewView';
import { mark } from '#client/module/notice/mark';
import { TaskModule, TaskModuleEventType } from '#client/module/task/TaskModule';
import type { TaskItemVo } from '#client/module/task/TaskVo';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import { TaskType_Task_Enum as List } from '#client/proxy/proto/TaskProto';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';
import { tween, type Tween } from '#engine/tween';

const DOT = { x: 40, y: 36 };

/** The album of the player's way: what he has done, and what he is about to do. */
@RefClass
export class AchievementTaskView extends BaseView {
  override skinName = 'task/prefabs/achievement_task_view';
  @child(GameLabel) accessor cur_level_lb!: GameLabel;
  @child(GameLabel) accessor grade_lb1_1!: GameLabel;
  @child(GameLabel) accessor grade_lb1_2!: GameLabel;
  @child(GameLabel) accessor grade_lb1_3!: GameLabel;
  @child(GameLabel) accessor grade_lb2_1!: GameLabel;
  @child(GameLabel) accessor grade_lb2_2!: GameLabel;
  @child(GameLabel) accessor grade_lb2_3!: GameLabel;
  @child(commonProgressBar) accessor taskProgressBar!: commonProgressBar;
  @child(Node) accessor icon!: Node;
  @child(CommonButtonComponent) accessor btn_all!: CommonButtonComponent;
  @child(ScrollerListComponent) accessor list_task!: ScrollerListComponent<TaskItemVo>;
  private _boxTw: Tween<Node> | null = null;

  override init(): void {
    onTap(this.icon, () => this.#tapBox());
  }

  override addEvents(): void {
    this.needs.tap(this.btn_all, () => TaskModule.Ins.takeAll());
    this.needs.listen(TaskModule.Ins, TaskModuleEventType.TaskInfoUpdate, this._updateAchievementInfoHandler);
  }

  override updateView(): void {
    this._updateAchievementInfoHandler();
  }

  override onClose(): void {
    this._boxTw?.stop();
  }

  _updateAchievementInfoHandler(): void {
    const tasks = TaskModule.Ins.getTasks(List.SecondAchievement);
    this.list_task.dataProvider = tasks.map((taskVo) => ({ taskVo, isShowBaseItem: true }));
    this.btn_all.node.active = tasks.filter(({ isDone }) => isDone).length > 1;
    this._updateTopProgress();
    this._boxRp();
  }

  _updateTopProgress(): void {
    const info = TaskModule.Ins.secAchInfo;
    if (!info) return;
    const { level, exp, levelTargeted } = info;
    const top = SecondAchievementLevelLO.store.length;
    const shown = levelTargeted.at(-1) ?? 0;
    const length = SecondAchievementLevelLO.get(level)!.exp;
    const have = pointsUpTo(level) + exp;
    const need = pointsUpTo(shown < top ? shown + 1 : level);
    const missing = Math.max(0, need - have);
    const isTop = level === top;
    this.cur_level_lb.string = String(shown);
    this.grade_lb1_1.string = isTop ? i18n('成就奖励已全部领取！') : i18n('距离成就奖励领取还差');
    this.grade_lb1_2.string = isTop ? '' : String(missing);
    this.grade_lb1_3.string = isTop ? '' : i18n('积分');
    this.grade_lb2_1.string = i18n('成就积分：');
    this.grade_lb2_2.string = String(have);
    this.grade_lb2_3.string = `/${need}`;
    this.taskProgressBar.init(isTop ? length : length - missing, length);
    this.icon.active = !isTop;
  }

  /** The present sways in colour when it can be taken. */
  _boxRp(): void {
    const isDue = TaskModule.Ins.getReceiveLevel() > 0;
    mark(this.icon, isDue, DOT);
    this.icon.getComponent(GrayEffect)!.enabled = !isDue;
    if (!isDue) {
      this._boxTw?.stop();
      this._boxTw = null;
      this.icon.angle = 0;
    } else this._boxTw ??= tween(this.icon).to(0.1, { angle: 10 }).to(0.2, { angle: -10 }).to(0.1, { angle: 0 }).delay(0.8).repeat(Infinity).start();
  }

  #tapBox(): void {
    if (TaskModule.Ins.getReceiveLevel()) return TaskModule.Ins.takeLevelReward();
    const next = SecondAchievementLevelLO.get((TaskModule.Ins.secAchInfo?.levelTargeted.at(-1) ?? 0) + 1);
    if (next) UIMgr.Ins.open(CommonRewardPreviewView, UILayerType.View, { entityList: next.rewards });
  }
}

/** From the first level to the beginning of this one. */
function pointsUpTo(level: number): number {
  return SecondAchievementLevelLO.store.getValues().reduce((sum, row) => (row.level < level ? sum + row.exp : sum), 0);
}
