import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import type { ActivityRequest } from '#client/module/activity/ActivityModuleEventType';
import { ActivityDefine } from '#client/proxy/define/ActivityDefine';
import type * as Proto from '#client/proxy/proto/ActivityProto';

/** Who claims or operates gives the request record along: whoever hears of the answer finds the activity there. */
@RefClass
export class ActivityProxy extends BaseProxy(ActivityDefine) {
  static get Ins() {
    return single(this);
  }

  GetActivityListRResponse({ list }: Proto.GetActivityListR_Activity_S2C): void {
    ActivityModule.Ins.onActivities(list);
  }

  ActivityListPPush({ list }: Proto.ActivityListP_Activity_S2C): void {
    ActivityModule.Ins.onActivities(list);
  }

  GetCommonActivityInfoRResponse({ info }: Proto.GetCommonActivityInfoR_Activity_S2C): void {
    ActivityModule.Ins.onData(info);
  }

  CommonActivityInfoPPush({ info }: Proto.CommonActivityInfoP_Activity_S2C): void {
    ActivityModule.Ins.onData(info);
  }

  TownInfoPPush({ info }: Proto.TownInfoP_Activity_S2C): void {
    ActivityModule.Ins.onTownData(info);
  }

  EarnedPPush({ clientReward, isDelay }: Proto.EarnedP_Activity_S2C): void {
    if (!isDelay) ActivityModule.Ins.onEarned(clientReward);
  }

  GetCommonActivityInfoListRResponse({ infos }: Proto.GetCommonActivityInfoListR_Activity_S2C): void {
    for (const info of infos) ActivityModule.Ins.onData(info);
  }

  GetCommonRewardRResponse(reply: Proto.GetCommonRewardR_Activity_S2C, asked: [ActivityRequest]): void {
    ActivityModule.Ins.onReply(asked, reply);
  }

  DoCommonOperationRResponse(reply: Proto.DoCommonOperationR_Activity_S2C, asked: [ActivityRequest]): void {
    ActivityModule.Ins.onReply(asked, reply);
  }

  GetCommonDetailInfoRResponse(reply: Proto.GetCommonDetailInfoR_Activity_S2C, [done]: [(reply: Proto.GetCommonDetailInfoR_Activity_S2C) => void]): void {
    done(reply);
  }
}
