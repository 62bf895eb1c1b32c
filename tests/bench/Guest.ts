import { decode, encode } from '#client/extension/stream/codec';
import { readFrame, writeFrame } from '#client/extension/stream/Frame';
import type { RecordClass } from '#client/extension/stream/Message';
import { LoginGame_LoginGame_C2S } from '#client/proxy/proto/LoginGameProto';
import { Login_Login_C2S, LoginR_Login_S2C } from '#client/proxy/proto/LoginProto';
import type { GameServer } from '#host/game/GameServer';
import type { Visitor } from '#host/game/Visitor';
import { processorTime } from '#tests/bench/processorTime';

/** A player in memory who costs next to nothing himself: he only looks at the last frame of each answer. */
export class Guest {
  /** In ms of the processor: what the host needed for his last request. */
  cost = 0;
  #latest: Uint8Array = new Uint8Array();
  #sent = 0;
  #received = 0;
  readonly #visitor: Visitor;

  constructor(
    private readonly server: GameServer,
    readonly account: string,
  ) {
    this.#visitor = server.accept({ send: (bytes) => void (this.#latest = bytes), close: () => {} });
    const { accounts, settings } = server.game.parts;
    const login = { username: account, token: accounts.tokenOf(account), clientPasswd: settings.clientPassword, unitServerId: 1 };
    const { playerId } = decode(LoginR_Login_S2C, this.#send(new Login_Login_C2S(login), 0)).role!;
    this.#send(new LoginGame_LoginGame_C2S({ playerId }), 0);
  }

  ask(request: object): Uint8Array {
    return this.#send(request, ++this.#sent);
  }

  leave(): void {
    this.#visitor.close();
  }

  #send(request: object, number: number): Uint8Array {
    const record = request.constructor as RecordClass;
    const { define } = this.server.game.modules.find((module) => module.define.byRecord(record))!;
    // What has been pushed since is confirmed, too.
    if (number && this.#latest.length) this.#received = readFrame(this.#latest).number;
    const frame = writeFrame({
      module: define.module,
      message: define.byRecord(record)!.id,
      number,
      answers: 0,
      received: this.#received,
      payload: encode(record, request),
    });
    const start = processorTime();
    this.#visitor.receive(frame);
    this.cost = processorTime() - start;
    return readFrame(this.#latest).payload;
  }
}
