/*
 * Draws one VIP level of a row of choices. Whether it is selected comes with the item's data, the
 * lock depends on the player's current level, and picture and name come from the first gift
 * configured for the level.
 */
import { VipUpgradeLO } from '#client/config/lo/VipUpgradeLO';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { PlayerModule } from '#client/module/player/PlayerModule';

export type Level = { level: number; isSelected: boolean };

/** A VIP level to choose, with the best of its gift. */
@RefClass
export class PrivilegeItem extends ListItemRenderComponent<Level> {
  node_normal(): ChildState {
    return { active: !this.data.isSelected };
  }

  node_select(): ChildState {
    return { active: this.data.isSelected };
  }

  lb_level(): ChildState {
    return { string: `VIP${this.data.level}` };
  }

  lock(): ChildState {
    // At VIP 3 the levels up to 3 are open and level 4 is locked.
    return { active: this.data.level > PlayerModule.Ins.playerVip.vipLevel };
  }

  item_icon(): ChildState {
    return { source: this.#gift?.icon ?? '' };
  }

  item_name(): ChildState {
    return { string: this.#gift?.name ?? i18n('特权') };
  }

  get #gift() {
    // Only the first triple counts, and of it only type and code. A level without a row or gifts
    // looks up 0 and 0; if that finds nothing, the callers use their own defaults.
    const [type = 0, code = 0] = VipUpgradeLO.get(this.data.level)?.gifts.triples[0] ?? [];
    return EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code);
  }
}
