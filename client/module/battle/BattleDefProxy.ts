import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { BattleDefDefine } from '#client/proxy/define/BattleDefDefine';

/** Its records travel in the messages of other modules only. */
@RefClass
export class BattleDefProxy extends BaseProxy(BattleDefDefine) {
  static get Ins() {
    return single(this);
  }
}
