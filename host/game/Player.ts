import type { RecordClass } from '#client/extension/stream/Message';
import { toSend } from '#client/rules/town/names';
import type { Entry } from '#host/game/booking';
import type { Game } from '#host/game/Game';
import type { Group } from '#host/game/Group';
import { Keeper } from '#host/game/Keeper';
import { newPlayer } from '#host/game/newPlayer';
import type { Realm } from '#host/game/Realm';
import { isRobot, robotAway } from '#host/game/robots';
import type { Sent } from '#host/game/serverModule';

export type PlayerState = {
  playerId: number;
  account: string;
  serverId: number;
  name: string;
  /** The player has chosen the name. */
  isCreated: boolean;
  level: number;
  exp: number;
  fightCap: number;
  /** The campaign section that is being fought. */
  riskLayer: number;
  avatar: string;
  frame: string;
  /** Of an earlier version: it belongs to the account now. */
  bindPhoneNum?: string;
  createDt: number;
  /** When the player was last there. */
  lastSeen: number;
  loginDays: number;
  /** The last day that was begun. */
  day: number;
  /** Seconds in the game. */
  onLineTime: number;
  /** The amount at position i is that of currency i + 1. */
  money: number[];
  /** Rewards that wait until the player is there to see them. */
  gifts: Entry[][];
};

/** Where the store keeps what belongs to a player. */
export const shelfOf = (playerId: number): string => `player/${playerId}`;
/** The record that every player has. */
export const STATE = 'Player';

/** A player on this host, whether he is there or not, and whether anybody plays him or not. */
export class Player extends Keeper {
  constructor(
    game: Game,
    readonly id: number,
  ) {
    super(game, shelfOf(id));
  }

  get state(): PlayerState {
    return this.game.records.part(this.shelf, STATE, () => newPlayer(this.id, this.game.clock.now)) as PlayerState;
  }

  /** As it is told to others: a name of the town in signs that each of them reads in his language. */
  get name(): string {
    const { name } = this.seen;
    return isRobot(this.id) ? toSend(name) : name;
  }

  /** Only to look at, such as while a town is looked through. */
  get seen(): Readonly<PlayerState> {
    return this.look<PlayerState>(STATE) ?? this.state;
  }

  get realm(): Realm {
    return this.game.realm(this.seen.serverId);
  }

  /** When he was last there; 0 while he is. */
  get awaySince(): number {
    if (this.game.sessionOf(this)?.connected) return 0;
    return isRobot(this.id) ? robotAway(this.id, this.game.clock.now) : this.state.lastSeen;
  }

  /** The ids of the groups to which he belongs, by their kinds. */
  get groups(): Record<string, number> {
    return this.part('Groups', () => ({}));
  }

  group(kind: string): Group | null {
    const id = this.groups[kind];
    return id === undefined ? null : this.realm.group(kind, id);
  }

  /** Sends a push once all changes are on disk, also to somebody who is cut off for the moment. */
  push<T extends object>(record: RecordClass<T>, values?: Sent<T>): void {
    this.game.push([this], record, values);
  }
}
