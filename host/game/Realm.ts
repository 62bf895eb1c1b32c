import type { Game } from '#host/game/Game';
import { Group } from '#host/game/Group';
import { Keeper } from '#host/game/Keeper';
import { Names } from '#host/game/Names';
import type { Player } from '#host/game/Player';
import { robotIds } from '#host/game/robots';
import { Board } from '#host/store/Board';

/** What the players of one server share: its guilds, its boards, its seasons. */
export class Realm extends Keeper {
  constructor(
    game: Game,
    readonly serverId: number,
  ) {
    super(game, `realm/${serverId}`);
  }

  /** Those who are there. */
  get players(): Player[] {
    return this.game.sessions.filter(({ player, connected }) => connected && player.seen.serverId === this.serverId).map(({ player }) => player);
  }

  /** The ids of those whom nobody plays. */
  get robotIds(): number[] {
    return robotIds(this.game, this.serverId);
  }

  /** The ids of all who play here: ask `game.player` for those that you need. */
  get playerIds(): number[] {
    return [...this.robotIds, ...this.game.parts.roles.idsOn(this.serverId)];
  }

  get names(): Names {
    return new Names(this);
  }

  /**
   * True the first time only, for good: an order is paid out once, a gift code works once.
   * `realm.redeem('order', number)`
   */
  redeem(kind: string, code: string): boolean {
    return this.game.parts.store.run('INSERT OR IGNORE INTO spent VALUES (?, ?)', `${this.serverId}/${kind}`, code) === 1;
  }

  board(name: string): Board {
    const { game } = this;
    return new Board(game.parts.store, `${this.serverId}/${name}`, () => game.clock.exact);
  }

  // --- groups

  newGroup(kind: string): Group {
    const count = this.part('groups', () => ({ last: 0 }));
    const group = new Group(this, kind, ++count.last);
    this.#groups(kind).set(group.id, { id: group.id });
    return group;
  }

  group(kind: string, id: number): Group | null {
    return this.#groups(kind).get(id) && new Group(this, kind, id);
  }

  groups(kind: string): Group[] {
    return this.#groups(kind).all.map(({ id }) => new Group(this, kind, id));
  }

  forgetGroup({ kind, id }: Group): void {
    this.#groups(kind).delete(id);
  }

  #groups(kind: string) {
    return this.collection<{ id: number }>(`groups/${kind}`);
  }
}
