import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { LoginDefine } from '#client/proxy/define/LoginDefine';
import type { LoginR_Login_S2C } from '#client/proxy/proto/LoginProto';

/** The account's login, first on every connection. The caller's first value takes the reply, also a refusal. */
@RefClass
export class LoginProxy extends BaseProxy(LoginDefine) {
  static get Ins() {
    return single(this);
  }

  constructor() {
    super();
    this.hearRefusals('LoginR');
  }

  protected override _send(id: number, message: object, args: unknown[]): void {
    this._s.greet(this._m, id, message, args);
  }

  LoginRResponse(reply: LoginR_Login_S2C, [onReply]: unknown[]): void {
    if (typeof onReply === 'function') onReply(reply);
  }
}
