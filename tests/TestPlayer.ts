/*
 * Plays one account against a host in the same process and turns the callbacks of the line into
 * promises. A request is encoded, sent together with a function that collects its answer, and
 * decoded once everything has settled; what arrives without such a function is kept as a push. The
 * session lives in the line, so a login has to come before other requests, and a later login on
 * the same object offers that session to the host again.
 */
import { ServerLine } from '#client/extension/socket/ServerLine';
import { decode, encode } from '#client/extension/stream/codec';
import type { RecordClass } from '#client/extension/stream/Message';
import * as LoginGame from '#client/proxy/proto/LoginGameProto';
import { Login_Login_C2S, LoginR_Login_S2C } from '#client/proxy/proto/LoginProto';
import type { GameServer } from '#host/game/GameServer';
import { inMemory } from '#tests/inMemory';
import { settled } from '#tests/time';

/**
 * A player without a screen, for what the host answers:
 *
 *     const ann = await new TestPlayer(server, 'ann').enter();
 *     const { money } = await ann.ask(new GetPlayerMoney_PlayerInfo_C2S(), GetPlayerMoneyR_PlayerInfo_S2C);
 */
export class TestPlayer {
  /** What came without a request. */
  readonly pushes: object[] = [];
  connected = false;
  readonly #line = new ServerLine({
    connected: () => (this.connected = true),
    closed: () => (this.connected = false),
    late: () => {},
    // The extra argument given along with a request comes back here with its reply. A reply stays
    // raw, as only the asker knows its record; a push is looked up by module and message number.
    arrived: ({ module, message, payload }, { args: [answer] }) => {
      if (typeof answer === 'function') answer(payload);
      else this.pushes.push(decode(this.#defines.find((define) => define.module === module)!.byId(message)!.record, payload));
    },
  });

  constructor(
    private readonly server: GameServer,
    readonly account: string,
  ) {}

  /** Connects and logs in, in the session of the last connection if there was one. */
  async logIn(token = this.server.game.parts.accounts.tokenOf(this.account)): Promise<LoginGame.LoginGameR_LoginGame_S2C> {
    this.#line.close();
    this.#line.connect(inMemory(this.server), '');
    await settled();
    const { clientPassword } = this.server.game.parts.settings;
    const account = { username: this.account, token, clientPasswd: clientPassword, unitServerId: 1 };
    const { err, role } = await this.ask(new Login_Login_C2S(account), LoginR_Login_S2C, 'greet');
    // A refused login is returned in the type of the second reply, so that callers check `err` in
    // one place and the role, which may be absent, isn't read.
    if (err > 0) return new LoginGame.LoginGameR_LoginGame_S2C({ err });
    const login = new LoginGame.LoginGame_LoginGame_C2S({ playerId: role!.playerId, ...this.#line.session });
    const reply = await this.ask(login, LoginGame.LoginGameR_LoginGame_S2C, 'greet');
    // Written as a negation so that a missing `err` counts as success, too: `undefined > 0` is
    // false.
    if (!(reply.err > 0)) this.#line.enter(reply.session, reply.received);
    await settled();
    return reply;
  }

  /** Logs in and stands in the game. */
  async enter(): Promise<this> {
    await this.logIn();
    await this.ask(new LoginGame.GetCommonInfo_LoginGame_C2S(), LoginGame.GetCommonInfoR_LoginGame_S2C);
    await this.ask(new LoginGame.Ping_LoginGame_C2S({ inGame: true }), LoginGame.PingR_LoginGame_S2C);
    return this;
  }

  async ask<T extends object>(request: object, reply: RecordClass<T>, how: 'send' | 'greet' = 'send'): Promise<T> {
    const record = request.constructor as RecordClass;
    // The class of the request decides module and number, so a plain object literal finds no
    // module and throws.
    const define = this.#defines.find((other) => other.byRecord(record))!;
    return decode(reply, await this.askRaw(define.module, define.byRecord(record)!.id, encode(record, request), how));
  }

  async askRaw(module: number, id: number, payload: Uint8Array, how: 'send' | 'greet' = 'send'): Promise<Uint8Array> {
    const answers: Uint8Array[] = [];
    this.#line[how](module, id, payload, [(answer: Uint8Array) => answers.push(answer)]);
    await settled();
    // Silence and a double answer both fail here, at the request that caused them, with the count
    // in the message.
    if (answers.length !== 1) throw new Error(`${answers.length} answers to message ${id} of module ${module}`);
    return answers[0]!;
  }

  get #defines() {
    return this.server.game.modules.map(({ define }) => define);
  }
}
