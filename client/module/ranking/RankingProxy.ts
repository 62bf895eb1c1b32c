import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { RankModule, type RankCallback } from '#client/module/ranking/RankModule';
import { RankingDefine } from '#client/proxy/define/RankingDefine';
import type { CommonRankP_Ranking_S2C, GetCommonRankR_Ranking_S2C, RankingType_Ranking_Enum } from '#client/proxy/proto/RankingProto';

/** Who is the best at something. */
@RefClass
export class RankingProxy extends BaseProxy(RankingDefine) {
  static get Ins() {
    return single(this);
  }

  GetCommonRankRResponse({ list }: GetCommonRankR_Ranking_S2C, [type, subType, callback]: [RankingType_Ranking_Enum, number, RankCallback]): void {
    RankModule.Ins.keep(type, subType, list ?? null);
    callback(list ?? null);
  }

  CommonRankPPush({ rankType, subType, list }: CommonRankP_Ranking_S2C): void {
    RankModule.Ins.keep(rankType, subType, list);
  }
}
