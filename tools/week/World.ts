import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { seeded } from '#client/rules/random';
import { planDates } from '#host/game/events';
import { GameServer } from '#host/game/GameServer';
import { openHostParts } from '#host/HostParts';

/** A Monday, a little after the server's midnight: the day is the player's. */
const BEGINNING = Date.parse('2030-01-07T00:05:00+08:00') / 1000;

/** A host of its own, whose time passes only when somebody lets it, and whose luck repeats itself. */
export class World {
  readonly server: GameServer;
  readonly #folder = mkdtempSync(join(tmpdir(), 'week-'));

  constructor(seed: number) {
    const parts = openHostParts(this.#folder, true);
    // Nothing of this world has to outlive a power cut.
    parts.store.get('PRAGMA synchronous = OFF');
    parts.servers.change(1, { openTime: BEGINNING });
    this.server = new GameServer(parts);
    this.game.random = seeded(seed);
    this.game.clock.move(BEGINNING - this.game.clock.exact / 1000, 0);
    // The years until then never were: nothing of them is made up for.
    parts.store.run('DELETE FROM events WHERE data = ?', JSON.stringify(null));
    parts.store.run('UPDATE events SET at = ?', BEGINNING);
    planDates(this.game);
    this.game.change(() => this.game.hooks('open').forEach((open) => open(this.game)));
  }

  get game() {
    return this.server.game;
  }

  /** In seconds since it began. */
  get time(): number {
    return this.game.clock.now - BEGINNING;
  }

  pass(seconds: number): void {
    this.game.clock.move(seconds);
    this.game.tick(Infinity);
  }

  close(): void {
    this.game.parts.store.close();
    rmSync(this.#folder, { recursive: true });
  }
}
