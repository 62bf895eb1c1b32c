/*
 * Lets the player choose one kind of bounty and then collect its rewards. Until the data holds a
 * consumerRewardType, a tap on a notice merely moves the local #selected; afterwards the kind in
 * the data rules and the other notices are locked. updateView fills the list and then draws the
 * picture, texts and button for the current kind. That one button asks to confirm the choice,
 * leads to the kind's module or claims, depending on the same state.
 */
import { BTN_COLOR } from '#client/core/constant/screen';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { RegisterActConfig, type ActConfig } from '#client/module/activity/ActivityConfig';
import { ActView352ItemComp, type BountyItem } from '#client/module/activity/bounties/ActView352ItemComp';
import { BountyPage } from '#client/module/activity/bounties/BountyPage';
import { bountyConfig, dueBounty, isBountyDue, isBountyOpen, isDue, teaseBounty } from '#client/module/activity/bounties/bountyState';
import { BOUNTY_KINDS } from '#client/module/activity/bounties/kinds';
import { CommonModule } from '#client/module/common/CommonModule';
import { TipsAnswer } from '#client/module/common/types';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';

const CODE = Activity.ConsumerReward;

/** Three notices on the board, of which one can be taken down. */
@RefClass
export class ActView352 extends BountyPage {
  override skinName = 'activity/prefabs/views/ActView352';
  override readonly code = CODE;
  @child(GameSprite) accessor img_bg!: GameSprite;
  @child(ListView) accessor list_kinds!: ListView<BountyItem>;
  @child(CommonButtonComponent) accessor btn_get!: CommonButtonComponent;
  /**
   * Counts from 0, and matters only until a kind has been taken.
   */
  #selected = 0;

  override init(): void {
    this.list_kinds.setItemComponent(ActView352ItemComp);
  }

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this.btn_get, this.#act);
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    if (!this.info || !this.data) return;
    // The items are built anew at each update, because lock and frame depend on the current kind
    // and a new choice changes more than one of them.
    this.list_kinds.dataProvider = BOUNTY_KINDS.map((_kind, index): BountyItem => ({
      loader_1: this.#prizeOf(index),
      index,
      isShowLock: this.#isChosen && index !== this.kind,
      isShowChooseFrame: index === this.kind,
      clickCb: (item) => this.#select(item),
    }));
    this.updateViewByIndex();
    this.decorateTimer(this._lb_time);
  }

  updateViewByIndex(): void {
    const { progress, tips, picture, y } = BOUNTY_KINDS[this.kind]!;
    this.img_bg.source = picture;
    this.img_bg.node.y = y;
    this.lb_name.string = i18n(progress);
    this.lb_tips.string = i18n(tips);
    this.updateProgress();
  }

  override updateProgress(): void {
    super.updateProgress();
    // Before a choice the button offers to take the notice down, whatever the progress. After it,
    // one due target is enough to turn the button green.
    const [text, color] = !this.#isChosen
      ? ['揭下告示', BTN_COLOR.YELLOW] as const
      : this.targets.some(isDue)
      ? ['领 取', BTN_COLOR.GREEN] as const
      : ['前往', BTN_COLOR.YELLOW] as const;
    Object.assign(this.btn_get, { string: i18n(text), color });
  }

  chooseTarget(): void {
    // The server counts kinds from 1 and the page from 0: the second notice has kind 1 and sends
    // id 2.
    this.operate({ id: this.kind + 1 });
  }

  protected get kind(): number {
    // A missing or zero type means that nothing is taken yet, so the player's own selection holds.
    const chosen = this.data?.consumerRewardType;
    return chosen ? chosen - 1 : this.#selected;
  }

  get #isChosen(): boolean {
    return Boolean(this.data?.consumerRewardType);
  }

  #prizeOf(kind: number) {
    // The first prize in the kind's list stands for the kind. If the config or the prize is
    // missing, the result is null and the notice shows no icon.
    const [prize] = bountyConfig(CODE)?.[0][kind]?.[2] ?? [];
    return prize ? EntityDataLoader.Ins.getDataLoaderByTypeCode(prize[0], prize[1]) : null;
  }

  #select({ index, isShowLock }: BountyItem): void {
    if (isShowLock) return PopMgr.Ins.show(i18n('这一轮只能揭一张告示'));
    this.#selected = index;
    this.updateView();
  }

  #act(): void {
    // Claiming comes before leading on to the module, so that a due reward is collected first.
    if (this.targets.some(isDue)) return this.claim({ code: 0 });
    if (this.#isChosen) return this.go(BOUNTY_KINDS[this.kind]!.module);
    CommonModule.Ins.showCommonTip({
      commonTips: i18n`选定“${i18n(BOUNTY_KINDS[this.kind]!.caption)}”后，这一轮不能再换。之前的花销也算在内。`,
      // An answer other than Confirm sends nothing, and the player can still select another
      // notice.
      clickCB: ({ type }) => void (type === TipsAnswer.Confirm && this.chooseTarget()),
    });
  }
}

@RegisterActConfig(CODE)
export class ActConfig352 implements ActConfig {
  view = ActView352;
  moduleInfo = {
    isOpen: (code: typeof CODE) => isBountyOpen(code),
    noticeFunc: (code: typeof CODE) => isBountyDue(code),
    claims: dueBounty,
    afterDataUpdate: (code: typeof CODE) => teaseBounty(code, 'ActView352JumpView'),
  };
}
