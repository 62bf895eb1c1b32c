import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { RuneModule } from '#client/module/rune/RuneModule';
import { RuneDefine } from '#client/proxy/define/RuneDefine';
import type * as Proto from '#client/proxy/proto/RuneProto';

/** Runes: those in the bag, and those that the heroes wear. */
@RefClass
export class RuneProxy extends BaseProxy(RuneDefine) {
  static get Ins() {
    return single(this);
  }

  GetRuneInfoRResponse({ runes, heroRunes }: Proto.GetRuneInfoR_Rune_S2C): void {
    RuneModule.Ins.initRunes(runes, heroRunes);
  }

  PutOnRuneRResponse({ runes, heroRunes }: Proto.PutOnRuneR_Rune_S2C): void {
    RuneModule.Ins.updateHeroRunes(runes, heroRunes);
  }

  PutDownRuneRResponse({ runes, heroRunes }: Proto.PutDownRuneR_Rune_S2C): void {
    RuneModule.Ins.updateHeroRunes(runes, heroRunes);
  }

  RuneInfoPPush({ runes }: Proto.RuneInfoP_Rune_S2C): void {
    RuneModule.Ins.updateRunes(runes);
  }

  CombineRuneRResponse({ clientReward }: Proto.CombineRuneR_Rune_S2C): void {
    EntityDataParser.Ins.handleClientRewardAndCost(clientReward, null);
  }
}
