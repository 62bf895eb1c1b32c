import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { GuildWarEventType as Event } from '#client/module/guildWar/GuildWarEventType';
import { GuildWarModule } from '#client/module/guildWar/GuildWarModule';
import { GuildWarDefine } from '#client/proxy/define/GuildWarDefine';
import type * as Proto from '#client/proxy/proto/GuildWarProto';

/** The war of the guilds. What changes in the own match comes by `GuildWarInfoP`. */
@RefClass
export class GuildWarProxy extends BaseProxy(GuildWarDefine) {
  static get Ins() {
    return single(this);
  }

  GetGuildWarInfoRResponse(reply: Proto.GetGuildWarInfoR_GuildWar_S2C): void {
    GuildWarModule.Ins.setInfo(reply);
    GuildWarModule.Ins.dispatchEvent(Event.GetGuildWarInfoRResponse);
  }

  GuildWarInfoPPush(push: Proto.GuildWarInfoP_GuildWar_S2C): void {
    GuildWarModule.Ins.setInfo(push);
  }

  UseLightningRResponse(_reply: Proto.UseLightningR_GuildWar_S2C, [done]: unknown[]): void {
    (done as (() => void) | undefined)?.();
  }

  GetRoundMatchesRResponse(reply: Proto.GetRoundMatchesR_GuildWar_S2C, [done]: unknown[]): void {
    GuildWarModule.Ins.setMatches(reply.guilds);
    (done as ((reply: Proto.GetRoundMatchesR_GuildWar_S2C) => void) | undefined)?.(reply);
  }

  GetFightDetailRResponse(reply: Proto.GetFightDetailR_GuildWar_S2C, [done]: unknown[]): void {
    GuildWarModule.Ins.setFighters(reply.fighters);
    (done as ((reply: Proto.GetFightDetailR_GuildWar_S2C) => void) | undefined)?.(reply);
  }
}
