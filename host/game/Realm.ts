import type { Game } from '#host/game/Game';
import { Keeper } from '#host/game/Keeper';
import type { Player } from '#host/game/Player';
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
    return this.game.sessions.filter(({ player, connected }) => connected && player.state.serverId === this.serverId).map(({ player }) => player);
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
}
