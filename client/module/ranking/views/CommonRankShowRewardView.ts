/*
 * Lists goals with their rewards under a title and two headings. The row class is set in init, and
 * each update then takes texts and rows from the tab entry.
 */
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { ShownRewardItem } from '#client/module/ranking/items/ShownRewardItem';
import type { RankTab, ShownReward } from '#client/module/ranking/RankConfig';
import { RankPage } from '#client/module/ranking/views/RankPage';

/** What can be reached, and what it brings. */
@RefClass
export class CommonRankShowRewardView extends RankPage {
  override skinName = 'rank/prefabs/view/commonRankShowRewardView';
  @child(GameLabel) accessor title_01!: GameLabel;
  @child(GameLabel) accessor title_02!: GameLabel;
  @child(ScrollerListComponent) accessor list!: ScrollerListComponent<ShownReward>;

  override init(): void {
    // The list has to know its row class before updateView gives it rows.
    this.list.setItemComponent(ShownRewardItem);
  }

  override updateView({ titleStr = '奖励详情', titleBar, getRewardList }: RankTab): void {
    this.lb_title.string = i18n(titleStr);
    // A missing heading is written as empty text, so that none stays from an earlier tab.
    this.title_01.string = i18n(titleBar?.title_01 ?? '');
    this.title_02.string = i18n(titleBar?.title_02 ?? '');
    this.list.hasPlayAnimation = false;
    // Called on each update, so the rows show what the callback returns at that moment.
    this.list.dataProvider = getRewardList?.() ?? [];
  }
}
