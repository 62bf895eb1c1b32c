import type { RewardList } from '#client/config/RewardList';
import type { BaseEntityDataLoader } from '#client/core/entity/BaseEntityDataLoader';
import type { BaseEntityParser } from '#client/core/entity/BaseEntityParser';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { List } from '#client/extension/basecore/List';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';

/** What a reply gives to the player. */
export class ServerRewardList {
  readonly parsers = new List<BaseEntityParser>();

  get length(): number {
    return this.parsers.length;
  }

  /** For display. */
  get rewardList(): RewardList<BaseEntityDataLoader> {
    return EntityDataLoader.Ins.getRewardList(this.parsers.map(({ entity }) => entity));
  }

  addParser(parser: BaseEntityParser): void {
    this.parsers.add(parser);
  }

  /** Books the rewards, or shows them in the reward view, which books them when it closes. */
  handleClientReward(showView = false, viewParameters: object = {}): void {
    const open = (): boolean =>
      openView('CommonRewardView', UILayerType.View, { ...viewParameters, entityList: this.rewardList, serverReward: this });
    if (!showView || !open()) for (const parser of this.parsers) parser.handleClientReward();
  }
}
