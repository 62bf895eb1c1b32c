import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { reportFirst } from '#client/core/nodeRecord/firstTime';
import { NodeRecordEventType } from '#client/core/nodeRecord/NodeRecordEventType';
import { NodeRecordMgr } from '#client/core/nodeRecord/NodeRecordMgr';
import { ReportType } from '#client/core/utils/enum/ReportTypeEnum';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { GashaponModule } from '#client/module/gasha/GashaponModule';
import { GashaponDefine } from '#client/proxy/define/GashaponDefine';
import type * as Proto from '#client/proxy/proto/GashaponProto';

/** The machines out of which heroes come. */
@RefClass
export class GashaponProxy extends BaseProxy(GashaponDefine) {
  static get Ins() {
    return single(this);
  }

  GetUserGashaponInfoRResponse({ info }: Proto.GetUserGashaponInfoR_Gashapon_S2C): void {
    GashaponModule.Ins.updateInfos([info]);
  }

  GetUserGashaponInfosRResponse({ infos }: Proto.GetUserGashaponInfosR_Gashapon_S2C): void {
    GashaponModule.Ins.updateInfos(infos);
  }

  /** What came is the player's at once; the screen only unwraps it. */
  MakeGashaponRResponse({ info, items, clientReward, clientCost }: Proto.MakeGashaponR_Gashapon_S2C): void {
    EntityDataParser.Ins.handleClientRewardAndCost(clientReward, clientCost, false);
    NodeRecordMgr.Ins.dispatchEvent(NodeRecordEventType.MakeGashapon, clientReward);
    reportFirst(ReportType.FirstGashaponSucc);
    GashaponModule.Ins.updateInfos([info]);
    GashaponModule.Ins.drawn({ entry: info.entry, items, effectPlayDone: false });
  }

  MakeProgressGashaponRResponse({ clientReward }: Proto.MakeProgressGashaponR_Gashapon_S2C): void {
    EntityDataParser.Ins.handleClientRewardAndCost(clientReward, null, true, null, { waits: true });
  }

  GetTimesRewardsRResponse({ info, clientReward }: Proto.GetTimesRewardsR_Gashapon_S2C): void {
    EntityDataParser.Ins.handleClientRewardAndCost(clientReward, null);
    GashaponModule.Ins.updateInfos([info]);
  }
}
