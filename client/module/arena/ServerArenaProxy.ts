import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { ServerArenaModule } from '#client/module/arena/ServerArenaModule';
import { ServerArenaModuleEventType } from '#client/module/arena/ServerArenaModuleEventType';
import { ServerArenaDefine } from '#client/proxy/define/ServerArenaDefine';
import type * as Proto from '#client/proxy/proto/ServerArenaProto';

/** The arena in which the worlds meet. */
@RefClass
export class ServerArenaProxy extends BaseProxy(ServerArenaDefine) {
  static get Ins() {
    return single(this);
  }

  GetServerArenaInfoRResponse(reply: Proto.GetServerArenaInfoR_ServerArena_S2C): void {
    take(reply);
  }

  RefreshRResponse({ rivals }: Proto.RefreshR_ServerArena_S2C): void {
    ServerArenaModule.Ins.updateChalList(rivals);
    ServerArenaModule.Ins.dispatchEvent(ServerArenaModuleEventType.RefreshRResponse);
  }

  /** The result view has shown the rewards already. */
  ChallengeRResponse(reply: Proto.ChallengeR_ServerArena_S2C): void {
    ServerArenaModule.Ins.updateExtInfo(reply.extInfo);
    take(reply);
    ServerArenaModule.Ins.updateChalList(reply.rivals);
  }

  GetBattleRecordsRResponse({ records }: Proto.GetBattleRecordsR_ServerArena_S2C, [show]: [((list: typeof records) => void)?]): void {
    show?.(records);
  }

  BuyTicketsRResponse(reply: Proto.BuyTicketsR_ServerArena_S2C): void {
    take(reply);
  }
}

function take({ info, warType, clientReward, clientCost }: Proto.GetServerArenaInfoR_ServerArena_S2C): void {
  EntityDataParser.Ins.handleClientRewardAndCost(clientReward, clientCost, false);
  ServerArenaModule.Ins.warType = warType;
  ServerArenaModule.Ins.updateInfo(info);
}
