import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { TestDefine } from '#client/proxy/define/TestDefine';

/** Commands of testers; a host that isn't in test mode refuses them. */
@RefClass
export class TestProxy extends BaseProxy(TestDefine) {
  static get Ins() {
    return single(this);
  }
}
