import { DamagedMessage, decode, encode } from '#client/extension/stream/codec';
import type { Connection, ConnectionEvents } from '#client/extension/stream/Connection';
import type { ModuleDefinition } from '#client/extension/stream/defineModule';
import { readFrame, writeFrame, type Frame } from '#client/extension/stream/Frame';
import type { RecordClass } from '#client/extension/stream/Message';
import { LoginDefine } from '#client/proxy/define/LoginDefine';
import { LoginGameDefine } from '#client/proxy/define/LoginGameDefine';
import { LoginGame_LoginGame_C2S, LoginGameR_LoginGame_S2C } from '#client/proxy/proto/LoginGameProto';
import { Login_Login_C2S, LoginR_Login_S2C } from '#client/proxy/proto/LoginProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import type { Desk } from '#host/game/Desk';
import type { Game } from '#host/game/Game';
import type { Player } from '#host/game/Player';
import { demand, Refusal } from '#host/game/Refusal';
import type { Session } from '#host/game/Session';
import { logIn } from '#host/module/login/Login';
import { enterGame } from '#host/module/login/LoginGame';

/** One connection. It says with two logins whose it is, then it speaks for a session. */
export class Visitor implements ConnectionEvents {
  #player: Player | null = null;
  #session: Session | null = null;
  #gone = false;

  constructor(
    private readonly game: Game,
    private readonly desk: Desk,
    private readonly connection: Connection,
  ) {}

  get isIn(): boolean {
    return this.#session !== null;
  }

  receive(bytes: Uint8Array): void {
    if (this.#gone) return;
    try {
      const frame = readFrame(bytes);
      if (frame.number === 0) this.#greet(frame);
      else if (!this.#session) throw new DamagedMessage('a request before the login');
      else if (this.#session.take(frame)) this.desk.answer(this.#session, frame);
    } catch (error) {
      if (!(error instanceof DamagedMessage)) console.error('a connection failed', error);
      this.#gone = true;
      this.connection.close();
    }
  }

  close(): void {
    this.#gone = true;
    this.#session?.detach(this.connection);
  }

  #greet({ module, payload }: Frame): void {
    if (module === LoginDefine.module) {
      const request = decode(Login_Login_C2S, payload);
      this.#reply(LoginDefine, LoginR_Login_S2C, () => {
        const { player, reply } = logIn(this.game, request);
        this.#player = player;
        return reply;
      });
    } else if (module === LoginGameDefine.module) {
      const request: Partial<LoginGame_LoginGame_C2S> = decode(LoginGame_LoginGame_C2S, payload);
      this.#reply(LoginGameDefine, LoginGameR_LoginGame_S2C, () => {
        demand(this.#player && request.playerId === this.#player.id, ErrorCode.BadValue);
        const { session, reply } = enterGame(this.#player, request.session);
        // Who comes over a connection takes the place of whoever came before.
        if (session !== this.#session) this.#session?.detach(this.connection);
        this.#session = session;
        return reply;
      });
      // In a new session the client has received nothing yet, whatever it says of the last one.
      const received = request.session === this.#session?.id ? request.received : 0;
      this.#session?.attach(this.connection, received ?? 0);
    } else throw new DamagedMessage(`module ${module} has no login`);
  }

  #reply(define: ModuleDefinition, record: RecordClass, answer: () => object): void {
    const fault = this.game.faults.take(record.name);
    let reply: object;
    try {
      if (fault?.err) throw new Refusal(fault.err);
      reply = answer();
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
      reply = { err: error.code };
    }
    if (fault?.mute) return;
    const frame = { module: define.module, message: define.byRecord(record)!.id, number: 0, answers: 0, received: 0 };
    this.connection.send(writeFrame({ ...frame, payload: encode(record, reply) }));
  }
}
