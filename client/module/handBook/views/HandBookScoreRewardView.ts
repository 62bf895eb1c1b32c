import { HeroStarHandbookLO } from '#client/config/lo/HeroStarHandbookLO';
import type { EntityReference } from '#client/core/entity/BaseEntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { HandBookEventType } from '#client/module/handBook/HandBookEventType';
import { HandBookModule } from '#client/module/handBook/HandBookModule';
import { HandBookScoreRewardViewItem, type ScoreStep } from '#client/module/handBook/items/HandBookScoreRewardViewItem';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';

/** What the score of the hand book pays: a letter for each step. */
@RefClass
export class HandBookScoreRewardView extends BasePanel {
  override skinName = 'handBook/prefabs/handBookScoreRewardView';
  @child(GameLabel) accessor myScoreTxt!: GameLabel;
  @child(GameLabel) accessor targetScore!: GameLabel;
  @child(commonProgressBar) accessor scoreBar!: commonProgressBar;
  @child(ListView) accessor rewardList!: ListView<EntityReference>;
  @child(GameLabel) accessor rewardTips!: GameLabel;
  @child(ScrollerListComponent) accessor scoreList!: ScrollerListComponent<ScoreStep>;
  @child(CommonButtonComponent) accessor btn_sure!: CommonButtonComponent;
  #chosen = 0;

  override init(): void {
    this.scoreList.setItemComponent(HandBookScoreRewardViewItem);
    this.scoreList.addItemTouchEvent((_node, index) => this.#choose(index), this);
  }

  override addEvents(): void {
    this.needs.tap(this.btn_sure, () => (HandBookModule.Ins.isRewardDue ? HandBookModule.Ins.takeRewards() : this.close()));
    this.needs.listen(HandBookModule.Ins, HandBookEventType.RewardTaken, this.updateView);
  }

  /** The next letter lies on top. */
  override updateView(): void {
    const { rewardsTaken } = HandBookModule.Ins;
    this.#choose(Math.min(rewardsTaken, HeroStarHandbookLO.store.length - 1));
    this.scoreList.scrollToIndex(this.#chosen);
  }

  #choose(index: number): void {
    const { score, rewardsTaken } = HandBookModule.Ins;
    this.#chosen = index;
    const steps = HeroStarHandbookLO.store.getValues();
    this.scoreList.dataProvider = steps.map((reward, step) => ({
      reward,
      isTaken: step < rewardsTaken,
      isReached: score >= reward.starPoint,
      isSelected: step === index,
    }));
    const { starPoint, rewards } = steps[index]!;
    this.myScoreTxt.string = String(score);
    this.targetScore.string = `/${starPoint}`;
    this.scoreBar.init(score, starPoint);
    this.rewardList.dataProvider = rewards.triples.map(([type, code, num]) => ({ type, code, num }));
    this.rewardTips.string = index < rewardsTaken ? i18n('已获得奖励') : score >= starPoint ? i18n('积分够了，拆开看看') : i18n`还差${starPoint - score}分`;
    this.btn_sure.string = HandBookModule.Ins.isRewardDue ? i18n('拆 信') : i18n('确 定');
  }
}
