import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { GuildModule } from '#client/module/guild/GuildModule';
import { GuildModuleEventType as Event } from '#client/module/guild/GuildModuleEventType';
import { GuildDefine } from '#client/proxy/define/GuildDefine';
import type * as Proto from '#client/proxy/proto/GuildProto';

/** The guilds of the server. What changes in the own one comes by `GuildUpdateP`. */
@RefClass
export class GuildProxy extends BaseProxy(GuildDefine) {
  static get Ins() {
    return single(this);
  }

  GetPlayerGuildRResponse(reply: Proto.GetPlayerGuildR_Guild_S2C): void {
    GuildModule.Ins.guildUpdate(reply);
  }

  GuildUpdatePPush(push: Proto.GuildUpdateP_Guild_S2C, args: unknown[]): void {
    GuildModule.Ins.guildUpdate(push, args);
  }

  GetGuildListRResponse({ guilds }: Proto.GetGuildListR_Guild_S2C): void {
    GuildModule.Ins.setGuilds(guilds, Event.GetGuildListRResponse);
  }

  SearchGuildRResponse({ guilds }: Proto.SearchGuildR_Guild_S2C): void {
    GuildModule.Ins.setGuilds(guilds, Event.SearchGuildRResponse);
  }

  GetApplyGuildRResponse({ guildIds }: Proto.GetApplyGuildR_Guild_S2C): void {
    GuildModule.Ins.setApplied(guildIds);
  }

  GetApplyListRResponse({ applicants }: Proto.GetApplyListR_Guild_S2C): void {
    GuildModule.Ins.setApplicants(applicants);
  }

  GetMemberListRResponse({ members }: Proto.GetMemberListR_Guild_S2C): void {
    GuildModule.Ins.setMembers(members);
  }

  GetGuildMemberListRResponse({ members }: Proto.GetGuildMemberListR_Guild_S2C): void {
    GuildModule.Ins.dispatchEvent(Event.GetGuildMemberListRResponse, members);
  }

  GetGuildActionLogLRResponse({ logs }: Proto.GetGuildActionLogLR_Guild_S2C): void {
    GuildModule.Ins.setLogs(logs);
  }

  /** The request heads the arguments. */
  GuildOperationRResponse({ guild }: Proto.GuildOperationR_Guild_S2C, [request]: unknown[]): void {
    GuildModule.Ins.operated((request as Proto.GuildOperation_Guild_C2S).operationType, guild);
  }

  CreateGuildRResponse({ clientCost }: Proto.CreateGuildR_Guild_S2C): void {
    EntityDataParser.Ins.handleClientRewardAndCost(null, clientCost);
    GuildModule.Ins.dispatchEvent(Event.CreateGuildRResponse);
  }

  ChangeNameRResponse({ clientCost }: Proto.ChangeNameR_Guild_S2C): void {
    EntityDataParser.Ins.handleClientRewardAndCost(null, clientCost);
    GuildModule.Ins.dispatchEvent(Event.ChangeNameRResponse);
  }

  SetNoticeRResponse(): void {
    GuildModule.Ins.dispatchEvent(Event.SetNoticeRResponse);
  }

  ChangeAvatarRResponse(): void {
    GuildModule.Ins.dispatchEvent(Event.ChangeAvatarRResponse);
  }

  ModifyRequireRResponse(): void {
    GuildModule.Ins.dispatchEvent(Event.ModifyRequireRResponse);
  }

  GuildDevoteRResponse({ clientReward }: Proto.GuildDevoteR_Guild_S2C): void {
    EntityDataParser.Ins.handleClientRewardAndCost(clientReward, null);
    GuildModule.Ins.dispatchEvent(Event.GuildDevoteRResponse);
  }

  GetDailyActNumRewardRResponse({ clientReward }: Proto.GetDailyActNumRewardR_Guild_S2C): void {
    EntityDataParser.Ins.handleClientRewardAndCost(clientReward, null);
    GuildModule.Ins.dispatchEvent(Event.GetDailyActNumRewardRResponse);
  }
}
