import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import type { EGuildOperationType_Guild_Enum as Operation } from '#client/proxy/proto/GuildProto';

export type GuildOperateItemVo = { operation: Operation; text: string; isLast: boolean };

/** Something that may be done with a member. */
@RefClass
export class GuildOperateItem extends ListItemRenderComponent<GuildOperateItemVo> {
  label(): ChildState {
    return { string: this.data.text };
  }

  /** It points at the member. */
  arrow_img(): ChildState {
    return { active: this.data.isLast };
  }
}
