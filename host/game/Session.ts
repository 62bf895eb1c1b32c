import type { Connection } from '#client/extension/stream/Connection';
import type { Frame } from '#client/extension/stream/Frame';
import { Link } from '#client/extension/stream/Link';
import type { Player } from '#host/game/Player';
import { randomUUID } from 'node:crypto';

/** In ms; who comes back later enters the game anew. */
const LONGEST_ABSENCE = 10 * 60 * 1000;
const LONGEST_BACKLOG = 4 << 20;

/** A player's stay in the game. It outlives its connections: what one has swallowed the next one brings again. */
export class Session {
  readonly id = randomUUID();
  /** The client has entered the game: what it gets from now on is booked, not only shown. */
  inGame = false;
  /** When the connection in use was made. */
  since = 0;
  readonly #link = new Link();
  #connection: Connection | null = null;
  #lostAt = 0;

  constructor(readonly player: Player) {}

  /** The number of the last frame that came from the client. */
  get received(): number {
    return this.#link.received;
  }

  get connected(): boolean {
    return this.#connection !== null;
  }

  get isStale(): boolean {
    return this.#link.keptBytes > LONGEST_BACKLOG || (!this.#connection && Date.now() - this.#lostAt > LONGEST_ABSENCE);
  }

  /** Goes on over a connection whose client has all frames up to `received`. */
  attach(connection: Connection, received: number): void {
    this.#link.confirm(received);
    this.close();
    this.#connection = connection;
    this.since = this.player.game.clock.now;
    for (const bytes of this.#link.kept) connection.send(bytes);
  }

  /** Does nothing for a connection that another one has replaced. */
  detach(connection: Connection): void {
    if (this.#connection !== connection) return;
    this.#connection = null;
    this.#lostAt = Date.now();
    this.player.game.left(this);
  }

  /** False for a frame that came before. */
  take(frame: Frame): boolean {
    return this.#link.take(frame);
  }

  send(frame: Pick<Frame, 'module' | 'message' | 'answers' | 'payload'>): void {
    const { bytes } = this.#link.write(frame);
    this.#connection?.send(bytes);
  }

  close(): void {
    const connection = this.#connection;
    if (!connection) return;
    connection.close();
    this.detach(connection);
  }
}
