import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { ChatProxy } from '#client/module/chat/ChatProxy';
import { limitOf } from '#client/module/guild/items/GuildInfoItemComp';
import { GuildBasePanel, showFlag } from '#client/module/guild/views/GuildBase';
import { MailModule } from '#client/module/mail/MailModule';
import type { GuildInfo_Guild_S2C as GuildInfo } from '#client/proxy/proto/GuildProto';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';

export type GuildDetailViewVo = { guildInfo?: GuildInfo };

/** One guild, and the way to its president. */
@RefClass
export class GuildDetailView extends GuildBasePanel {
  override skinName = 'guild/prefabs/view/guildDetailView';
  override isOpenTo = () => true;
  @child(GameSprite) accessor avatarIconImg!: GameSprite;
  @child(GameSprite) accessor avatarBgImg!: GameSprite;
  @child(GameLabel) accessor fightCapLb!: GameLabel;
  @child(GameLabel) accessor nameLb!: GameLabel;
  @child(GameLabel) accessor serverLb!: GameLabel;
  @child(GameLabel) accessor presidentLb!: GameLabel;
  @child(GameLabel) accessor numLb!: GameLabel;
  @child(GameLabel) accessor noticeLb!: GameLabel;
  @child(GameButton) accessor btn_chat!: GameButton;
  @child(Node) accessor touchArea!: Node;
  #guild: GuildInfo | undefined;

  override init(): void {
    onTap(this.touchArea, () => this.close());
  }

  override addEvents(): void {
    this.needs.tap(this.btn_chat, this.#contact);
  }

  override updateView(data?: GuildDetailViewVo): void {
    const guild = (this.#guild = data?.guildInfo);
    if (!guild) return;
    showFlag(this.avatarIconImg, this.avatarBgImg, guild);
    this.fightCapLb.string = i18n`战力：${NumberFormatUtils.formatNumStyle1(guild.fightCap)}`;
    this.nameLb.string = guild.name;
    this.serverLb.string = i18n`【${guild.serverId}服】`;
    this.presidentLb.string = guild.presidentName;
    this.numLb.string = `${guild.num}/${limitOf(guild)}`;
    this.noticeLb.string = guild.notice || i18n('这个盟主很懒什么都没留下。');
  }

  #contact(): void {
    if (!this.#guild) return PopMgr.Ins.show(i18n('未联系到该玩家'));
    const { presidentId } = this.#guild;
    if (MailModule.Ins.isInBlackList(presidentId)) return PopMgr.Ins.show(i18n('对方在你的黑名单中'));
    if (!presidentId) return;
    ChatProxy.Ins.AddChatListRequest({ tPlayerId: presidentId }, [() => openView('ChatPmView', UILayerType.View, { privateId: presidentId })]);
    this.close();
  }
}
