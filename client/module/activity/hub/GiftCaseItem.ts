import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { ChildState } from '#client/extension/list/childStates';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { ActivityDataComponent } from '#client/module/activity/base/ActivityDataComponent';
import { shareRoom } from '#client/module/activity/hub/shareRoom';

/** A gift in its compartment, or in the lid: the things themselves, a tag with its name, and the price on the button. */
@RefClass
export class GiftCaseItem extends ActivityDataComponent {
  @child(ListView, 'list_rewards') accessor goods!: ListView;

  gp_gone(): ChildState {
    return { active: this.#isGone };
  }

  gp_goods(): ChildState {
    return { active: !this.#isGone };
  }

  override onUpdateComponentDone(): void {
    super.onUpdateComponentDone();
    shareRoom(this.goods);
  }

  get #isGone(): boolean {
    return this.data.status === Status.HASBUY || this.data.status === Status.RECEIVED;
  }
}
