import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { ReplacementDefine } from '#client/proxy/define/ReplacementDefine';
import type * as Proto from '#client/proxy/proto/ReplacementProto';

/** Turns what a player has too much of into something else. */
@RefClass
export class ReplacementProxy extends BaseProxy(ReplacementDefine) {
  static get Ins() {
    return single(this);
  }

  ReplaceHeroChipRResponse({ clientReward, clientCost }: Proto.ReplaceHeroChipR_Replacement_S2C): void {
    EntityDataParser.Ins.handleClientRewardAndCost(clientReward, clientCost);
  }
}
