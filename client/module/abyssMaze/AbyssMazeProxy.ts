import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { MineClearanceEventType } from '#client/module/abyssMaze/MineClearanceEventType';
import { MineClearanceModule } from '#client/module/abyssMaze/MineClearanceModule';
import { AbyssMazeDefine } from '#client/proxy/define/AbyssMazeDefine';
import type { GetAbyssMazeInfoR_AbyssMaze_S2C as State, ScoutR_AbyssMaze_S2C } from '#client/proxy/proto/AbyssMazeProto';

/** The maze and its stones. */
@RefClass
export class AbyssMazeProxy extends BaseProxy(AbyssMazeDefine) {
  static get Ins() {
    return single(this);
  }

  GetAbyssMazeInfoRResponse({ info }: State): void {
    MineClearanceModule.Ins.update(info);
  }

  SetOutRResponse({ info }: State): void {
    MineClearanceModule.Ins.update(info);
  }

  TurnStoneRResponse({ info, clientReward }: State): void {
    EntityDataParser.Ins.handleClientRewardAndCost(clientReward, null);
    MineClearanceModule.Ins.update(info);
  }

  ScoutRResponse(reply: ScoutR_AbyssMaze_S2C): void {
    MineClearanceModule.Ins.dispatchEvent(MineClearanceEventType.Scouted, reply);
  }

  /** The result of the battle shows what it has brought. */
  StrikeRResponse({ info, clientReward }: State): void {
    EntityDataParser.Ins.handleClientRewardAndCost(clientReward, null, false);
    MineClearanceModule.Ins.updateAfterBattle(info);
  }

  UseToolRResponse({ info }: State): void {
    MineClearanceModule.Ins.update(info);
  }

  OpenGateRResponse({ info, clientReward }: State): void {
    EntityDataParser.Ins.handleClientRewardAndCost(clientReward, null);
    MineClearanceModule.Ins.update(info);
  }
}
