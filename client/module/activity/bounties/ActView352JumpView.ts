/*
 * Announces a bounty activity with its prizes and the time left, and leads to it by a button. The
 * activity's code comes as the parameter of updateView and is kept in a field, because prizes and
 * btnFun need it later. Without a code the panel shows a message and fills in nothing.
 */
import type { RewardTriple } from '#client/config/RewardList';
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { showTimeLeft } from '#client/module/activity/base/showTimeLeft';
import { bountyConfig } from '#client/module/activity/bounties/bountyState';
import { HeroDynamicModel } from '#client/module/hero/items/HeroDynamicModel';
import { Node } from '#engine/Node';

/** The night watch puts up a notice, once. */
@RefClass
export class ActView352JumpView extends BasePanel {
  override skinName = 'activity/prefabs/views/352/ActView352JumpView';
  @child(GameLabel) accessor lb_title!: GameLabel;
  @child(GameLabel) accessor lb_kind!: GameLabel;
  /** What only one of the two notices shows. */
  @child(Node) accessor gp_kindTips!: Node;
  @child(Node) accessor gp_single!: Node;
  @child(GameLabel) accessor _lb_time!: GameLabel;
  @child(ListView) accessor list_reward!: ListView;
  @child(HeroDynamicModel) accessor heroDynamicModel!: HeroDynamicModel;
  @child(GameButton) accessor btn_go!: GameButton;
  protected code = 0;
  readonly #left = this.needs.timer();

  override addEvents(): void {
    this.needs.tap(this.btn_go, this.btnFun);
  }

  override updateView(code?: number): void {
    if (!code) return PopMgr.Ins.show(i18n('请传入活动code'));
    // This has to come before the call of prizes below, which reads the code from the field.
    this.code = code;
    this.gp_single.active = false;
    // The end is asked for at each tick, so a changed end shows without opening the panel again.
    showTimeLeft(this.#left, this._lb_time, () => ActivityModule.Ins.getActivityEndDt(code));
    this.list_reward.dataProvider = GeneralConfig.convertRewardList(this.prizes());
  }

  /** What stands for each kind, without its count. */
  protected prizes(): RewardTriple[] {
    // Each kind gives its first prize with the count set to 0: a prize of [1, 20, 5] becomes [1,
    // 20, 0]. An empty prize list falls back to [0, 0, 0], and without a config the list is empty.
    return (bountyConfig(this.code)?.[0] ?? []).map(([, , [[type, code] = [0, 0]]]) => [type, code, 0]);
  }

  btnFun(): void {
    this.close();
    ActivityModule.Ins.openViewByCode(this.code);
  }
}
