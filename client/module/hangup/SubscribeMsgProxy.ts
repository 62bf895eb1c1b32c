import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { SubscribeMsgDefine } from '#client/proxy/define/SubscribeMsgDefine';

/** What the player wants to be told while the game is closed. */
@RefClass
export class SubscribeMsgProxy extends BaseProxy(SubscribeMsgDefine) {
  static get Ins() {
    return single(this);
  }
}
