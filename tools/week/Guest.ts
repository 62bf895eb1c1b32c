import { decode, encode } from '#client/extension/stream/codec';
import { readFrame, writeFrame, type Frame } from '#client/extension/stream/Frame';
import { Link } from '#client/extension/stream/Link';
import type { RecordClass } from '#client/extension/stream/Message';
import { UseProp_Bag_C2S } from '#client/proxy/proto/BagProto';
import { EBattleResult_Battle_Enum, SBattleInfoP_Battle_S2C, SBattleResultP_Battle_S2C } from '#client/proxy/proto/BattleProto';
import type { SClientCost_GameDef_S2C, SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import { DealOfflineHangUp_HangUpSystem_C2S } from '#client/proxy/proto/HangUpSystemProto';
import * as LoginGame from '#client/proxy/proto/LoginGameProto';
import { Login_Login_C2S } from '#client/proxy/proto/LoginProto';
import type { BattleVo } from '#client/rules/battle/BattleVo';
import { readBattle } from '#client/rules/battle/record';
import { missing, type Entry } from '#host/game/booking';
import type { Player } from '#host/game/Player';
import type { Visitor } from '#host/game/Visitor';
import { Diary } from '#tools/week/Diary';
import { sourceOf } from '#tools/week/sources';
import type { World } from '#tools/week/World';

const ACCOUNT = 'ann';
/** So much stronger somebody has to be to try again where he has lost. */
const STRONGER = 1.05;
/** Who is so many times as strong as he is told to be has nothing to fear. */
const CLEAR = 1.3;

/** A player without a screen. He asks the host as the client does, and knows what the client would show him. */
export class Guest {
  readonly diary = new Diary(this);
  /** The battle that the host has sent last. */
  battle: BattleVo | null = null;
  #visitor: Visitor | null = null;
  #link = new Link();
  #answer: Frame | null = null;
  #reply: object = {};
  /** His last fight. */
  hasWon = false;
  /** How strong he was where he has lost. */
  readonly #defeats = new Map<string, number>();

  constructor(readonly world: World) {}

  get player(): Player {
    return this.world.game.playerOf(ACCOUNT, 1)!;
  }

  get section(): number {
    return this.player.state.riskLayer;
  }

  come(): void {
    const { accounts, settings } = this.world.game.parts;
    this.#link = new Link();
    this.#visitor = this.world.server.accept({ send: (bytes) => this.#hear(readFrame(bytes)), close() {} });
    this.#greet(new Login_Login_C2S({
      username: ACCOUNT,
      token: accounts.tokenOf(ACCOUNT),
      clientPasswd: settings.clientPassword,
      unitServerId: 1,
    }));
    this.#greet(new LoginGame.LoginGame_LoginGame_C2S({ playerId: this.player.id, session: '', received: 0 }));
    this.ask(new LoginGame.GetCommonInfo_LoginGame_C2S());
    this.ask(new LoginGame.Ping_LoginGame_C2S({ inGame: true }));
    this.ask(new DealOfflineHangUp_HangUpSystem_C2S());
  }

  go(): void {
    this.#visitor?.close();
    this.#visitor = null;
  }

  /** Asks for what the client's own rules say is possible: a refusal is a fault. */
  ask(request: object): boolean {
    const record = request.constructor as RecordClass;
    const { module, messages, byRecord } = this.#definitionOf(record);
    const { id, name } = byRecord(record)!;
    const { number, bytes } = this.#link.write({ module, message: id, answers: 0, payload: encode(record, request) });
    this.#answer = null;
    const { section } = this;
    this.#visitor!.receive(bytes);
    const answer = this.#answer as Frame | null;
    if (answer?.answers !== number) throw new Error(`no answer to ${record.name}`);
    const reply: { err?: number; clientCost?: SClientCost_GameDef_S2C; clientReward?: SClientReward_GameDef_S2C } = decode(
      messages.find((message) => message.name === `${name}R`)!.record,
      answer.payload,
    );
    this.#reply = reply;
    for (const { type, code, num } of reply.clientCost?.items ?? []) this.diary.paid([type, code, num]);
    const rewards = (reply.clientReward?.items ?? []).map(({ type, code, num }): Entry => [type, code, num]);
    this.diary.earnings.take(sourceOf(request, this.player), rewards, section, request instanceof UseProp_Bag_C2S ? request.code : 0);
    if (reply.err) this.diary.fault(`${name} was refused with ${reply.err}: ${JSON.stringify(request)}`);
    return !reply.err;
  }

  /** What a screen asks for when it opens. */
  look<Reply extends object>(request: object): Reply {
    this.ask(request);
    return this.#reply as Reply;
  }

  /** Whether he would fight there: not where he has lost before he is stronger. */
  dares(place: string): boolean {
    const { fightCap } = this.player.state;
    return fightCap > 0 && fightCap >= STRONGER * (this.#defeats.get(place) ?? 0);
  }

  /** Asks for a fight whose outcome the host shows. `arena`: where his diary keeps the score. */
  fight(arena: string, request: object): boolean {
    this.hasWon = false;
    const isFought = this.ask(request);
    if (isFought) this.diary.fought(arena, this.hasWon);
    if (isFought && this.hasWon) this.diary.did(`${arena} won`);
    return isFought;
  }

  /** Likewise against an enemy who always waits there, and is said to ask for such a fight power. */
  challenge(place: string, request: object, asked = 0): boolean {
    this.hasWon = false;
    const lead = this.player.state.fightCap / asked;
    const isFought = this.ask(request);
    if (isFought) this.diary.fought(place, this.hasWon);
    if (isFought && lead >= 1 && lead < CLEAR) this.diary.advised(this.hasWon);
    if (!this.hasWon) this.#defeats.set(place, this.player.state.fightCap);
    return isFought;
  }

  /** Whether he can pay that. If not, he remembers what he lacked. */
  affords(costs: readonly Entry[]): boolean {
    const lacking = missing(this.player, costs);
    for (const [type, code, num] of lacking) {
      const [, , price] = costs.find((cost) => cost[0] === type && cost[1] === code)!;
      this.diary.lacked(type, code, num / price);
    }
    return lacking.length === 0;
  }

  #greet(request: object): void {
    const record = request.constructor as RecordClass;
    const { module, byRecord } = this.#definitionOf(record);
    this.#visitor!.receive(writeFrame({
      module,
      message: byRecord(record)!.id,
      number: 0,
      answers: 0,
      received: 0,
      payload: encode(record, request),
    }));
  }

  #hear(frame: Frame): void {
    if (frame.number === 0) return;
    this.#link.take(frame);
    if (frame.answers) this.#answer = frame;
    else if (this.#is(frame, SBattleInfoP_Battle_S2C)) this.battle = readBattle(decode(SBattleInfoP_Battle_S2C, frame.payload).battle);
    else if (this.#is(frame, SBattleResultP_Battle_S2C)) {
      this.hasWon = decode(SBattleResultP_Battle_S2C, frame.payload).battle.result === EBattleResult_Battle_Enum.EBattleResultWin;
    }
  }

  #is({ module, message }: Frame, record: RecordClass): boolean {
    const definition = this.#definitionOf(record);
    return definition.module === module && definition.byRecord(record)!.id === message;
  }

  #definitionOf(record: RecordClass) {
    return this.world.game.modules.find(({ define }) => define.byRecord(record))!.define;
  }
}
