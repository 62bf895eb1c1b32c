import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { QualifyingModule } from '#client/module/qualifying/QualifyingModule';
import { QualifyingDefine } from '#client/proxy/define/QualifyingDefine';
import type * as Proto from '#client/proxy/proto/QualifyingProto';

type Reply = Pick<Proto.ReceiveHLevelRewardR_Qualifying_S2C, 'player' | 'clientReward' | 'clientCost'>;

/** Ranked matches. */
@RefClass
export class QualifyingProxy extends BaseProxy(QualifyingDefine) {
  static get Ins() {
    return single(this);
  }

  GetClientInfoRResponse({ player, areaId, areas }: Proto.GetClientInfoR_Qualifying_S2C): void {
    QualifyingModule.Ins.updateInfo(player);
    QualifyingModule.Ins.updateArea(areaId);
    QualifyingModule.Ins.updateAreaTotalNum(areas);
  }

  ReceiveBattleTimesRewardRResponse(reply: Proto.ReceiveBattleTimesRewardR_Qualifying_S2C): void {
    take(reply, true);
  }

  ReceiveHLevelRewardRResponse(reply: Proto.ReceiveHLevelRewardR_Qualifying_S2C): void {
    take(reply, true);
  }

  BuyBattleTimesRResponse(reply: Proto.BuyBattleTimesR_Qualifying_S2C): void {
    take(reply, false);
  }

  StartMatchRResponse(reply: Proto.StartMatchR_Qualifying_S2C): void {
    take(reply, false);
    QualifyingModule.Ins.matched(reply.match);
  }

  ReceiveHangUpRewardsRResponse(reply: Proto.ReceiveHangUpRewardsR_Qualifying_S2C): void {
    take(reply, true);
  }

  GetPublicRobotRResponse({ robots }: Proto.GetPublicRobotR_Qualifying_S2C, [show]: [((people: typeof robots) => void)?]): void {
    show?.(robots);
  }

  GetRankByAreaIdRResponse({ areaId, rankData }: Proto.GetRankByAreaIdR_Qualifying_S2C): void {
    QualifyingModule.Ins.keepAreaRanks(areaId, rankData ?? null);
  }

  ThumbsUpPlayerRResponse({ err, clientReward }: Proto.ThumbsUpPlayerR_Qualifying_S2C, _args: unknown[], id: number): void {
    if (err > 0) return SocketMgr.Ins.showError(this._m, id, err);
    EntityDataParser.Ins.handleClientRewardAndCost(clientReward, null);
  }

  /** The result view has shown the rewards already. */
  FightRResponse(reply: Proto.FightR_Qualifying_S2C): void {
    take(reply, false);
  }
}

function take({ player, clientReward, clientCost }: Reply, shows: boolean): void {
  EntityDataParser.Ins.handleClientRewardAndCost(clientReward, clientCost, shows);
  QualifyingModule.Ins.updateInfo(player);
}
