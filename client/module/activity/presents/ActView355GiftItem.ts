/*
 * Draws one present from a GiftCard. Icon and stock come from the entity loader of the reward,
 * while the gain and the chosen state come from the card itself, so choosing another present needs
 * new cards.
 */
import type { RewardTriple } from '#client/config/RewardList';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
export type GiftCard = { reward: RewardTriple; initmacy: number; isChosen: boolean };

/** A present, how many of it there are, and what it brings. */
@RefClass
export class ActView355GiftItem extends ListItemRenderComponent<GiftCard> {
  img_bg(): ChildState {
    return { source: `resources/ui/kit/card${this.data.isChosen ? '_active' : ''}` };
  }
  img_icon(): ChildState {
    return { source: this.#loader?.icon ?? '' };
  }
  lb_have(): ChildState {
    // An item without a loader is shown as ×0.
    return { string: `×${this.#loader?.hasNum ?? 0}` };
  }
  lb_gain(): ChildState {
    return { string: `+${this.data.initmacy}` };
  }

  /**
   * Looked up again on each read and not stored, so it follows the current reward.
   */
  get #loader() {
    const [type, code] = this.data.reward;
    return EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code);
  }
}
