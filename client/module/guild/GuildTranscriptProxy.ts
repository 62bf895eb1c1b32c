import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { GuildModule } from '#client/module/guild/GuildModule';
import { GuildTranscriptDefine } from '#client/proxy/define/GuildTranscriptDefine';
import type * as Proto from '#client/proxy/proto/GuildTranscriptProto';

/** The boss of the own guild. */
@RefClass
export class GuildTranscriptProxy extends BaseProxy(GuildTranscriptDefine) {
  static get Ins() {
    return single(this);
  }

  GetGuildTranscriptInfoRResponse({ info }: Proto.GetGuildTranscriptInfoR_GuildTranscript_S2C): void {
    GuildModule.Ins.setBossInfo(info);
  }

  GetGuildTranscriptDetailInfoRResponse({ detail }: Proto.GetGuildTranscriptDetailInfoR_GuildTranscript_S2C, [callback]: unknown[]): void {
    GuildModule.Ins.setBossDetail(detail);
    if (typeof callback === 'function') callback(detail);
  }

  /** What it brings is shown when the battle is over. */
  ChallengeGuildTranscriptRResponse(reply: Proto.ChallengeGuildTranscriptR_GuildTranscript_S2C, [request]: unknown[]): void {
    EntityDataParser.Ins.handleClientRewardAndCost(null, reply.clientCost);
    GuildModule.Ins.setBossInfo(reply.info);
    GuildModule.Ins.challenged(reply.clientReward, (request as { watchAd?: boolean } | undefined)?.watchAd === true);
  }

  /** Another member has struck. */
  GuildTranscriptPPush({ detail, info }: Proto.GuildTranscriptP_GuildTranscript_S2C): void {
    GuildModule.Ins.setBossDetail(detail);
    GuildModule.Ins.setBossInfo(info);
  }
}
