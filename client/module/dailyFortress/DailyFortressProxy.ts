import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { DailyFortressModule } from '#client/module/dailyFortress/DailyFortressModule';
import { DailyFortressDefine } from '#client/proxy/define/DailyFortressDefine';
import type { GetDailyFortressInfoR_DailyFortress_S2C as State } from '#client/proxy/proto/DailyFortressProto';

/** The ruins of the day. */
@RefClass
export class DailyFortressProxy extends BaseProxy(DailyFortressDefine) {
  static get Ins() {
    return single(this);
  }

  GetDailyFortressInfoRResponse(reply: State): void {
    take(reply);
  }

  ChallengeFortressRResponse(reply: State, [code]: unknown[]): void {
    DailyFortressModule.Ins.fought(code as number, (reply.clientReward?.items.length ?? 0) > 0);
    take(reply);
  }

  BuyFortressTimesRResponse(reply: State): void {
    take(reply);
  }
}

function take({ info, clientReward, clientCost }: State): void {
  EntityDataParser.Ins.handleClientRewardAndCost(clientReward, clientCost, false);
  DailyFortressModule.Ins.updateInfo(info);
}
