import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import type { PrivilegeLine } from '#client/module/recharge/privileges';

@RefClass
export class PrivilegeLineItem extends ListItemRenderComponent<PrivilegeLine> {
  rt_desc(): ChildState {
    return { string: this.data.desc };
  }
}
