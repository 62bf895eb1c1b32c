import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { GuildProxy } from '#client/module/guild/GuildProxy';
import { GuildBasePanel } from '#client/module/guild/views/GuildBase';
import { PlayerHeadDataComponent } from '#client/module/player/items/PlayerHeadDataComponent';
import { EGuildOperationType_Guild_Enum as Operation, GuildOperation_Guild_C2S, type GuildMember_Guild_S2C as Member } from '#client/proxy/proto/GuildProto';
import { isPresident } from '#client/rules/guild';

/** The crown goes to somebody else. */
@RefClass
export class GuildTransferringView extends GuildBasePanel {
  override skinName = 'guild/prefabs/view/guildTransferringView';
  override isOpenTo = isPresident;
  @child(PlayerHeadDataComponent) accessor playerHead!: PlayerHeadDataComponent;
  @child(GameLabel) accessor lb_tip!: GameLabel;
  @child(GameButton) accessor btn_confirm!: GameButton;
  @child(GameButton) accessor btn_cancel!: GameButton;
  #member: Member | null = null;

  override addEvents(): void {
    this.needs.tap(this.btn_cancel, this.close);
    this.needs.tap(this.btn_confirm, this.#transfer);
  }

  override updateView(member?: Member): void {
    this.#member = member ?? null;
    if (!member) return;
    this.playerHead.data = { baseInfo: member.baseInfo };
    this.lb_tip.string = i18n`把盟主的位置转让给${member.baseInfo.name}吗？你会成为普通成员，这件事收不回来。`;
  }

  #transfer(): void {
    if (!this.#member) return;
    const request = new GuildOperation_Guild_C2S({ id: this.#member.baseInfo.playerId, operationType: Operation.Transfer });
    GuildProxy.Ins.GuildOperationRequest(request, [request]);
    this.close();
  }
}
