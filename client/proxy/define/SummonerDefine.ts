import { defineModule } from '#client/extension/stream/defineModule';
import {
  ActivateDestiny_Summoner_C2S, ActivateDestinyR_Summoner_S2C, GetSummonerInfo_Summoner_C2S,
  GetSummonerInfoR_Summoner_S2C, SetBattleSkills_Summoner_C2S, SetBattleSkillsR_Summoner_S2C,
  SummonerInfo_Summoner_S2C, SummonerInfoP_Summoner_S2C, SummonerUpGrade_Summoner_C2S, SummonerUpGradeR_Summoner_S2C,
  SummonerUpSection_Summoner_C2S, SummonerUpSectionR_Summoner_S2C,
} from '#client/proxy/proto/SummonerProto';

export const SummonerDefine = defineModule(149, {
  SummonerInfo_Summoner_S2C,
  GetSummonerInfo_Summoner_C2S,
  GetSummonerInfoR_Summoner_S2C,
  SummonerUpGrade_Summoner_C2S,
  SummonerUpGradeR_Summoner_S2C,
  SummonerUpSection_Summoner_C2S,
  SummonerUpSectionR_Summoner_S2C,
  ActivateDestiny_Summoner_C2S,
  ActivateDestinyR_Summoner_S2C,
  SetBattleSkills_Summoner_C2S,
  SetBattleSkillsR_Summoner_S2C,
  SummonerInfoP_Summoner_S2C,
});
