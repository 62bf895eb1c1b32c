import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { GuildWarEventType as Event } from '#client/module/guildWar/GuildWarEventType';
import { GuildWarModule } from '#client/module/guildWar/GuildWarModule';
import { PlayerHeadDataComponent } from '#client/module/player/items/PlayerHeadDataComponent';
import { PlayerModule } from '#client/module/player/PlayerModule';
import type { BaseInfo_GameDef_S2C as BaseInfo } from '#client/proxy/proto/GameDefProto';
import { Node } from '#engine/Node';

/** `baseInfo`: null for a bunk that nobody has taken. `canMove`: the player is an officer, and line-ups are still open. */
export type GuildWarRouteInfoItemVo = { routeIndex: number; baseInfo: BaseInfo | null; place: number; canMove: boolean };

/** A member on his route. */
@RefClass
export class GuildWarRouteInfoItem extends BaseComponent<GuildWarRouteInfoItemVo> {
  @child(PlayerHeadDataComponent) accessor playerHead!: PlayerHeadDataComponent;
  @child(GameLabel) accessor place_lb!: GameLabel;
  @child(GameLabel) accessor name_lb!: GameLabel;
  @child(GameLabel) accessor fightcap_lb!: GameLabel;
  @child(GameButton) accessor operate_btn!: GameButton;
  @child(Node) accessor own_img!: Node;
  @child(Node) accessor empty_img!: Node;

  protected override onLoad(): void {
    this.operate_btn.onTap(() => GuildWarModule.Ins.dispatchEvent(Event.SelectChangeRouteOperateBtn, this));
  }

  override setData(data: GuildWarRouteInfoItemVo): void {
    super.setData(data);
    const { baseInfo, place, canMove } = data;
    this.playerHead.node.active = baseInfo !== null;
    this.empty_img.active = baseInfo === null;
    if (baseInfo) this.playerHead.data = { baseInfo };
    this.place_lb.string = String(place);
    this.name_lb.string = baseInfo?.name ?? i18n('空床');
    this.fightcap_lb.string = baseInfo ? i18n`战力：${NumberFormatUtils.formatNumStyle1(baseInfo.fightCap)}` : i18n('铺好了，等人来');
    this.operate_btn.node.active = canMove && baseInfo !== null;
    this.own_img.active = baseInfo !== null && baseInfo.playerId === PlayerModule.Ins.playerInfo?.playerId;
  }
}
