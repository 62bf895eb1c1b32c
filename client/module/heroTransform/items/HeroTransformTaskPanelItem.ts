import { JumpMgr } from '#client/core/manager/JumpMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { Json } from '#client/extension/stream/Json';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { TaskModule } from '#client/module/task/TaskModule';
import type { TaskVo } from '#client/module/task/TaskVo';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';

/** A task that is paid in batteries. */
@RefClass
export class HeroTransformTaskPanelItem extends BaseComponent<TaskVo> {
  @child(GameLabel) accessor taskLabel!: GameLabel;
  @child(GameLabel) accessor taskProgressLabel!: GameLabel;
  @child(commonProgressBar) accessor taskBar!: commonProgressBar;
  @child(GameLabel) accessor taskContentLabel!: GameLabel;
  @child(GameLabel) accessor taskRewardLabel!: GameLabel;
  @child(CommonButtonComponent) accessor okBtn!: CommonButtonComponent;

  override setData(task: TaskVo): void {
    super.setData(task);
    const { config: { name, desc, rewards }, key, target, isDone, isTarget } = task;
    this.taskLabel.string = name;
    this.taskContentLabel.string = desc;
    this.taskProgressLabel.string = `${key}/${target}`;
    this.taskBar.init(key, target);
    this.taskRewardLabel.string = `x${rewards.triples[0]![2]}`;
    this.okBtn.string = isTarget ? i18n('已领取') : isDone ? i18n('领 取') : i18n('前 往');
    this.okBtn.enabled = !isTarget;
    this.okBtn.node.opacity = isTarget ? 130 : 255;
  }

  protected override onLoad(): void {
    this.okBtn.onTap(this.#act, this);
  }

  #act(): void {
    const { isDone, config: { jumpModule, jumpModuleParams } } = this._data;
    if (isDone) return TaskModule.Ins.takeReward(this._data);
    for (const view of ['HeroTransformTaskPanel', 'TransformMainView']) UIMgr.Ins.close(view);
    JumpMgr.Ins.jumpTo(jumpModule, Json.parse(jumpModuleParams));
  }
}
