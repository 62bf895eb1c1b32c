import type { ServerRewardList } from '#client/core/entity/ServerRewardList';
import { single } from '#client/extension/basecore/Single';
import { openView } from '#client/extension/ui/openView';
import { UIEventType } from '#client/extension/ui/UIEventType';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';

const VIEW = 'CommonRewardView';

/** What the player has received and is being shown. It counts when the reward view closes, also where that never came up. */
export class UnseenRewards {
  static get Ins() {
    return single(this);
  }

  #waiting: ServerRewardList[] = [];

  constructor() {
    UIMgr.Ins.addListener(UIEventType.Close, (_type, [view]) => void (view === VIEW && this.book()), this);
  }

  show(rewards: ServerRewardList, viewParameters: object): void {
    this.#waiting.push(rewards);
    if (!openView(VIEW, UILayerType.View, { ...viewParameters, entityList: rewards.rewardList })) this.book();
  }

  book(): void {
    for (const rewards of this.#waiting.splice(0)) rewards.handleClientReward();
  }

  /** The player's data come anew, and contain them. */
  forget(): void {
    this.#waiting = [];
  }
}
