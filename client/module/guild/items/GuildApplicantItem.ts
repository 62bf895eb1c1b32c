import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { GuildProxy } from '#client/module/guild/GuildProxy';
import type { BaseInfo_GameDef_S2C as BaseInfo } from '#client/proxy/proto/GameDefProto';
import { EGuildOperationType_Guild_Enum as Operation, GuildOperation_Guild_C2S } from '#client/proxy/proto/GuildProto';

/** Somebody at the door of the guild. */
@RefClass
export class GuildApplicantItem extends ListItemRenderComponent<BaseInfo> {
  playerHead_node(): ChildState {
    return { data: { baseInfo: this.data } };
  }

  nameLb(): ChildState {
    return { string: this.data.name };
  }

  fightCapLb(): ChildState {
    return { string: NumberFormatUtils.formatNumStyle1(this.data.fightCap) };
  }

  onBtnAgreeTap(): void {
    this.#decide(Operation.AgreeJoin);
  }

  onBtnRejectTap(): void {
    this.#decide(Operation.RejectJoin);
  }

  btn_agree(): ChildState {
    return {};
  }

  btn_reject(): ChildState {
    return {};
  }

  #decide(operationType: Operation): void {
    const request = new GuildOperation_Guild_C2S({ id: this.data.playerId, operationType });
    GuildProxy.Ins.GuildOperationRequest(request, [request]);
  }
}
