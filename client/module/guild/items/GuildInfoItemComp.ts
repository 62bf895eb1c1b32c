import { ConstLO } from '#client/config/ConstLO';
import { GuildLevelUpgradeLO } from '#client/config/lo/GuildLevelUpgradeLO';
import { serverTime, TimerManager } from '#client/core/manager/TimerManager';
import { NodeRecordEventType } from '#client/core/nodeRecord/NodeRecordEventType';
import { NodeRecordMgr } from '#client/core/nodeRecord/NodeRecordMgr';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { GuildModule } from '#client/module/guild/GuildModule';
import { GuildModuleEventType as Event } from '#client/module/guild/GuildModuleEventType';
import { GuildProxy } from '#client/module/guild/GuildProxy';
import { showFlag } from '#client/module/guild/views/GuildBase';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { EGuildOperationType_Guild_Enum as Operation, GuildOperation_Guild_C2S, type GuildInfo_Guild_S2C as GuildInfo } from '#client/proxy/proto/GuildProto';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';

export type GuildInfoItemVo = { guildInfo: GuildInfo; applied: boolean; selectStatus: boolean };

/** A guild that one could join. */
@RefClass
export class GuildInfoItemComp extends BaseComponent<GuildInfoItemVo> {
  @child(Node) accessor select_img!: Node;
  @child(Node) accessor gp_flag!: Node;
  @child(GameSprite) accessor avatarIconImg!: GameSprite;
  @child(GameSprite) accessor avatarBgImg!: GameSprite;
  @child(GameLabel) accessor nameLb!: GameLabel;
  @child(GameLabel) accessor numLb!: GameLabel;
  @child(GameLabel) accessor fightCapLb!: GameLabel;
  @child(GameLabel) accessor requireLb!: GameLabel;
  @child(CommonButtonComponent) accessor btn_join!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor btn_require!: CommonButtonComponent;

  override setData(data: GuildInfoItemVo): void {
    super.setData(data);
    const { guildInfo, applied, selectStatus } = data;
    this.select_img.active = selectStatus;
    showFlag(this.avatarIconImg, this.avatarBgImg, guildInfo);
    this.nameLb.string = guildInfo.name;
    this.numLb.string = `${guildInfo.num}/${limitOf(guildInfo)}`;
    this.fightCapLb.string = NumberFormatUtils.formatNumStyle1(guildInfo.fightCap);
    const { requireFightCap } = guildInfo.requireInfo;
    const isFull = guildInfo.num >= limitOf(guildInfo);
    const asks = !applied && !isFull && requireFightCap > 0;
    this.btn_require.node.active = this.requireLb.node.active = asks;
    this.btn_join.node.active = !asks;
    this.requireLb.string = i18n`要求战力${NumberFormatUtils.formatNumStyle1(requireFightCap)}`;
    this.btn_require.grayEffect.enabled = requireFightCap > ownPower();
    this.btn_join.spriteBg!.source = `resources/ui/kit/btn_${applied ? 'grey' : 'yellow'}`;
    this.btn_join.string = applied ? i18n('取 消') : isFull ? i18n('人数已满') : i18n('加入');
    this.btn_join.grayEffect.enabled = !applied && isFull;
  }

  protected override onLoad(): void {
    for (const button of [this.btn_join, this.btn_require]) button.onTap(this.#join, this);
    onTap(this.gp_flag, () => openView('GuildDetailView', UILayerType.View, { guildInfo: this.data.guildInfo }));
    onTap(this.node, () => GuildModule.Ins.dispatchEvent(Event.SelectGuildInfoItem, this.data.guildInfo));
  }

  #join(): void {
    const { guildInfo, applied } = this.data;
    const fault = applied ? '' : whyNot(guildInfo);
    if (fault) return PopMgr.Ins.show(fault);
    const request = new GuildOperation_Guild_C2S({ id: guildInfo.id, operationType: applied ? Operation.CancelJoin : Operation.Join });
    GuildProxy.Ins.GuildOperationRequest(request, [request, guildInfo]);
    if (!applied) NodeRecordMgr.Ins.dispatchEvent(NodeRecordEventType.JoinGangs);
  }
}

export const limitOf = ({ level }: GuildInfo): number => GuildLevelUpgradeLO.get(level)?.mLimit ?? 0;
const ownPower = (): number => PlayerModule.Ins.playerInfo?.fightCap ?? 0;

function whyNot(guild: GuildInfo): string {
  const limit = ConstLO.number('QuitGuildTimeLimit');
  const { lastQuitGuildDt } = GuildModule.Ins.playerGuild;
  if (lastQuitGuildDt && serverTime() <= lastQuitGuildDt + limit) {
    return i18n`退出联盟后${TimerManager.Ins.getFormatBySecond2(limit)}内无法加入其他联盟`;
  }
  if (guild.num >= limitOf(guild)) return i18n('人数已满');
  return guild.requireInfo.requireFightCap > ownPower() ? i18n('您的战力不符合需求') : '';
}
