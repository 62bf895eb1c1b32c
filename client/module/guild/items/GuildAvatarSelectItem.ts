import type { GuildAvatarLO } from '#client/config/lo/GuildAvatarLO';
import type { GuildIconLO } from '#client/config/lo/GuildIconLO';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { GuildModule } from '#client/module/guild/GuildModule';
import { GuildModuleEventType as Event } from '#client/module/guild/GuildModuleEventType';

/** A sign, or a ground. */
export type GuildAvatarSelectItemVo = { guildAvatarCfg?: GuildAvatarLO; guildIconCfg?: GuildIconLO; isSelected: boolean };

/** A part of a flag that one may choose. */
@RefClass
export class GuildAvatarSelectItem extends ListItemRenderComponent<GuildAvatarSelectItemVo> {
  icon_img(): ChildState {
    const { guildAvatarCfg } = this.data;
    return { active: guildAvatarCfg !== undefined, source: guildAvatarCfg ? ResPathUtils.getShuzhiPath(guildAvatarCfg.avatar) : '' };
  }

  bg_img(): ChildState {
    const { guildIconCfg } = this.data;
    return { active: guildIconCfg !== undefined, source: guildIconCfg ? ResPathUtils.getShuzhiPath(guildIconCfg.icon) : '' };
  }

  name_lb(): ChildState {
    return { string: this.data.guildAvatarCfg?.avatar_name ?? this.data.guildIconCfg?.icon_name ?? '' };
  }

  select_img(): ChildState {
    return { active: this.data.isSelected };
  }

  onTouchAreaTap(): void {
    const { guildAvatarCfg, guildIconCfg } = this.data;
    if (guildAvatarCfg) GuildModule.Ins.dispatchEvent(Event.SelectGuildAvatar, guildAvatarCfg);
    else GuildModule.Ins.dispatchEvent(Event.SelectGuildAvatarBg, guildIconCfg);
  }

  touchArea(): ChildState {
    return {};
  }
}
