import { RewardList } from '#client/config/RewardList';
import { RANKING_TASK } from '#client/core/constant/reward';
import { BTN_COLOR } from '#client/core/constant/screen';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { stamp } from '#client/extension/moments/stamp';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child, optionalChild } from '#client/extension/prefab/child';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { TaskModule } from '#client/module/task/TaskModule';
import type { TaskItemVo, TaskVo } from '#client/module/task/TaskVo';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import { TaskSubType_Task_Enum } from '#client/proxy/proto/TaskProto';
import { taskRewards } from '#client/rules/task';
import { Node } from '#engine/Node';
import { tween } from '#engine/tween';

/** What is done with stands back. */
const FADED = 150;
/** Seconds until a refusal would have come. */
const PATIENCE = 2;

/** A task: what it pays, how far it is, and the way to it. Whoever takes the reward tears off the stub. */
@RefClass
export class TaskItem extends BaseComponent<TaskItemVo> {
  @child(Node) accessor root_noode!: Node;
  @child(GameSprite) accessor item_bg!: GameSprite;
  @child(BaseItem) accessor base_item_node!: BaseItem;
  @child(GameLabel) accessor lb_info!: GameLabel;
  @child(commonProgressBar) accessor progress_bar!: commonProgressBar;
  @child(Node) accessor gone_img!: Node;
  @child(CommonButtonComponent) accessor go_btn!: CommonButtonComponent;
  @child(GameLabel) accessor grade_lb!: GameLabel;
  @child(GameSprite) accessor grade_img!: GameSprite;
  @optionalChild(GameLabel) accessor exp_lb: GameLabel | null = null;
  @optionalChild(GameLabel) accessor lb_progress: GameLabel | null = null;
  @optionalChild(GameSprite) accessor stub: GameSprite | null = null;
  /** Its ground on the way, and when the reward waits. */
  protected readonly grounds: readonly [string, string] = ['task/new_ui/ui/renwu_img_list1.png', 'task/new_ui/ui/renwu_img_list2.png'];
  #isDirty = false;

  override setData(data: TaskItemVo): void {
    super.setData(data);
    this.#isDirty = true;
  }

  protected override onLoad(): void {
    this.go_btn.onTap(this.#act, this);
  }

  protected override update(): void {
    if (!this.#isDirty) return;
    this.#isDirty = false;
    this.draw(this._data);
  }

  protected draw({ taskVo, isShowBaseItem }: TaskItemVo): void {
    this.#showReward(taskVo, isShowBaseItem);
    this.lb_info.string = taskVo.config.desc;
    this.#showProgress(taskVo);
    this.showState(taskVo);
  }

  protected showState({ isDone, isTarget, config: { jumpModule, subType } }: TaskVo): void {
    this.item_bg.source = this.grounds[isDone ? 1 : 0];
    if (this.stub) {
      this.stub.source = isDone ? 'task/new_ui/ui/stub_2' : 'task/new_ui/ui/stub_1';
      this.stub.node.active = !isTarget;
    }
    this.item_bg.node.opacity = isTarget ? FADED : 255;
    this.gone_img.active = isTarget;
    this.go_btn.node.active = !isTarget;
    if (isTarget && this.exp_lb) this.exp_lb.string = '';
    const leadsOn = jumpModule > 0 || subType === TaskSubType_Task_Enum.FriendShare;
    const [text, color] = isDone
      ? ['领 取', BTN_COLOR.GREEN] as const
      : leadsOn
      ? ['前 往', BTN_COLOR.YELLOW] as const
      : ['未达成', BTN_COLOR.GRAY] as const;
    this.go_btn.string = i18n(text);
    this.go_btn.color = color;
  }

  #showReward({ config }: TaskVo, isShowBaseItem: boolean): void {
    const [reward, points] =
      EntityDataLoader.Ins.getRewardList(RewardList.of(taskRewards(config, HangUpModule.Ins.challengeInfo?.sectionId ?? 1)).entites).entites;
    this.base_item_node.node.active = isShowBaseItem;
    this.grade_img.node.active = !isShowBaseItem;
    this.grade_lb.node.active = !isShowBaseItem;
    if (isShowBaseItem) {
      this.base_item_node.data = reward ?? null;
      if (points && this.exp_lb) this.exp_lb.string = i18n`积分 +${points.num}`;
    } else {
      this.grade_lb.string = `${reward!.name}\n+${reward!.num}`;
    }
  }

  #showProgress({ key, target, isDone, isTarget, config: { subType } }: TaskVo): void {
    const [value, goal] = RANKING_TASK.includes(subType) ? [Number(isDone || isTarget), 1] : [key, target];
    this.progress_bar.init(value, goal);
    this.progress_bar.bar!.getComponent(GameSprite)!.source = `resources/ui/kit/bar_${value < goal ? 'yellow' : 'green'}`;
    if (this.lb_progress) this.lb_progress.string = [value, goal].map((num) => NumberFormatUtils.formatNumStyle1(num)).join('/');
  }

  /** A ticket is stamped and loses its stub, then the reward comes. Where it doesn't, the ticket is whole again. */
  #take(taskVo: TaskVo): void {
    if (!this.stub) return TaskModule.Ins.takeReward(taskVo);
    this.go_btn.node.active = false;
    stamp(this.gone_img, { paper: this.root_noode, stub: this.stub.node, then: () => TaskModule.Ins.takeReward(taskVo) });
    tween(this.node).delay(PATIENCE).call(() => (this.#isDirty = true)).start();
  }

  #act(): void {
    const { taskVo } = this._data;
    if (taskVo.isDone) this.#take(taskVo);
    else if (taskVo.config.jumpModule) TaskModule.Ins.goTo(taskVo.config);
  }
}
