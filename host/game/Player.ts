import { EPropertyType_Property_Enum } from '#client/proxy/proto/PropertyProto';
import type { Entry } from '#host/game/booking';
import { Keeper } from '#host/game/Keeper';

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
  finishFlows: number[];
  /** Rewards that wait until the player is there to see them. */
  gifts: Entry[][];
};

export const CURRENCIES = EPropertyType_Property_Enum.EPropertyTypeDiamond2;

/** Where the store keeps a player. */
export function playerKey(account: string, serverId: number): string {
  return `players/${serverId}/${account}`;
}

/** A player on this host, whether he is there or not. */
export class Player extends Keeper {
  get state(): PlayerState {
    return this.game.records.get<PlayerState>(this.key)!;
  }

  get id(): number {
    return this.state.playerId;
  }

  /** Sends a push once all changes are on disk, also to somebody who is cut off for the moment. */
  push(message: object): void {
    this.game.push([this], message, { kept: true });
  }
}
