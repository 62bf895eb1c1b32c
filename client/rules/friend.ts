import { ConstLO } from '#client/config/ConstLO';
import { FriendCansLO } from '#client/config/lo/FriendCansLO';
import type { RewardTriple } from '#client/config/RewardList';
import { EEntityType_Common_Enum as Kind, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { FriendDisturbType_Friend_Enum } from '#client/proxy/proto/FriendProto';
import { attemptCosts } from '#client/rules/attempts';
import { incomeOf } from '#client/rules/income';
import { DAY_SECONDS } from '#client/rules/serverDate';

/** The ham that friends give each other; each is a point of power. */
export const HAM: readonly [type: number, code: number] = [Kind.EEntityTypeItem, 30000120];

/** Nobody holds more dishes at once, and never two of one level. */
export const MOST_DISHES = 3;
/** A home has room for one mess of each kind. */
export const MOST_MESS = 4;
/** In seconds. A dish that its holder has forgotten for so long is free again. */
export const DISH_KEEPS = 3 * DAY_SECONDS;
/** Points that can be paid with diamonds in a day. */
const POWER_SOLD_A_DAY = 30;
/** The hams that one can take from friends in a day. */
export const HAMS_A_DAY = 15;
/** Seconds that the bowl fills longer for each friend who has sent a ham that day, and for how many at most. */
export const HELP_SECONDS = 1800;
export const MOST_HELPERS = 4;

/** Power as it was at `recoverDt`, when the last point came back; 0 while there is enough. */
export type Power = { power: number; recoverDt: number };

/** What it has grown to by now. */
export function recovered({ power, recoverDt }: Power, now: number): Power {
  const [most, wait] = [ConstLO.number('FriendPowerMax'), ConstLO.number('FriendRecoverPowerCD')];
  if (power >= most) return { power, recoverDt: 0 };
  const since = recoverDt || now;
  const grown = Math.min(power + Math.max(Math.floor((now - since) / wait), 0), most);
  return { power: grown, recoverDt: grown === most ? 0 : since + (grown - power) * wait };
}

/** Hams are eaten first; diamonds buy power only when there is none left. */
export function powerCosts(num: number, hams: number, bought: number): RewardTriple[] {
  return hams > 0 ? [[...HAM, num]] : attemptCosts(Module.FriendPower, bought, num);
}

/** How much can be bought at once. */
export const powerOnSale = (hams: number, bought: number): number => (hams > 0 ? hams : Math.max(POWER_SOLD_A_DAY - bought, 0));

/** How long one has to hold a dish before one can eat it. */
export function holdingTime(level: number): number {
  return (JSON.parse(FriendCansLO.get(level)!.openDts) as number[]).at(-1)!;
}

/** Who left which mess, in the order in which they came. */
export type MessList = readonly (readonly [kind: FriendDisturbType_Friend_Enum, playerId: number])[];

/** How well a home looks. */
export const environmentOf = (mess: MessList): number => Math.floor(ConstLO.number('FriendEnviromentHpMax') * (1 - mess.length / MOST_MESS));

/** Seconds of holding dishes that make up the friends' share of a day's income. */
const DISHES_OF_A_DAY = 48 * 3600;
/** What a mess, or its cleaning, brings of it. */
const MESS_PART = 1 / 40;

/** The longer a dish has to be held, the more it brings. */
export const dishRewards = (
  level: number,
  sectionId: number,
): RewardTriple[] => [...incomeOf('friends', sectionId, holdingTime(level) / DISHES_OF_A_DAY),
  ...(JSON.parse(FriendCansLO.get(level)!.poolRewards) as RewardTriple[])];

/** `found`: what a row of `FriendDisturbLO` or `FriendClearLO` adds. */
export const messRewards = (
  found: string,
  sectionId: number,
): RewardTriple[] => [...incomeOf('friends', sectionId, MESS_PART), ...(JSON.parse(found) as RewardTriple[])];
