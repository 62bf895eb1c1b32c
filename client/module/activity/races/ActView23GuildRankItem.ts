/*
 * Draws one guild member from a GuildRider, which is a member of the guild's shares with a mark
 * for the player's own entry. Window, name and score are returned as child states, while the
 * figure is set directly once the update is done.
 */
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { RoleSpine } from '#client/extension/display/RoleSpine';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { child } from '#client/extension/prefab/child';
import { SummonerUtils } from '#client/module/summoner/SummonerUtils';
import type { GuildShares } from '#client/rules/races';

export type GuildRider = GuildShares['members'][number] & { isOwn: boolean };

/** Somebody who looks out of his window of the omnibus. */
@RefClass
export class ActView23GuildRankItem extends ListItemRenderComponent<GuildRider> {
  @child(RoleSpine) accessor rider!: RoleSpine;

  img_bg(): ChildState {
    return { source: `activity/new_ui/race/window${this.data.isOwn ? '_own' : ''}` };
  }
  lb_name(): ChildState {
    // A member without a name gets an empty label.
    return { string: this.data.info.name ?? '' };
  }
  lb_score(): ChildState {
    return { string: String(this.data.score) };
  }

  override onUpdateComponentDone(): void {
    // The skin follows this member's dermaCode.
    this.rider.source = SummonerUtils.getSummonerSkinPath(this.data.info.dermaCode);
  }
}
