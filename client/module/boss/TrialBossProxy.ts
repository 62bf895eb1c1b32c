import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { TrialBossModule } from '#client/module/boss/TrialBossModule';
import { TrialBossDefine } from '#client/proxy/define/TrialBossDefine';
import type * as Proto from '#client/proxy/proto/TrialBossProto';

/** The invader of the day. */
@RefClass
export class TrialBossProxy extends BaseProxy(TrialBossDefine) {
  static get Ins() {
    return single(this);
  }

  GetTrialBossInfoRResponse({ info }: Proto.GetTrialBossInfoR_TrialBoss_S2C): void {
    TrialBossModule.Ins.updateInfo(info);
  }

  ChallengeTrialBossRResponse(reply: Proto.ChallengeTrialBossR_TrialBoss_S2C): void {
    EntityDataParser.Ins.handleClientRewardAndCost(reply.clientReward, null, false);
    TrialBossModule.Ins.fought(reply);
    TrialBossModule.Ins.updateInfo(reply.info);
  }

  BuyTrialBossTimesRResponse({ info, clientCost }: Proto.BuyTrialBossTimesR_TrialBoss_S2C): void {
    EntityDataParser.Ins.handleClientRewardAndCost(null, clientCost, false);
    TrialBossModule.Ins.updateInfo(info);
  }
}
