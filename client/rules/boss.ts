import { CreepLO } from '#client/config/lo/CreepLO';
import type { TrialBossBossLO } from '#client/config/lo/TrialBossBossLO';
import { Json } from '#client/extension/stream/Json';
import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';
import { HeroProfessionType_Hero_Enum as Profession } from '#client/proxy/proto/HeroProto';
import { creepContender, type Contender } from '#client/rules/battle/team';

/** Challenges of a day for either boss, and how many more are sold. */
export const BOSS_TRIES = { free: 2, bought: 3 };
export const BOSS_ROUNDS = 15;
/** What makes the bosses rage more with each round. */
export const RAGE_SKILL = 1_490_021;
/** They begin with such a part of their strength. */
const GENTLE = 0.2;
/** A boss has the life of so many of his kind: no player brings one down alone. */
const LIVES = 10_000;

const { Warrior, Enchanter, Assassinator, Pastor, Assistor, Shooter } = Profession;
/** Whom the invader of each weekday can't stand, from Monday on: so each asks for another team. */
const FEARS = [
  [Assassinator, Assistor],
  [Warrior, Pastor],
  [Enchanter, Shooter],
  [Assassinator, Pastor],
  [Warrior, Assistor],
  [Enchanter, Pastor],
  [Warrior, Shooter],
] as const;
/** Fighters whom the boss fears hit him so many times as hard. */
export const FEARED = 1.5;

export const fearsOn = (weekday: number): readonly Profession[] => FEARS[weekday - 1]!;

type Slots = Pick<TrialBossBossLO, 'creep1' | 'creep2' | 'creep3' | 'creep4' | 'creep5' | 'creep6'>;

/** Who stands for a row, and where: the first of its creatures that exists. */
export function bossOf({ creep1, creep2, creep3, creep4, creep5, creep6 }: Slots): { place: number; code: number; level: number } | null {
  const places = [creep1, creep2, creep3, creep4, creep5, creep6].map((text) => (text ? Json.parse<[number, number]>(text) : null));
  const place = places.findIndex((creature) => creature && CreepLO.get(creature[0]));
  return place < 0 ? null : { place: place + 1, code: places[place]![0], level: places[place]![1] };
}

type Life = { readonly life: number; readonly lifeMax: number };

/** A boss whom one fights for damage. The whole server's has a life of his own, in the units that players see. */
export function ragingBoss(row: Slots, own?: Life): Readonly<Record<number, Contender>> {
  const { place, code, level } = bossOf(row)!;
  const boss = creepContender(code, level);
  const { attributes, skillIds } = boss;
  const changed = { [Attr.Atk]: attributes[Attr.Atk]! * GENTLE, [Attr.Life]: own ? own.lifeMax * 100 : attributes[Attr.Life]! * LIVES };
  return { [place]: { ...boss, attributes: { ...attributes, ...changed }, skillIds: [...skillIds, RAGE_SKILL], startLife: own?.life } };
}

/** About what a team of this power does to either of them. Stronger ones hit harder and hold out longer, but in the end the boss rages too much for anybody. */
export const usualHurt = (power: number): number => Math.ceil((power * Math.min(power, 1_200_000)) / 450_000);

/** How many of the targets such a damage passes. */
export const targetsPassed = (targets: readonly { readonly hurt: number }[], hurt: number): number => targets.filter((target) => target.hurt <= hurt).length;
