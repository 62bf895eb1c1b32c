import { Dictionary } from '#client/extension/basecore/Dictionary';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { Listener } from '#client/extension/eventListener/Listener';
import { openWebSocket } from '#client/extension/socket/openWebSocket';
import { MAX_MESSAGE_TIMEOUT_COUNT, ServerLine } from '#client/extension/socket/ServerLine';
import { SocketError, SocketEventType } from '#client/extension/socket/types/SocketEventType';
import type { MessageHandler, ProtoInfo, ProtoReceiveCache } from '#client/extension/socket/vos/ProtoInfo';
import { decode, encode } from '#client/extension/stream/codec';
import type { Connect } from '#client/extension/stream/Connection';
import type { Frame } from '#client/extension/stream/Frame';

/** Shows the player why the server refused a request. */
export type ErrorParser = { error(module: number, id: number, code: number): void };

/** The game server, as the rest of the client sees it: registered messages that are sent, received and held back. */
@RefClass
export class SocketMgr extends Listener {
  static readonly MAX_MESSAGE_TIMEOUT_COUNT = MAX_MESSAGE_TIMEOUT_COUNT;

  static get Ins() {
    return single(this);
  }

  /** Where the game server listens; may be relative to the page. */
  address = '/game';
  transport: Connect = openWebSocket;
  /** While it is set, `connect` opens nothing. */
  blockConnect = false;

  readonly _moduleDic = new Dictionary<number, string>();
  readonly _responseHookStore: ProtoReceiveCache[] = [];
  _errorParser: ErrorParser | null = null;
  _isHookMsg = false;

  readonly #messages = new Map<string, ProtoInfo>();
  readonly #neverHeld = new Set<string>();
  readonly #line = new ServerLine({
    connected: () => this.dispatchEvent(SocketEventType.Connected),
    closed: (error, text) => {
      this.dispatchEvent(SocketEventType.ErrorMsg, error, text);
      this.dispatchEvent(SocketEventType.Closed);
    },
    late: () => this.dispatchEvent(SocketEventType.MsgTimeout),
    arrived: (frame, { args, refused }) => {
      if (this.#receive(frame, args)) refused?.();
    },
  });

  registerModuleName(module: number, name: string): void {
    this._moduleDic.setValue(module, name);
  }

  register(
    module: number,
    id: number,
    name: string,
    record: ProtoInfo['record'],
    def: ProtoInfo['def'],
    response: MessageHandler | null = null,
    once = false,
    receiveErr = false,
  ): void {
    this.#messages.set(keyOf(module, id), { module, id, name, record, def, response, once, receiveErr });
  }

  /** Exempts a message from being held back. */
  setIgnoreHook(module: number, id: number): void {
    this.#neverHeld.add(keyOf(module, id));
  }

  /** Has a reply reach its handler also when the request was refused. */
  setReceiveErr(module: number, id: number): void {
    this.#entry(module, id).receiveErr = true;
  }

  showError(module: number, id: number, code: number): void {
    this._errorParser?.error(module, id, code);
  }

  connect(): void {
    if (!this.blockConnect && !this.isConnecting()) this.#line.connect(this.transport, this.address);
  }

  close(): void {
    this.#line.close();
  }

  isConnecting(): boolean {
    return this.#line.busy;
  }

  testClose(): void {
    this.#line.lose(SocketError.Closed, 'closed for a test');
  }

  send(module: number, id: number, message: object | null, args: unknown[]): void {
    this.#line.send(module, id, encode(this.#entry(module, id).record, message), args);
  }

  /**
   * Takes a step, unless the owner's last one still waits for the server: for its answer or refusal, however long they
   * take. Every tap goes through it, with the tapped node as owner. Buttons that must not run side by side share one.
   */
  once(owner: object, step: () => void): void {
    this.#line.once(owner, step);
  }

  /** Takes a step; `refused` hears of each of its requests that the server refuses, or answers with something that nobody can read. */
  watch(step: () => void, refused: () => void): void {
    this.#line.watch(step, refused);
  }

  /** Sends one of the logins with which each connection begins. It is lost with the connection, not repeated. */
  greet(module: number, id: number, message: object, args: unknown[]): void {
    this.#line.greet(module, id, encode(this.#entry(module, id).record, message), args);
  }

  /** What the game login tells the server, so that it takes up the session of an earlier connection. */
  get session(): { session: string; received: number } {
    return this.#line.session;
  }

  /** Requests flow from now on. Answers false when the server didn't know the session any more: all starts anew. */
  enterSession(session: string, received: number): boolean {
    const { unanswered } = this.#line;
    const known = this.#line.enter(session, received);
    if (!known) {
      this._responseHookStore.length = 0;
      // Its reply follows each request. Those that are never held back keep the connection alive and miss nothing.
      const lost = unanswered.some(({ module, message }) => !this.#neverHeld.has(keyOf(module, message + 1)));
      if (lost) this.dispatchEvent(SocketEventType.RequestLost);
    }
    return known;
  }

  get isHookMsg(): boolean {
    return this._isHookMsg;
  }

  /** Holds replies back while the game is being entered; switched off, they reach their handlers in order of arrival. */
  set isHookMsg(hook: boolean) {
    this.log('isHookMsg 22222 ', hook);
    if (hook === this._isHookMsg) return;
    while (!hook && this._responseHookStore.length) {
      const [entry, message, args] = this._responseHookStore.pop()!;
      message.isDelay = true;
      this.#respond(entry, message, args);
    }
    this._isHookMsg = hook;
  }

  /** Answers whether it was a refusal, or can't be read. */
  #receive(frame: Frame, args: unknown[]): boolean {
    const entry = this.#messages.get(keyOf(frame.module, frame.message));
    if (!entry) {
      this.#report(SocketError.UnknownMessage, `message ${frame.message} of module ${frame.module} is unknown`);
      return true;
    }
    let message: ProtoReceiveCache[1];
    try {
      message = decode(entry.record, frame.payload);
    } catch (error) {
      this.#report(SocketError.DamagedMessage, (error as Error).message);
      return true;
    }
    if (message.err! > 0 && !entry.receiveErr) this.showError(entry.module, entry.id, message.err!);
    else if (this._isHookMsg && entry.response && !this.#isNeverHeld(frame)) {
      // The replay takes from the end.
      this._responseHookStore.unshift([entry, message, args]);
    } else this.#respond(entry, message, args);
    return message.err! > 0;
  }

  /** The logins of a new connection are answered at once, also when the last one broke while the game was being entered. */
  #isNeverHeld({ module, message, number }: Frame): boolean {
    return number === 0 || this.#neverHeld.has(keyOf(module, message));
  }

  #respond(entry: ProtoInfo, message: object, args: unknown[]): void {
    try {
      entry.response?.(message, args, entry.id);
    } catch (error) {
      this.logError(`${this._moduleDic.getValue(entry.module)} failed at ${entry.name}`, error);
    }
  }

  #report(error: SocketError, text: string): void {
    this.logError(text);
    this.dispatchEvent(SocketEventType.ErrorMsg, error, text);
  }

  #entry(module: number, id: number): ProtoInfo {
    const entry = this.#messages.get(keyOf(module, id));
    if (!entry) throw new Error(`message ${id} of module ${module} is not registered`);
    return entry;
  }
}

function keyOf(module: number, id: number): string {
  return `${module}/${id}`;
}
