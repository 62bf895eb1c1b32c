import { AgentMgr } from '#client/core/agent/AgentMgr';
import type { KnownAccount } from '#client/core/agent/localAccounts';
import { i18n } from '#client/extension/i18n/i18n';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { avatarPicture } from '#client/module/player/avatar';

/** An account of this device, as its player knows it: by the character. */
export class KnownAccountItem extends ListItemRenderComponent<KnownAccount> {
  avatar(): ChildState {
    return { source: avatarPicture(this.data.role?.head ?? '') };
  }

  lb_name(): ChildState {
    return { string: this.data.role?.name ?? i18n('还没有角色') };
  }

  lb_server(): ChildState {
    const { role, account } = this.data;
    return { string: role ? i18n`${role.area}服` : account };
  }

  gp_current(): ChildState {
    return { active: this.data.account === AgentMgr.Ins.account };
  }
}
