import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { BTN_COLOR } from '#client/core/constant/screen';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { RegisterActConfig, type ActConfig } from '#client/module/activity/ActivityConfig';
import type { ActivityData } from '#client/module/activity/ActivityModuleEventType';
import { BountyPage } from '#client/module/activity/bounties/BountyPage';
import { bountyConfig, dueBounty, isBountyDue, isBountyOpen, isDue, teaseBounty } from '#client/module/activity/bounties/bountyState';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { BountyTask } from '#client/rules/bounties';
import { Node } from '#engine/Node';

const CODE = Activity.ConsumerReward2;

/** A single notice, whose look and texts come with the activity. */
@RefClass
export class ActView405 extends BountyPage {
  override skinName = 'activity/prefabs/views/ActView405';
  override readonly code = CODE;
  @child(GameSprite) accessor img_bg!: GameSprite;
  @child(ListView) accessor list_prize!: ListView;
  @child(Node) accessor receive_flag!: Node;
  @child(ColorCostBtnComponent) accessor _ColorCostBtn!: ColorCostBtnComponent;
  private _canGetReward = false;

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this._ColorCostBtn, this.btnFun_get);
    // There is nothing to choose from: whoever looks at it takes part.
    if (this.data?.consumerRewardType === 0) this.operate({ id: 1 });
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    const look = bountyConfig(CODE)?.[1]?.[0];
    if (!look || !this.data) return;
    const [, , , , , , picture, , progress, tips] = look;
    this.receive_flag.active = false;
    this.decorateTimer(this._lb_time);
    this.list_reward.dataProvider = GeneralConfig.convertRewardList(this.getConfigByType(0)[0]?.[2] ?? []);
    this.list_prize.dataProvider = GeneralConfig.convertRewardList(bountyConfig(CODE)?.[0][0]?.[2] ?? []);
    this.lb_tips.string = i18n(tips);
    this.lb_name.string = i18n(progress);
    this.img_bg.source = `activity/new_ui/405/${i18n(picture)}`;
    this.updateProgress();
  }

  override updateProgress(): void {
    super.updateProgress();
    this._canGetReward = this.targets.some(isDue);
    const isOver = this.targets.every(({ isTaken }) => isTaken);
    this.receive_flag.active = isOver;
    this._ColorCostBtn.node.active = !isOver;
    Object.assign(this._ColorCostBtn,
      this._canGetReward ? { string: i18n('领 取'), color: BTN_COLOR.GREEN } : { string: i18n('前往'), color: BTN_COLOR.YELLOW });
  }

  getConfigByType(kind: number): BountyTask[] {
    return bountyConfig(CODE)?.[0][kind]?.[1] ?? [];
  }

  btnFun_get(): void {
    if (this._canGetReward) this.claim({ code: 0 });
    else this.go(bountyConfig(CODE)![1]![0][5]);
  }

  protected get kind(): number {
    return Math.max((this.data?.consumerRewardType ?? 0) - 1, 0);
  }
}

@RegisterActConfig(CODE)
export class ActConfig405 implements ActConfig {
  view = ActView405;
  moduleInfo = {
    isOpen: () => this.isActOpen(),
    noticeFunc: (code: typeof CODE) => this.redFunc(code),
    claims: dueBounty,
    afterDataUpdate: (code: typeof CODE) => this.open_commond(code),
  };

  isActOpen(data?: ActivityData<typeof CODE>): boolean {
    return isBountyOpen(CODE, data);
  }

  redFunc(code: typeof CODE, data?: ActivityData<typeof CODE>): boolean {
    return isBountyDue(code, data);
  }

  open_commond(code: typeof CODE): void {
    teaseBounty(code, 'ActView405JumpView');
  }
}
