import type { RewardList } from '#client/config/RewardList';
import type { BaseEntityDataLoader } from '#client/core/entity/BaseEntityDataLoader';
import type { BaseEntityParser } from '#client/core/entity/BaseEntityParser';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { UnseenRewards } from '#client/core/entity/UnseenRewards';
import { List } from '#client/extension/basecore/List';
import { attempt } from '#client/extension/log/attempt';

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

  /** Books the rewards, or shows them first: then they are booked when the player has seen them. */
  handleClientReward(showView = false, viewParameters: object = {}): void {
    if (showView) UnseenRewards.Ins.show(this, viewParameters);
    else for (const parser of this.parsers) attempt('booking a reward', () => parser.handleClientReward());
  }
}
