import { FriendCansLO } from '#client/config/lo/FriendCansLO';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { FriendDisturbType_Friend_Enum, PetCanInfo_Friend_S2C } from '#client/proxy/proto/FriendProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { environmentOf, holdingTime } from '#client/rules/friend';
import { drawn } from '#client/rules/random';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { isRobot } from '#host/game/robots';
import type { Sent } from '#host/game/serverModule';
import { isUnlocked } from '#host/game/unlocks';

/** In seconds. */
const [HOUR, COOKING] = [3600, 1800];

/** `playerId` is who holds it, 0 for nobody. */
export type Dish = { level: number; playerId: number; openDt: number; refreshDt: number };
export type Home = {
  dish: Dish;
  /** In the order in which it came. */
  mess: [kind: FriendDisturbType_Friend_Enum, playerId: number][];
  /** When the next neighbour drops in. */
  nextVisit: number;
};

export const hasHome = (player: Player): boolean => isUnlocked(player, Module.FriendHome);

/** As it was when somebody looked last: `lookAt` knows what has happened since. */
export function homeOf(owner: Player): Home {
  const { clock } = owner.game;
  demand(hasHome(owner), ErrorCode.Locked);
  // Neighbours have lived here all the time; a newcomer is left in peace at first.
  return owner.part<Home>('FriendHome', () => ({
    dish: newDish(owner, clock.now - COOKING),
    mess: [],
    nextVisit: clock.now + (isRobot(owner.id) ? -8 : 1) * HOUR,
  }));
}

/** What the home cooks next; it begins at that time. */
export function newDish({ game }: Player, at: number): Dish {
  const { level } = drawn(FriendCansLO.store.getValues(), ({ weight }) => weight, game.random)!;
  return { level, playerId: 0, openDt: 0, refreshDt: at + COOKING };
}

/** Who takes a dish holds it from that time on, and can eat it later. */
export function hold(dish: Dish, playerId: number, at: number): void {
  Object.assign(dish, { playerId, openDt: at + holdingTime(dish.level) });
}

export function petCanInfo(owner: Player): Sent<PetCanInfo_Friend_S2C> {
  if (!hasHome(owner)) return { playerId: owner.id };
  const { dish } = homeOf(owner);
  return { playerId: owner.id, canInfo: { ...dish, totalDt: dish.playerId ? holdingTime(dish.level) : 0 } };
}

export function messInfo({ mess }: Home) {
  return { beDisturbFlag: JSON.stringify(mess), enviromentHp: environmentOf(mess) };
}
