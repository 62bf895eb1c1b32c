import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { attrText } from '#client/pieces/item/HeroAttrItemComponent';

/** What a skill gives, and what it will give. */
export type AttrItemForXLZXVo = { type: number; profession: string; from: number; to: number | null };

@RefClass
export class AttrItemForXLZXComp extends ListItemRenderComponent<AttrItemForXLZXVo> {
  img_icon(): ChildState {
    return { source: GeneralConfig.getAttrIcon(this.data.type) };
  }

  lb_name(): ChildState {
    return { string: `${this.data.profession}${GeneralConfig.getAttrName(this.data.type)}` };
  }

  lb_from(): ChildState {
    return { string: attrText(this.data.type, this.data.from, '+') };
  }

  img_arrow(): ChildState {
    return { active: this.data.to !== null };
  }

  lb_to(): ChildState {
    return { string: this.data.to === null ? '' : attrText(this.data.type, this.data.to, '+') };
  }
}
