/*
 * Lists what the places of one ranking earn, read from the configuration table and not asked of
 * the server. The tab's ranking type and subtype choose the rows, and each row becomes one band of
 * places.
 */
import { RankingRewardLO } from '#client/config/lo/RankingRewardLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import type { BandData } from '#client/module/ranking/items/RankRewardDataComponent';
import type { RankTab } from '#client/module/ranking/RankConfig';
import { RankPage } from '#client/module/ranking/views/RankPage';
import { RankingSubType_Ranking_Enum } from '#client/proxy/proto/RankingProto';

/** What each place of a ranking gets. */
@RefClass
export class CommonRankRewardSubView extends RankPage {
  override skinName = 'rank/prefabs/view/commonRankRewardSubView';
  @child(ScrollerListComponent) accessor list!: ScrollerListComponent<BandData>;

  override updateView({ titleStr = '排名奖励', rankType, rankSubType = RankingSubType_Ranking_Enum.Zero }: RankTab): void {
    this.lb_title.string = i18n(titleStr);
    this.list.hasPlayAnimation = false;
    // Both types have to match, so a tab without a subtype gets the rows of subtype Zero, not
    // those of all subtypes. The index counts from 0 after the filter. A row with rankUpper 4 and
    // rankLower 10 becomes one band whose rank is 4.
    this.list.dataProvider = RankingRewardLO.store.getValues()
      .filter(({ ranking, subType }) => ranking === rankType && subType === rankSubType)
      .map(({ rankUpper, rankLower, rewards }, index) => ({ index, rewardInfo: { rank: rankUpper, rankUpper, rankLower, rewards: rewards.entites } }));
  }
}
