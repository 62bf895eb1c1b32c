import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { NodeRecordEventType } from '#client/core/nodeRecord/NodeRecordEventType';
import { NodeRecordMgr } from '#client/core/nodeRecord/NodeRecordMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { ToyMakerEventType, ToyMakerModule } from '#client/module/toyMaker/ToyMakerModule';
import { ToyMakerDefine } from '#client/proxy/define/ToyMakerDefine';
import type * as Proto from '#client/proxy/proto/ToyMakerProto';

/** The claw machines out of which toys come. */
@RefClass
export class ToyMakerProxy extends BaseProxy(ToyMakerDefine) {
  static get Ins() {
    return single(this);
  }

  GetToyMakerInfoRResponse(reply: Proto.GetToyMakerInfoR_ToyMaker_S2C): void {
    ToyMakerModule.Ins.initInfo(reply);
  }

  /** What the claw has got is the player's at once; the screen only shows how. */
  MakeRResponse(reply: Proto.MakeR_ToyMaker_S2C): void {
    const { toyMaker, clientReward, clientCost, bingo } = reply;
    EntityDataParser.Ins.handleClientRewardAndCost(clientReward, clientCost, false);
    ToyMakerModule.Ins.toyMakerCallBack(toyMaker, ToyMakerEventType.toyMaker, { code: toyMaker.code, clientReward, clientCost, bingo });
    NodeRecordMgr.Ins.dispatchEvent(NodeRecordEventType.ToyMaker, reply);
  }

  ReceiveGradeRewardRResponse({ grade, clientReward }: Proto.ReceiveGradeRewardR_ToyMaker_S2C): void {
    EntityDataParser.Ins.handleClientRewardAndCost(clientReward, null);
    ToyMakerModule.Ins.updateGrade(grade);
  }
}
