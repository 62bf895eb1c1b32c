import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { DecomposeModule, DecomposeModuleEventType } from '#client/module/decompose/DecomposeModule';
import { DecomposeDefine } from '#client/proxy/define/DecomposeDefine';
import type * as Proto from '#client/proxy/proto/DecomposeProto';

/** What becomes of things that are taken apart. */
@RefClass
export class DecomposeProxy extends BaseProxy(DecomposeDefine) {
  static get Ins() {
    return single(this);
  }

  DecomposePreviewRResponse({ clientReward }: Proto.DecomposePreviewR_Decompose_S2C): void {
    DecomposeModule.Ins.dispatchEvent(DecomposeModuleEventType.DecomposePreviewResponse, clientReward);
  }

  DecomposeRResponse({ clientReward }: Proto.DecomposeR_Decompose_S2C): void {
    EntityDataParser.Ins.handleClientRewardAndCost(clientReward, null);
    DecomposeModule.Ins.dispatchEvent(DecomposeModuleEventType.DecomposeRResponse);
  }
}
