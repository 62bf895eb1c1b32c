import { DamagedMessage, decode, encode } from '#client/extension/stream/codec';
import type { MessageEntry } from '#client/extension/stream/defineModule';
import type { Frame } from '#client/extension/stream/Frame';
import { Message, uint32, type RecordClass } from '#client/extension/stream/Message';
import { Ping_LoginGame_C2S } from '#client/proxy/proto/LoginGameProto';
import { PlayerInfoP_PlayerInfo_S2C } from '#client/proxy/proto/PlayerInfoProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import type { Game } from '#host/game/Game';
import { pack } from '#host/game/pack';
import type { Player } from '#host/game/Player';
import { demand, Refusal } from '#host/game/Refusal';
import type { ServerModule } from '#host/game/serverModule';
import type { Session } from '#host/game/Session';
import { ownRecord } from '#host/module/player/cards';

/** Every reply begins like this. */
class Refused extends Message({ err: uint32 }) {}

/** Answers the requests of the players who are in. */
export class Desk {
  readonly #modules: ReadonlyMap<number, ServerModule>;

  constructor(private readonly game: Game) {
    this.#modules = new Map(game.modules.map((module) => [module.define.module, module]));
  }

  answer(session: Session, frame: Frame): void {
    const { player } = session;
    const module = this.#modules.get(frame.module);
    const request = module?.define.byId(frame.message);
    // All who are there ping within the same seconds: their new day comes by and by, that of whoever wants something at once.
    if (request?.record !== Ping_LoginGame_C2S) this.game.keepDay(player);
    const power = player.state.fightCap;
    const reply = module?.define.messages.find(({ name }) => name === `${request?.name}R`);
    const fault = reply && this.game.faults.take(reply.record.name);
    const payload = orRefusal(reply?.record ?? Refused, () => {
      if (fault?.err) throw new Refusal(fault.err);
      demand(module && request && reply, ErrorCode.BadValue);
      return this.#carryOut(module, request, reply, player, frame.payload);
    });
    const message = reply?.id ?? frame.message + 1;
    if (!fault?.mute) session.send({ module: frame.module, message, answers: frame.number, payload });
    if (player.state.fightCap !== power) player.push(PlayerInfoP_PlayerInfo_S2C, { info: ownRecord(player) });
  }

  #carryOut(module: ServerModule, request: MessageEntry, reply: MessageEntry, player: Player, payload: Uint8Array): Uint8Array {
    const handler = module.handlers[request.name];
    // A greeting, which only a new connection sends.
    demand(handler, ErrorCode.BadValue);
    const message = decode(request.record, payload);
    return this.game.change(() => pack(reply.record, handler(player, message) ?? null));
  }
}

function orRefusal(record: RecordClass, answer: () => Uint8Array): Uint8Array {
  try {
    return answer();
  } catch (error) {
    return encode(record, { err: codeOf(error), ...(error instanceof Refusal ? error.details : {}) });
  }
}

function codeOf(error: unknown): ErrorCode {
  if (error instanceof Refusal) return error.code;
  if (error instanceof DamagedMessage) return ErrorCode.BadValue;
  console.error('a request failed', error);
  return ErrorCode.NotNow;
}
