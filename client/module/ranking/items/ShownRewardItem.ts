/*
 * Turns one shown reward into the state of its row: the title as text, the rewards as a list of
 * entity loaders.
 */
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import type { ShownReward } from '#client/module/ranking/RankConfig';

@RefClass
export class ShownRewardItem extends ListItemRenderComponent<ShownReward> {
  lb_what(): ChildState {
    return { string: this.data.title };
  }

  rewards(): ChildState {
    // The configured entries become loaders first, and each is then wrapped as { entityLoader },
    // the entry shape given to the inner list.
    return { dataProvider: EntityDataLoader.Ins.getRewardList(this.data.rewards.entites).entites.map((entityLoader) => ({ entityLoader })) };
  }
}
