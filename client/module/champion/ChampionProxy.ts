import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { ChampionModule } from '#client/module/champion/ChampionModule';
import { ChampionDefine } from '#client/proxy/define/ChampionDefine';
import type * as Proto from '#client/proxy/proto/ChampionProto';

/** The tower of honour. */
@RefClass
export class ChampionProxy extends BaseProxy(ChampionDefine) {
  static get Ins() {
    return single(this);
  }

  GetChampionInfoRResponse(reply: Proto.GetChampionInfoR_Champion_S2C): void {
    take(reply);
  }

  /** The result view has shown the rewards already. */
  ChampionChallengeRResponse(reply: Proto.ChampionChallengeR_Champion_S2C): void {
    take(reply);
  }

  ChampionAchievementRResponse(reply: Proto.ChampionAchievementR_Champion_S2C, [opened]: [(() => void)?]): void {
    opened?.();
    take(reply, true);
    ChampionModule.Ins.boxOpened();
  }

  BuyKeysRResponse(reply: Proto.BuyKeysR_Champion_S2C): void {
    take(reply);
  }

  GetPassInfoRResponse({ passes }: Proto.GetPassInfoR_Champion_S2C, [show]: [((list: typeof passes) => void)?]): void {
    show?.(passes);
  }
}

function take({ info, clientReward, clientCost }: Proto.GetChampionInfoR_Champion_S2C, shows = false): void {
  EntityDataParser.Ins.handleClientRewardAndCost(clientReward, clientCost, shows);
  ChampionModule.Ins.updateInfo(info);
}
