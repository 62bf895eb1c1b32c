import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { GameHallModule } from '#client/module/gameHall/GameHallModule';
import { MiniGameDefine } from '#client/proxy/define/MiniGameDefine';
import type * as Proto from '#client/proxy/proto/MiniGameProto';

/** The levels of the hall of games. */
@RefClass
export class MiniGameProxy extends BaseProxy(MiniGameDefine) {
  static get Ins() {
    return single(this);
  }

  GetMiniGameRecordRResponse({ records }: Proto.GetMiniGameRecordR_MiniGame_S2C): void {
    GameHallModule.Ins.updateRecords(records);
  }

  PassMiniGameRResponse(reply: Proto.PassMiniGameR_MiniGame_S2C): void {
    GameHallModule.Ins.passed(reply);
  }

  GetRankListRResponse({ type, list, own }: Proto.GetRankListR_MiniGame_S2C): void {
    GameHallModule.Ins.updateRanks(type, list, own);
  }
}
