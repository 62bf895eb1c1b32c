import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { GuildModule } from '#client/module/guild/GuildModule';
import { GuildModuleEventType as Event } from '#client/module/guild/GuildModuleEventType';
import { GuildSkillDefine } from '#client/proxy/define/GuildSkillDefine';
import type * as Proto from '#client/proxy/proto/GuildSkillProto';

@RefClass
export class GuildSkillProxy extends BaseProxy(GuildSkillDefine) {
  static get Ins() {
    return single(this);
  }

  GetGuildSkillInfoRResponse(reply: Proto.GetGuildSkillInfoR_GuildSkill_S2C): void {
    GuildModule.Ins.setSkills(reply, Event.GetGuildSkillInfoRResponse);
  }

  LearnGuildSkillRResponse(reply: Proto.LearnGuildSkillR_GuildSkill_S2C): void {
    EntityDataParser.Ins.handleClientRewardAndCost(null, reply.clientCost);
    GuildModule.Ins.setSkills(reply, Event.LearnGuildSkillRResponse);
  }

  ResetGuildSkillRResponse(reply: Proto.ResetGuildSkillR_GuildSkill_S2C): void {
    EntityDataParser.Ins.handleClientRewardAndCost(reply.clientReward, reply.clientCost);
    GuildModule.Ins.setSkills(reply, Event.ResetGuildSkillRResponse);
  }
}
