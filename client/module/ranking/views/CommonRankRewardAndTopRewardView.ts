/*
 * Shows two blocks of rewards, one that is the same for all and a scrolling list by place,
 * together with the player's own rank. Texts and data come from the tab entry and its callbacks,
 * so the page itself sends no request and keeps no data of its own between updates.
 */
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import type { RewardEntry } from '#client/module/common/entites/CommonRewardBaseItem';
import type { BandData } from '#client/module/ranking/items/RankRewardDataComponent';
import type { RankTab } from '#client/module/ranking/RankConfig';
import { RankPage } from '#client/module/ranking/views/RankPage';

/** What everybody gets, and below it what each place gets. */
@RefClass
export class CommonRankRewardAndTopRewardView extends RankPage {
  override skinName = 'rank/prefabs/view/commonRankRewardAndTopRewardView';
  @child(GameLabel) accessor lb_top!: GameLabel;
  @child(GameLabel) accessor lb_self!: GameLabel;
  @child(ListView) accessor top_rewards!: ListView<RewardEntry>;
  @child(ScrollerListComponent) accessor list!: ScrollerListComponent<BandData>;

  override updateView({ titleStr = '奖励', topTipTxt = '', getTopRerward, getCustomInfo }: RankTab): void {
    // A tab without getCustomInfo is drawn as if the player had no rank, with an empty list.
    const { curSelfRank, rewardData } = getCustomInfo?.() ?? { curSelfRank: 0, rewardData: [] };
    this.lb_title.string = i18n(titleStr);
    this.lb_top.string = i18n(topTipTxt);
    // Rank 0 stands for no place: 7 is shown as 我的排名：7, but 0 as 未上榜.
    this.lb_self.string = curSelfRank ? i18n`我的排名：${curSelfRank}` : i18n('未上榜');
    // The callback is asked anew on each update; without one the top block is simply empty.
    this.top_rewards.dataProvider = EntityDataLoader.Ins.getRewardList(getTopRerward?.() ?? []).entites.map((entityLoader) => ({ entityLoader }));
    this.list.hasPlayAnimation = false;
    this.list.dataProvider = rewardData;
  }
}
