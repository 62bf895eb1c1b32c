/*
 * Builds the pass of Activity.HangUpSystemWarOrder: its page, its rows, its offer and a separate
 * invitation panel. The page adds an old price and a goal to what ForPass draws. The invitation
 * sums up the rewards of both tracks and leads to the page through ActivityModule. The config adds
 * teaseOnce to the usual claims hook, to run after data updates.
 */
import type { RewardTriple } from '#client/config/RewardList';
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { RegisterActConfig, type ActivityHooks } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActivityBasePanel } from '#client/module/activity/base/ActivityBasePanel';
import { ActivityBaseView } from '#client/module/activity/base/ActivityBaseView';
import { PassActConfig } from '#client/module/activity/passes/PassActConfig';
import { PassLevelRow } from '#client/module/activity/passes/PassLevelRow';
import { GUIDE, PassOffer } from '#client/module/activity/passes/PassOffer';
import { ForPass } from '#client/module/activity/passes/passScreen';
import { duePass, passOf } from '#client/module/activity/passes/passState';
import { teaseOnce } from '#client/module/activity/passes/teaseOnce';
import { HeroDynamicModel } from '#client/module/hero/items/HeroDynamicModel';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';

const CODE = Activity.HangUpSystemWarOrder;

@RefClass
export class ActView5Component extends PassLevelRow {
  protected override shade = 0.8;
  /**
   * While the pass is not bought, this makes the row flag its paid cells, in addition to giving
   * them the lock picture.
   */
  protected override locksAtCorners = true;
  protected idle = () => 'activity/new_ui/5/zhanling_img_lansexuanxiang.png';
}

/** The pass that the campaign fills. */
@RefClass
export class ActView5 extends ForPass(ActivityBaseView) {
  override skinName = 'activity/prefabs/views/ActView5';
  @child(GameLabel) accessor lb_oldPrice!: GameLabel;
  @child(GameLabel) accessor lb_layerId!: GameLabel;

  override initRunData(params?: { activityCode?: number }): void {
    super.initRunData(params);
    // Forgets which pass the list was last scrolled for, so that the next _updateList goes to the
    // player's level again.
    this._orderCode = 0;
  }

  /**
   * Hooks into _updateList rather than updateView, so the two extra labels are refreshed wherever
   * the shared part is.
   */
  override _updateList(): void {
    super._updateList();
    const pass = passOf(this.code);
    if (!pass) return;
    // After the purchase there is nothing left to compare, so the old price is blanked instead of
    // keeping its last text.
    this.lb_oldPrice.string = pass.data.isPurchase ? '' : i18n`原价：${ZoneUtils.Ins.getPriceText(pass.oldPrice)}`;
    // The fourth entry of the current stretch, which passProgress also uses as the goal when no
    // further level is left. A pass without stretches leaves the label empty.
    this.lb_layerId.string = String(pass.stretch?.[3] ?? '');
  }

  override _onBtnActivateTap(): void {
    openView('ActView5Reward', UILayerType.View, { activityCode: this.code });
  }
}

@RefClass
export class ActView5Reward extends PassOffer {
  override skinName = 'activity/prefabs/views/ActView5Reward';
}

/** A new season invites: where it leads, and what waits on the way. */
@RefClass
export class ActView5Jump extends ActivityBasePanel {
  override skinName = 'activity/prefabs/views/ActView5Jump';
  /**
   * Fixed here, so the panel does not depend on a code being handed over when it is opened.
   */
  override readonly code = CODE;
  @child(ScrollerListComponent) accessor gp_rewards!: ScrollerListComponent;
  @child(GameButton) accessor btn_go!: GameButton;
  @child(GameLabel) accessor lb_layerId!: GameLabel;
  @child(GameLabel) accessor lb_time!: GameLabel;
  @child(HeroDynamicModel) accessor heroDynamicModel!: HeroDynamicModel;

  override addEvents(): void {
    super.addEvents();
    // The invitation closes first and the page opens after it, so the page is not opened
    // underneath a panel that still stands.
    this.needs.tap(this.btn_go, () => {
      this.close();
      ActivityModule.Ins.openViewByCode(CODE);
    });
  }

  override updateView(): void {
    super.updateView();
    const pass = passOf(CODE);
    if (!pass) return;
    this.lb_layerId.string = String(pass.stretch?.[3] ?? '');
    // Each entry holds something skipped here, then the free and the paid rewards. Both tracks are
    // joined whether or not the pass is bought, since this advertises the whole season.
    const rewards = (pass.data.rewardsConfs ?? []).flatMap(([, free, paid]) => [...free, ...paid]);
    // Rewards are folded one by one through rewardsAdd, starting from an empty list, so missing
    // rewardsConfs simply give an empty list.
    this.gp_rewards.replaceAll(GeneralConfig.convertRewardList(rewards.reduce<RewardTriple[]>((sum, each) => GeneralConfig.rewardsAdd(sum, [each]), [])));
    this.heroDynamicModel.model = HeroDataLoader.of({ code: GUIDE }).model;
    this.decorateTimer(this.lb_time);
  }
}

@RegisterActConfig(CODE)
export class ActConfig5 extends PassActConfig {
  override view = ActView5;
  /**
   * This replaces the object of PassActConfig as a whole and does not merge with it. duePass
   * therefore has to be named again, or the pass would lose its claims.
   */
  override moduleInfo: ActivityHooks = { claims: duePass, afterDataUpdate: teaseOnce };

  setNoticeTree(code: number): void {
    // Here the pass is the child and the entrance the parent, so the entrance notice is linked to
    // what waits in the pass.
    NoticeMgr.Ins.setChildType(NoticeType.Act5_Entrance, NoticeType.makeActivityType(code));
  }
}
