import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { SummonerModule } from '#client/module/summoner/SummonerModule';
import { SummonerDefine } from '#client/proxy/define/SummonerDefine';
import type { SClientCost_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import type * as Proto from '#client/proxy/proto/SummonerProto';

type Growth = { info: Proto.SummonerInfo_Summoner_S2C; clientCost: SClientCost_GameDef_S2C };

/** The player's own character. The caller's first value hears when a step is done. */
@RefClass
export class SummonerProxy extends BaseProxy(SummonerDefine) {
  static get Ins() {
    return single(this);
  }

  GetSummonerInfoRResponse({ info }: Proto.GetSummonerInfoR_Summoner_S2C): void {
    SummonerModule.Ins.updateInfo(info);
  }

  SummonerUpGradeRResponse(reply: Proto.SummonerUpGradeR_Summoner_S2C, args: unknown[]): void {
    grow(reply, args);
  }

  SummonerUpSectionRResponse(reply: Proto.SummonerUpSectionR_Summoner_S2C, args: unknown[]): void {
    grow(reply, args);
  }

  ActivateDestinyRResponse(reply: Proto.ActivateDestinyR_Summoner_S2C, args: unknown[]): void {
    grow(reply, args);
  }

  SetBattleSkillsRResponse({ info }: Proto.SetBattleSkillsR_Summoner_S2C): void {
    SummonerModule.Ins.updateInfo(info);
  }

  SummonerInfoPPush({ info }: Proto.SummonerInfoP_Summoner_S2C): void {
    SummonerModule.Ins.updateInfo(info);
  }
}

function grow({ info, clientCost }: Growth, [onGrown]: unknown[]): void {
  EntityDataParser.Ins.handleClientRewardAndCost(null, clientCost);
  SummonerModule.Ins.updateInfo(info);
  if (typeof onGrown === 'function') onGrown();
}
