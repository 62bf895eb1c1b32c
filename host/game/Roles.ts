import { shelfOf, STATE, type PlayerState } from '#host/game/Player';
import type { Store } from '#host/store/Store';

/** Which player an account has on each server. */
export class Roles {
  constructor(private readonly store: Store) {}

  idOf(account: string, serverId: number): number | null {
    const sql = 'SELECT playerId FROM roles WHERE serverId = ? AND account = ?';
    return this.store.get<{ playerId: number }>(sql, serverId, account)?.playerId ?? null;
  }

  /** The ids of all players on a server, the oldest first. */
  idsOn(serverId: number): number[] {
    return this.store.all<{ playerId: number }>('SELECT playerId FROM roles WHERE serverId = ? ORDER BY playerId', serverId).map(({ playerId }) => playerId);
  }

  stateOf(account: string, serverId: number): PlayerState | null {
    const id = this.idOf(account, serverId);
    return id === null ? null : this.store.read(shelfOf(id), STATE);
  }

  /** Answers the new player's id. */
  add(account: string, serverId: number): number {
    this.store.run('INSERT INTO roles (serverId, account) VALUES (?, ?)', serverId, account);
    return this.idOf(account, serverId)!;
  }
}
