import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { attrText } from '#client/pieces/item/HeroAttrItemComponent';

/** `next`: after the next level; missing at the top. */
export type LevelAttr = { type: number; value: number; next?: number };

/** What a piece of gear gives by its level, now and next. */
@RefClass
export class FishingEquipUpgradeViewLevelAttrItem extends ListItemRenderComponent<LevelAttr> {
  lb_attr(): ChildState {
    return { string: GeneralConfig.getAttrName(this.data.type) };
  }

  lb_now(): ChildState {
    return { string: attrText(this.data.type, this.data.value, '+') };
  }

  gp_next(): ChildState {
    return { active: this.data.next !== undefined };
  }

  lb_next(): ChildState {
    return { string: attrText(this.data.type, this.data.next ?? 0, '+') };
  }
}
