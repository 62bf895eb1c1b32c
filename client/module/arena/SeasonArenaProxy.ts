import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { SeasonArenaModule } from '#client/module/arena/SeasonArenaModule';
import { SeasonArenaDefine } from '#client/proxy/define/SeasonArenaDefine';
import type * as Proto from '#client/proxy/proto/SeasonArenaProto';

/** The arena of the player's own server. */
@RefClass
export class SeasonArenaProxy extends BaseProxy(SeasonArenaDefine) {
  static get Ins() {
    return single(this);
  }

  GetSeasonArenaInfoRResponse({ info, clientReward }: Proto.GetSeasonArenaInfoR_SeasonArena_S2C): void {
    EntityDataParser.Ins.handleClientRewardAndCost(clientReward, null, false);
    SeasonArenaModule.Ins.updateInfo(info);
  }

  RefreshRResponse({ rivals }: Proto.RefreshR_SeasonArena_S2C): void {
    SeasonArenaModule.Ins.updateRivals(rivals);
  }

  /** The result view has shown the rewards already. */
  ChallengeRResponse({ info, extInfo, rivals, clientReward, clientCost }: Proto.ChallengeR_SeasonArena_S2C): void {
    EntityDataParser.Ins.handleClientRewardAndCost(clientReward, clientCost, false);
    SeasonArenaModule.Ins.extInfo = extInfo;
    SeasonArenaModule.Ins.updateInfo(info);
    SeasonArenaModule.Ins.updateRivals(rivals);
  }

  GetBattleRecordsRResponse({ records }: Proto.GetBattleRecordsR_SeasonArena_S2C): void {
    SeasonArenaModule.Ins.updateRecords(records);
  }

  BuyTicketsRResponse({ info, clientReward, clientCost }: Proto.BuyTicketsR_SeasonArena_S2C): void {
    EntityDataParser.Ins.handleClientRewardAndCost(clientReward, clientCost, false);
    SeasonArenaModule.Ins.updateInfo(info);
  }
}
