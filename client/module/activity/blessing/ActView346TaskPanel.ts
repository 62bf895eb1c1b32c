/*
 * Shows one task with its text, progress and rewards, and a button whose look and action follow
 * the status. The task comes through updateView: either whole, as ActView346 passes it, or read
 * again from blessingTasks by the code of the one already held. The button then claims a finished
 * task or jumps to where an unfinished one can be done.
 */
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import { BTN_COLOR } from '#client/core/constant/screen';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameRichText } from '#client/extension/display/GameRichText';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { ActivityBasePanel } from '#client/module/activity/base/ActivityBasePanel';
import { blessingTasks, type BlessingTask } from '#client/module/activity/blessing/blessingState';
import { TONES } from '#client/module/activity/blessing/tones';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';

const outlined = (text: string, color: string): string => `<outline color=#000000 width=2><color=${color}>${text}</color></outline>`;

/** One task of the blessing, on a label in the colour of its present. It hangs in the page, and stays until somebody takes it off. */
@RefClass
export class ActView346TaskPanel extends ActivityBasePanel<Activity.SdBlessing> {
  override skinName = 'activity/prefabs/views/346/ActView346TaskPanel';
  override readonly code = Activity.SdBlessing;
  /**
   * The panel lies inside a page, so it neither darkens what is behind it nor closes at a tap
   * beside it.
   */
  override darkAlpha = 0;
  override isClickMaskerToClose = false;
  @child(GameSprite) accessor img_label!: GameSprite;
  @child(GameLabel) accessor _lb_title!: GameLabel;
  @child(GameRichText) accessor _lb_desc!: GameRichText;
  @child(ScrollerListComponent) accessor _list_rewards!: ScrollerListComponent;
  @child(CommonButtonComponent) accessor _btn_ope!: CommonButtonComponent;
  #task: BlessingTask | null = null;

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this._btn_ope, this._onBtnOpeTap);
  }

  override updateView(task?: BlessingTask | { activityCode?: number }): void {
    // Only a whole task has a desc. Parameters with an activityCode, or none at all, lead to the
    // second branch, which keeps the old task if its code is no longer found.
    if (task && 'desc' in task) this.#task = task;
    // A claim has changed it.
    else this.#task = blessingTasks().find(({ code }) => code === this.#task?.code) ?? this.#task;
    if (!this.#task) return;
    const { code, desc, rewards, jumpCode, status, key, max, present = 0 } = this.#task;
    this.img_label.color = TONES[present % TONES.length]!.color;
    this._lb_title.string = i18n`任务${code}`;
    this._list_rewards.replaceAll(GeneralConfig.convertRewardList(rewards));
    // The table knows two statuses; for another the lookup gives undefined and the yellow button
    // with the count is used, such as (3/10).
    const [color, label, state] = {
      [Status.AVAILABLE]: [BTN_COLOR.GREEN, '领 取', outlined(i18n('（已完成）'), '#31883d')] as const,
      [Status.RECEIVED]: [BTN_COLOR.GRAY, '已领取', `<size=28><color=#31883d>${i18n('(已领取)')}</color></size>`] as const,
    }[status as number] ?? ([BTN_COLOR.YELLOW, '前 往', outlined(`(${key}/${max})`, '#ff7646')] as const);
    Object.assign(this._btn_ope, { color, string: i18n(label) });
    // An unfinished task without a jumpCode has nowhere to lead, so its button is hidden.
    this._btn_ope.node.active = status !== Status.UNAVAILABLE || Boolean(jumpCode);
    this._lb_desc.string = outlined(i18n(desc), '#ffffff') + state;
  }

  _onBtnOpeTap(): void {
    const { status, code, jumpCode } = this.#task!;
    // A RECEIVED task meets neither condition, so a tap on its grey button does nothing.
    if (status === Status.AVAILABLE) this.claim({ code });
    else if (status === Status.UNAVAILABLE && jumpCode) JumpMgr.Ins.jumpTo(jumpCode);
  }
}
