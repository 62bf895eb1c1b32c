import { seeded } from '#client/rules/random';
import { DAY_SECONDS } from '#client/rules/serverDate';
import { planDates } from '#host/game/events';
import { GameServer } from '#host/game/GameServer';
import { openHostParts } from '#host/HostParts';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

/** A Monday, a little after the server's midnight: the day is the player's. */
const FIRST = Date.parse('2030-01-07T00:05:00+08:00') / 1000;

/** Events have a longer round than anybody plays here: each seed begins in another part of it. */
const PART_OF_ROUND = 35 * DAY_SECONDS;

/** A host of its own, whose time passes only when somebody lets it, and whose luck repeats itself. */
export class World {
  readonly server: GameServer;
  readonly #beginning: number;
  readonly folder = mkdtempSync(join(tmpdir(), 'week-'));

  constructor(seed: number) {
    this.#beginning = FIRST + (seed - 1) * PART_OF_ROUND;
    const parts = openHostParts(this.folder, true);
    // Nothing of this world has to outlive a power cut.
    parts.store.get('PRAGMA synchronous = OFF');
    parts.servers.change(1, { openTime: this.#beginning });
    this.server = new GameServer(parts);
    this.game.random = seeded(seed);
    this.game.clock.move(this.#beginning - this.game.clock.exact / 1000, 0);
    // The years until then never were: nothing of them is made up for.
    parts.store.run('DELETE FROM events WHERE data = ?', JSON.stringify(null));
    parts.store.run('UPDATE events SET at = ?', this.#beginning);
    planDates(this.game);
    this.game.change(() => this.game.hooks('open').forEach((open) => open(this.game)));
  }

  get game() {
    return this.server.game;
  }

  /** In seconds since it began. */
  get time(): number {
    return this.game.clock.now - this.#beginning;
  }

  pass(seconds: number): void {
    this.game.clock.move(seconds);
    this.game.tick(Infinity);
  }

  close(): void {
    this.game.parts.store.close();
    rmSync(this.folder, { recursive: true });
  }
}
