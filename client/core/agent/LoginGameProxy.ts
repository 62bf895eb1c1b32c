import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { LoginGameDefine } from '#client/proxy/define/LoginGameDefine';
import type { GetCommonInfoR_LoginGame_S2C, LoginGameR_LoginGame_S2C, PingR_LoginGame_S2C } from '#client/proxy/proto/LoginGameProto';

const LOGIN = 4;

/** The player's login and what the game starts with. The caller's first value takes the reply. */
@RefClass
export class LoginGameProxy extends BaseProxy(LoginGameDefine) {
  static get Ins() {
    return single(this);
  }

  constructor() {
    super();
    this.hearRefusals('LoginGameR');
  }

  /** The login asks for the session of the last connection, so that nothing of it gets lost. */
  protected override _send(id: number, message: object | null, args: unknown[]): void {
    if (id === LOGIN) this._s.greet(this._m, id, { ...message, ...this._s.session }, args);
    else super._send(id, message, args);
  }

  /** Calls back with the reply and whether the server still knew the session; if not, the game is to be entered anew. */
  LoginGameRResponse(reply: LoginGameR_LoginGame_S2C, [onReply]: unknown[]): void {
    const resumed = !(reply.err > 0) && this._s.enterSession(reply.session, reply.received);
    if (typeof onReply === 'function') onReply(reply, resumed);
  }

  PingRResponse(reply: PingR_LoginGame_S2C, [onReply]: unknown[]): void {
    if (typeof onReply === 'function') onReply(reply);
  }

  GetCommonInfoRResponse(reply: GetCommonInfoR_LoginGame_S2C, [onReply]: unknown[]): void {
    if (typeof onReply === 'function') onReply(reply);
  }
}
