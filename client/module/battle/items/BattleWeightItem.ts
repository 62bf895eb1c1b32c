import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import type { ChildState } from '#client/extension/list/childStates';
import { BattleStrongWayItem } from '#client/module/battle/items/BattleStrongWayItem';

/** A way to become stronger as a weight: the first is the heaviest. */
@RefClass
export class BattleWeightItem extends BattleStrongWayItem {
  weight(): ChildState {
    return { source: `battle/new_ui/weight${this.#isBest ? '_best' : ''}` };
  }

  lb_best(): ChildState {
    return { string: this.#isBest ? this.data.name : '' };
  }

  override lb_name(): ChildState {
    return { string: this.#isBest ? '' : this.data.name };
  }

  lb_why(): ChildState {
    return { string: this.#isBest && this.data.helps ? i18n('现在就能变强') : '' };
  }

  gp_best(): ChildState {
    return { active: this.#isBest };
  }

  gp_other(): ChildState {
    return { active: !this.#isBest };
  }

  get #isBest(): boolean {
    return this.index === 0;
  }
}
