import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';

/** A place in the guild: its lantern burns while its member is there, and until somebody has it there is only a hook. */
@RefClass
export class MemberLamp extends ListItemRenderComponent<'small_on' | 'small_off' | 'hook'> {
  lamp(): ChildState {
    return { source: `guild/new_ui/house/${this.data}` };
  }
}
