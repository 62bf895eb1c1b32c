import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { GameDefDefine } from '#client/proxy/define/GameDefDefine';

/** Its records travel in the messages of other modules only. */
@RefClass
export class GameDefProxy extends BaseProxy(GameDefDefine) {
  static get Ins() {
    return single(this);
  }
}
