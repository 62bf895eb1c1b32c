import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { ROUTE_NAMES } from '#client/module/guildWar/GuildWarType';
import { PlayerHeadDataComponent } from '#client/module/player/items/PlayerHeadDataComponent';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import type { BaseInfo_GameDef_S2C as BaseInfo } from '#client/proxy/proto/GameDefProto';

/** `route`: where he stands this evening; 0 for who sleeps through it. */
export type GuildWarMemberItemVo = { baseInfo: BaseInfo; route: number; isOwn: boolean };

const COVER = 'guild_war/new_ui/field/blanket';

/** A member of one of the two guilds. */
@RefClass
export class GuildWarMemberItem extends BaseComponent<GuildWarMemberItemVo> {
  @child(PlayerHeadDataComponent) accessor playerHead!: PlayerHeadDataComponent;
  @child(GameLabel) accessor name_lb!: GameLabel;
  @child(GameLabel) accessor fightcap_lb!: GameLabel;
  @child(GameSprite) accessor cover_img!: GameSprite;
  @child(GameLabel) accessor route_lb!: GameLabel;
  @child(CommonButtonComponent) accessor team_btn!: CommonButtonComponent;

  protected override onLoad(): void {
    this.team_btn.onTap(() => openView('GuildWarFormationShowView', UILayerType.View, { baseInfo: this._data.baseInfo }));
  }

  override setData(data: GuildWarMemberItemVo): void {
    super.setData(data);
    const { baseInfo, route, isOwn } = data;
    this.cover_img.source = `${COVER}_${!route ? 'idle' : isOwn ? 'l' : 'r'}`;
    this.playerHead.data = { baseInfo };
    this.name_lb.string = baseInfo.name;
    this.fightcap_lb.string = NumberFormatUtils.formatNumStyle1(baseInfo.fightCap);
    this.route_lb.string = i18n(ROUTE_NAMES[route] ?? '未报名');
    this.team_btn.node.active = route > 0;
  }
}
