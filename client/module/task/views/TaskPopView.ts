import { Node } from '#engine/Node';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { CommonEffectUtils } from '#client/module/common/effects/CommonEffectUtils';
import type { TaskAchievePopInfoVo } from '#client/module/task/achievementNews';
import { TaskModule } from '#client/module/task/TaskModule';
import { TaskPopMsgSubView } from '#client/module/task/views/TaskPopMsgSubView';
import { TaskViewType } from '#client/module/task/views/TaskView';

/** Where a toast rests, below the upper edge of the screen. */
const REST = -76;
/** In seconds: whoever has been there for so long has been read. */
const [LOOK, READ] = [0.2, 1.2];

/** Shows the toasts of the achievements one after the other. It stays open, and touches beside them go through it. */
@RefClass
export class TaskPopView extends BaseView {
  override skinName = 'task/prefabs/taskPopView';
  override isPlayDefaultCloseSound = false;
  override useDefaultAnimation = false;
  override isBlockInputEvents = false;
  @child(Node) accessor toast!: Node;
  readonly #toast = this.part(TaskPopMsgSubView, 'toast');
  readonly #stay = this.needs.timer();

  override init(): void {
    this.#toast.onTapped = () => {
      openView('TaskView', UILayerType.View, { tab: TaskViewType.Achievement });
      this.#leave();
    };
    this.toast.active = false;
  }

  override updateView(): void {
    if (!this.toast.active) this.#showNext();
  }

  #showNext(): void {
    this.#stay.stop();
    this.toast.active = false;
    // What is being celebrated has its title where the toast would lie.
    if (CommonEffectUtils.isHeld) return this.#stay.later(1, this.#showNext);
    const info = TaskModule.Ins.news.shift();
    if (!info) return;
    this.toast.active = true;
    this.#toast.updateInfo(info);
    this.toast.y = this.#toast.height;
    this.#toast.toY(REST, () => this.#rest(info));
  }

  /** It makes room for a celebration that begins, and comes back afterwards if nobody can have read it. */
  #rest(info: TaskAchievePopInfoVo): void {
    let seconds = 0;
    this.#stay.every(LOOK, () => {
      seconds += LOOK;
      if (seconds < TaskPopMsgSubView.MoveStayTime && !CommonEffectUtils.isHeld) return;
      if (seconds < READ) TaskModule.Ins.news.unshift(info);
      this.#leave();
    });
  }

  #leave(): void {
    this.#stay.stop();
    this.#toast.toTopY(() => this.#showNext());
  }
}
