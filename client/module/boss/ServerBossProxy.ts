import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { ServerBossModule } from '#client/module/boss/ServerBossModule';
import { ServerBossDefine } from '#client/proxy/define/ServerBossDefine';
import type * as Proto from '#client/proxy/proto/ServerBossProto';

/** The king whom the whole server fights. */
@RefClass
export class ServerBossProxy extends BaseProxy(ServerBossDefine) {
  static get Ins() {
    return single(this);
  }

  GetServerBossInfoRResponse(reply: Proto.GetServerBossInfoR_ServerBoss_S2C): void {
    ServerBossModule.Ins.updateState(reply);
  }

  ChallengeServerBossRResponse(reply: Proto.ChallengeServerBossR_ServerBoss_S2C): void {
    EntityDataParser.Ins.handleClientRewardAndCost(reply.clientReward, null, false);
    ServerBossModule.Ins.fought(reply);
    ServerBossModule.Ins.updateState(reply);
  }

  BuyServerBossTimesRResponse(reply: Proto.BuyServerBossTimesR_ServerBoss_S2C): void {
    EntityDataParser.Ins.handleClientRewardAndCost(null, reply.clientCost, false);
    ServerBossModule.Ins.updateState(reply);
  }

  BossInfoPPush({ bossInfo }: Proto.BossInfoP_ServerBoss_S2C): void {
    ServerBossModule.Ins.updateBoss(bossInfo);
  }
}
