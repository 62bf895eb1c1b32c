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

  readonly #waiting = new Set<ServerRewardList>();

  constructor() {
    UIMgr.Ins.addListener(UIEventType.Close, (_type, [view]) => void (view === VIEW && this.book()), this);
  }

  show(rewards: ServerRewardList, viewParameters: object): void {
    this.hold(rewards);
    if (!openView(VIEW, UILayerType.View, { ...viewParameters, entityList: rewards.rewardList, serverReward: rewards })) this.book();
  }

  /** However often it is told, they count once. */
  hold(rewards: ServerRewardList): void {
    this.#waiting.add(rewards);
  }

  book(): void {
    const all = [...this.#waiting];
    this.#waiting.clear();
    for (const rewards of all) rewards.handleClientReward();
  }

  /** The player's data come anew, and contain them. */
  forget(): void {
    this.#waiting.clear();
  }
}
