import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { MineClearanceModule } from '#client/module/abyssMaze/MineClearanceModule';
import { AbyssMazeHeroDefine } from '#client/proxy/define/AbyssMazeHeroDefine';
import type { ChangePlacesR_AbyssMazeHero_S2C as State } from '#client/proxy/proto/AbyssMazeHeroProto';

/** Who has come along into the maze. */
@RefClass
export class AbyssMazeHeroProxy extends BaseProxy(AbyssMazeHeroDefine) {
  static get Ins() {
    return single(this);
  }

  ChangePlacesRResponse({ info }: State): void {
    MineClearanceModule.Ins.update(info);
  }

  RiseRResponse({ info, clientCost }: State): void {
    EntityDataParser.Ins.handleClientRewardAndCost(null, clientCost);
    MineClearanceModule.Ins.update(info);
  }
}
