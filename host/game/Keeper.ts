import { Collection } from '#host/game/Collection';
import type { Game } from '#host/game/Game';
import { isNewDay } from '#host/game/HostClock';

/** Whoever the host remembers things about. Each part and each collection is a server module's own. */
export abstract class Keeper {
  constructor(
    readonly game: Game,
    protected readonly shelf: string,
  ) {}

  /**
   * One record: `player.part('Fishing', () => ({ level: 1 }))`. Change it freely within a request or a hook.
   * It begins as `fresh`, which also fills in the fields that a later version adds.
   */
  part<T extends object>(name: string, fresh: () => T): T {
    return this.game.change(() => this.game.records.part(this.shelf, name, fresh));
  }

  /**
   * A part that begins anew with each day, also for somebody who isn't there at midnight:
   * `player.today('Arena', () => ({ fights: 0 }))`
   */
  today<T extends object>(name: string, fresh: () => T): T {
    const { day } = this.game.clock;
    const kept = this.part(`${name} today`, () => ({ day, value: fresh() }));
    if (isNewDay(kept.day, day)) Object.assign(kept, { day, value: fresh() });
    return kept.value;
  }

  /** A part only to look at, if there is one: many players at once cost little this way. */
  look<T extends object>(name: string): Readonly<T> | null {
    return this.game.records.look(this.shelf, name);
  }

  /** The part as it is stored, with all that its module doesn't know of yet. */
  storedPart(name: string): object {
    const { records } = this.game;
    return this.game.change(() => records.get(this.shelf, name) ?? records.set(this.shelf, name, {}));
  }

  /** Any number of records of one kind, such as heroes or mails. */
  collection<T extends object>(name: string): Collection<T> {
    return new Collection<T>(this.game.records, `${this.shelf}/${name}`);
  }
}
