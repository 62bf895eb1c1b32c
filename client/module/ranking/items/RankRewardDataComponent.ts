import { rankMapToImg } from '#client/core/constant/reward';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import type { RankRewardBand } from '#client/module/ranking/RankConfig';

export type BandData = { index: number; rewardInfo: RankRewardBand };

const MEDALS = 3;
/** Beyond it everybody belongs to the last band. */
const OPEN_END = 9999;
/** So many rewards have room side by side. */
const ROOM = 3;

/** Places that get the same, and what it is. */
@RefClass
export class RankRewardDataComponent extends ListItemRenderComponent<BandData> {
  @child(ListView, 'rewards') accessor gp_rewards!: ListView;

  img_bg(): ChildState {
    const { index } = this.data;
    return { source: ResPathUtils.getCommonTexturePath(index < MEDALS ? `common/common_img_pm${index + 1}` : 'common/common_img_lb1') };
  }

  lb_rank(): ChildState {
    return { string: placesText(this.data.rewardInfo) };
  }

  img_rank(): ChildState {
    return { source: rankMapToImg[this.data.rewardInfo.rank] ?? '' };
  }

  rewards(): ChildState {
    return { dataProvider: EntityDataLoader.Ins.getRewardList(this.data.rewardInfo.rewards).entites.map((entityLoader) => ({ entityLoader })) };
  }

  override onUpdateComponentDone(): void {
    this.gp_rewards.scrollView!.scrollable = this.data.rewardInfo.rewards.length > ROOM;
  }
}

function placesText({ fixText, rankUpper, rankLower }: RankRewardBand): string {
  if (fixText) return fixText;
  if (rankLower <= MEDALS) return '';
  if (rankLower <= rankUpper) return String(rankUpper);
  return rankLower >= OPEN_END ? `${rankUpper}-` : `${rankUpper}-${rankLower}`;
}
