import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import '#client/module/guild/items/GuildApplicantItem';
import { GuildModuleEventType as Event } from '#client/module/guild/GuildModuleEventType';
import { GuildProxy } from '#client/module/guild/GuildProxy';
import { GuildBasePanel } from '#client/module/guild/views/GuildBase';
import type { BaseInfo_GameDef_S2C as BaseInfo } from '#client/proxy/proto/GameDefProto';
import { EGuildOperationType_Guild_Enum as Operation, GuildOperation_Guild_C2S } from '#client/proxy/proto/GuildProto';
import { isOfficer } from '#client/rules/guild';

/** Who would like to join. */
@RefClass
export class GuildApplicantListView extends GuildBasePanel {
  override skinName = 'guild/prefabs/view/guildApplicantListView';
  override isOpenTo = isOfficer;
  @child(ScrollerListComponent) accessor list!: ScrollerListComponent<BaseInfo>;
  @child(GameButton) accessor btn_agreeAll!: GameButton;
  @child(GameButton) accessor btn_rejectAll!: GameButton;

  override addEvents(): void {
    const { needs } = this;
    needs.tap(this.btn_agreeAll, () => this.#decide(Operation.AgreeAll));
    needs.tap(this.btn_rejectAll, () => this.#decide(Operation.RejectAll));
    needs.listen(this.guild, Event.GetApplyListRResponse, this.updateView);
    needs.listen(this.guild, Event.GetPlayerGuildRResponse, () => GuildProxy.Ins.GetApplyListRequest());
  }

  override initRunData(): void {
    GuildProxy.Ins.GetApplyListRequest();
  }

  override updateView(): void {
    const applicants = [...this.guild.applicants ?? []];
    this.list.dataProvider = applicants;
    for (const { node } of [this.btn_agreeAll, this.btn_rejectAll]) node.active = applicants.length > 0;
  }

  #decide(operationType: Operation): void {
    const request = new GuildOperation_Guild_C2S({ id: 0, operationType });
    GuildProxy.Ins.GuildOperationRequest(request, [request]);
  }
}
