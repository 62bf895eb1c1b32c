import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { UnlockDefine } from '#client/proxy/define/UnlockDefine';

/** What is open, the client finds out by itself; see `UnlockMgr`. */
@RefClass
export class UnlockProxy extends BaseProxy(UnlockDefine) {
  static get Ins() {
    return single(this);
  }
}
