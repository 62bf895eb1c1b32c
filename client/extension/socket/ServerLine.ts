import { SocketError } from '#client/extension/socket/types/SocketEventType';
import type { Connect, Connection } from '#client/extension/stream/Connection';
import { MAX_REQUEST_PAYLOAD, readFrame, writeFrame, type Frame } from '#client/extension/stream/Frame';
import { Link } from '#client/extension/stream/Link';
import { clock } from '#client/extension/time/clock';
import { Timer } from '#client/extension/time/Timer';

type LineEvents = {
  connected(): void;
  closed(error: SocketError, text: string): void;
  late(): void;
  /** With what is known of the request that the frame answers. */
  arrived(frame: Frame, asked: Asked): void;
};
type Asked = { args: unknown[]; refused?: (() => void) | undefined };
type Request = Asked & { module: number; message: number; since: number; count: number };

/** In ms. */
const REPLY_TIME = 5000;
/** So many late replies without a sign of life, and the connection counts as lost. */
export const MAX_MESSAGE_TIMEOUT_COUNT = 5;

/**
 * The client's end of a session with the game server. Requests may be sent at any time: the session outlives its
 * connections, and what a cut has swallowed is sent again on the next one.
 */
export class ServerLine {
  #connection: Connection | null = null;
  #connected = false;
  /** The argument list of the last greeting. */
  #greeting: unknown[] = [];
  #session = '';
  #entered = false;
  #link = new Link();
  /** By the number of their frame. */
  readonly #requests = new Map<number, Request>();
  /** Of all sessions. */
  #sent = 0;
  /** What each owner's last step has sent: the requests after the first count, up to the second. */
  readonly #steps = new WeakMap<object, readonly [number, number]>();
  /** Of the step that is being taken. */
  #refused: Asked['refused'];
  #timeouts = 0;
  readonly #watch = new Timer(this);

  constructor(private readonly events: LineEvents) {}

  get busy(): boolean {
    return this.#connection !== null;
  }

  /** The requests without an answer so far. */
  get unanswered(): readonly { module: number; message: number }[] {
    return [...this.#requests.values()];
  }

  /** What the host needs to know to take the session up again. */
  get session(): { session: string; received: number } {
    return { session: this.#session, received: this.#link.received };
  }

  connect(transport: Connect, address: string): void {
    // What an older connection still says counts for nothing.
    const isCurrent = (): boolean => this.#connection === connection;
    const connection: Connection = transport(address, {
      open: () => {
        if (isCurrent()) this.#opened();
      },
      receive: (bytes) => {
        if (isCurrent()) this.#receive(bytes);
      },
      close: () => {
        if (isCurrent()) this.lose(SocketError.Closed, this.#connected ? 'connection lost' : 'no connection');
      },
    });
    this.#connection = connection;
  }

  close(): void {
    const connection = this.#connection;
    this.#watch.stop();
    this.#connection = null;
    this.#connected = this.#entered = false;
    connection?.close();
  }

  lose(error: SocketError, text: string): void {
    this.close();
    this.events.closed(error, text);
  }

  /** Sends what belongs to this connection alone: the logins with which it begins. */
  greet(module: number, message: number, payload: Uint8Array, args: unknown[]): void {
    if (!this.#connected) return;
    this.#greeting = args;
    this.#connection!.send(writeFrame({ module, message, number: 0, answers: 0, received: 0, payload }));
  }

  send(module: number, message: number, payload: Uint8Array, args: unknown[]): void {
    // The host would cut the connection, and each new one would bring it again.
    if (payload.length > MAX_REQUEST_PAYLOAD) throw new RangeError(`request ${message} of module ${module} is too long: ${payload.length} bytes`);
    const { number, bytes } = this.#link.write({ module, message, answers: 0, payload });
    this.#requests.set(number, { module, message, args, since: clock.now(), count: ++this.#sent, refused: this.#refused });
    if (this.#entered) this.#connection!.send(bytes);
  }

  /** Takes a step, unless one of the requests that the owner's last step has sent is still without an answer. */
  once(owner: object, step: () => void): void {
    const [after, last] = this.#steps.get(owner) ?? [0, 0];
    for (const { count } of this.#requests.values()) if (count > after && count <= last) return;
    const sent = this.#sent;
    step();
    this.#steps.set(owner, [sent, this.#sent]);
  }

  /** Takes a step whose requests bring `refused` along. */
  watch(step: () => void, refused: () => void): void {
    const outer = this.#refused;
    this.#refused = refused;
    try {
      step();
    } finally {
      this.#refused = outer;
    }
  }

  /** The host has let the player in. Answers whether it still knew the session; with a new one nothing old is sent. */
  enter(session: string, received: number): boolean {
    const known = session === this.#session;
    if (known) this.#link.confirm(received);
    else {
      this.#session = session;
      this.#link = new Link();
      this.#requests.clear();
    }
    this.#entered = true;
    for (const bytes of this.#link.kept) this.#connection!.send(bytes);
    return known;
  }

  #opened(): void {
    this.#connected = true;
    this.#timeouts = 0;
    for (const request of this.#requests.values()) request.since = clock.now();
    this.#watch.every(1, this.#checkReplies);
    this.events.connected();
  }

  #receive(bytes: Uint8Array): void {
    let frame: Frame;
    try {
      frame = readFrame(bytes);
      if (frame.number > 0 && !this.#link.take(frame)) return;
    } catch (error) {
      // The next connection brings the frame again.
      this.lose(SocketError.DamagedMessage, (error as Error).message);
      return;
    }
    this.#timeouts = 0;
    this.events.arrived(frame, this.#askedFor(frame));
  }

  #askedFor({ number, answers }: Frame): Asked {
    if (number === 0) return { args: this.#greeting };
    const request = this.#requests.get(answers);
    this.#requests.delete(answers);
    return request ?? { args: [] };
  }

  #checkReplies(): void {
    const now = clock.now();
    const late = [...this.#requests.values()].filter(({ since }) => now - since >= REPLY_TIME);
    if (!late.length) return;
    for (const request of late) request.since = now;
    this.events.late();
    if (++this.#timeouts >= MAX_MESSAGE_TIMEOUT_COUNT) this.lose(SocketError.Silence, 'the server is silent');
  }
}
