import type { Entity } from '#client/config/RewardList';
import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import type { ActivityReply } from '#client/module/activity/ActivityModuleEventType';

/** What chance has brought while the screen still plays how it comes. It belongs to the player in any case: `take` it also when he leaves. */
export class Winnings {
  #reward: Partial<ActivityReply['clientReward']> | null = null;

  /** The costs count at once. */
  hold({ clientReward, clientCost }: Partial<ActivityReply>): void {
    this.take();
    EntityDataParser.Ins.handleClientRewardAndCost(null, clientCost, false);
    this.#reward = clientReward ?? {};
  }

  get areHeld(): boolean {
    return this.#reward !== null;
  }

  get items(): readonly Entity[] {
    return [...this.#reward?.items ?? []];
  }

  /** Without a view what lies on the screen has shown it already. */
  take(isShown = true): void {
    const reward = this.#reward;
    this.#reward = null;
    if (reward) EntityDataParser.Ins.handleClientRewardAndCost(reward, null, isShown, null, { waits: true });
  }
}
