import { EPropertyType_Property_Enum } from '#client/proxy/proto/PropertyProto';
import type { Game } from '#host/game/Game';
import type { Entry } from '#host/game/booking';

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
  bindPhoneNum: string;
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
  /** By code. */
  items: Record<string, number>;
  finishFlows: number[];
  /** Rewards that wait until the player is there to see them. */
  gifts: Entry[][];
  /** What the server modules keep, by their name. */
  modules: Record<string, object>;
};

export const CURRENCIES = EPropertyType_Property_Enum.EPropertyTypeDiamond2;

/** Where the store keeps a player. */
export function playerKey(account: string, serverId: number): string {
  return `players/${serverId}/${account}`;
}

/** A player on this host, whether he is there or not. */
export class Player {
  constructor(
    readonly game: Game,
    private readonly key: string,
  ) {}

  get state(): PlayerState {
    return this.game.records.get<PlayerState>(this.key)!;
  }

  get id(): number {
    return this.state.playerId;
  }

  /** A server module's own part of the state: `player.part('Fishing', () => ({ level: 1 }))`. */
  part<T extends object>(name: string, fresh: () => T): T {
    return (this.state.modules[name] ??= fresh()) as T;
  }

  /** Sends a push once all changes are on disk. */
  push(message: object): void {
    this.game.post(this, message);
  }
}
