import { defineModule } from '#client/extension/stream/defineModule';
import {
  CommonRankP_Ranking_S2C, GetCommonRank_Ranking_C2S, GetCommonRankR_Ranking_S2C, GetTeamCommonRank_Ranking_C2S,
  GetTeamCommonRankR_Ranking_S2C, Rank_Ranking_S2C, RankList_Ranking_S2C,
} from '#client/proxy/proto/RankingProto';

export const RankingDefine = defineModule(111, {
  Rank_Ranking_S2C,
  RankList_Ranking_S2C,
  GetCommonRank_Ranking_C2S,
  GetCommonRankR_Ranking_S2C,
  GetTeamCommonRank_Ranking_C2S,
  GetTeamCommonRankR_Ranking_S2C,
  CommonRankP_Ranking_S2C,
});
