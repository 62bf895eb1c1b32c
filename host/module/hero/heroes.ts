import { HeroLO } from '#client/config/lo/HeroLO';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { Hero_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import { HeroInfoP_Hero_S2C } from '#client/proxy/proto/HeroProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { placeInLine } from '#client/rules/battle/lineup';
import type { Contender } from '#client/rules/battle/team';
import { FORMATION_PLACES, FRONT_PLACES } from '#client/rules/battleFormation';
import { ErrorCode } from '#client/rules/ErrorCode';
import { equippedPower } from '#client/rules/fightPower';
import { heroAttributes, type StoredAttributes } from '#client/rules/hero';
import { heroSkillIds } from '#client/rules/heroSkill';
import { achieved } from '#host/game/deeds';
import type { Player } from '#host/game/Player';
import { heroBonuses, learnedSkills } from '#host/game/power';
import { demand } from '#host/game/Refusal';
import type { Outfit } from '#host/module/battleFormation/Outfit';
import { met } from '#host/module/handBook/book';

/** What a player has made of a hero. All else follows from it. */
export type HeroState = {
  uuid: string;
  /** The star is in it. */
  code: number;
  /** The skin he wears; 0 for his own look. */
  dermaCode: number;
  level: number;
  sectionLevel: number;
  awakeLevel: number;
  transformLevel: number;
  /** The highest that he had when he last began anew. */
  formerLevel?: number;
};

export const heroesOf = (player: Player) => player.collection<HeroState>('Heroes');

/** `formation`: who stands at each place, or an empty text. */
export const rosterOf = (player: Player) => player.part('Hero', () => ({ formation: Array.from({ length: FORMATION_PLACES }, () => '') }));

export function ownedHero(player: Player, uuid = ''): HeroState {
  const hero = heroesOf(player).get(uuid);
  demand(hero, ErrorCode.BadValue);
  return hero;
}

/** A player has one hero of a family at most. */
export const uuidOfHero = (player: Player, code: number): string => `${player.id}-${HeroLO.get(code)!.subType}`;

export function hasFamily(player: Player, code: number): boolean {
  return heroesOf(player).get(uuidOfHero(player, code)) !== null;
}

/** A new hero takes a free place of the formation by himself. */
export function welcome(player: Player, code: number): HeroState {
  const uuid = uuidOfHero(player, code);
  const hero = { uuid, code, dermaCode: 0, level: 1, sectionLevel: 0, awakeLevel: 0, transformLevel: 0 };
  const newcomer = heroesOf(player).set(uuid, hero);
  const free = rosterOf(player).formation.indexOf('');
  if (free >= 0) placeAt(player, free, hero);
  countHeroes(player);
  return grown(player, newcomer, {});
}

/** The sturdier of two stands in front: with the one who is on the wrong side of him he changes places. */
function placeAt(player: Player, free: number, { uuid, code }: HeroState): void {
  const { formation } = rosterOf(player);
  formation[free] = uuid;
  const isFront = (place: number): boolean => place < FRONT_PLACES;
  /** By how much he would stand better than the newcomer on the other side. */
  const gain = (other: HeroState): number => (placeInLine(other.code) - placeInLine(code)) * (isFront(free) ? -1 : 1);
  const [moved] = formationHeroes(player)
    .filter((other) => isFront(formation.indexOf(other.uuid)) !== isFront(free) && gain(other) > 0)
    .sort((a, b) => gain(b) - gain(a));
  if (!moved) return;
  formation[formation.indexOf(moved.uuid)] = uuid;
  formation[free] = moved.uuid;
  player.push(HeroInfoP_Hero_S2C, { heros: [heroRecord(player, moved)] });
}

export function countHeroes(player: Player): void {
  achieved(player, Deed.HeroSubTypeNum, heroesOf(player).size);
  achieved(player, Deed.HeroPutOnNum, formationHeroes(player).length);
}

/** The hero after a step of his growth. */
export function grown(player: Player, hero: HeroState, step: Partial<HeroState>): HeroState {
  Object.assign(hero, step);
  achieved(player, Deed.HeroMaxUpGrade, hero.level);
  achieved(player, Deed.HeroStarOne, HeroLO.get(hero.code)!.initStar);
  met(player, EEntityType_Common_Enum.EEntityTypeHero, hero.code);
  return hero;
}

/** With all that he wears. */
function attributesOf(player: Player, hero: HeroState, outfit?: Outfit): StoredAttributes {
  const attributes = heroAttributes(hero);
  for (const [type, value] of Object.entries(heroBonuses(player, hero.uuid, outfit))) {
    attributes[Number(type)] = (attributes[Number(type)] ?? 0) + value;
  }
  return attributes;
}

export function heroPower(player: Player, hero: HeroState, outfit?: Outfit): number {
  return equippedPower(heroAttributes(hero), heroBonuses(player, hero.uuid, outfit), [...heroSkillIds(hero), ...learnedSkills(player, hero.uuid, outfit)]);
}

export function heroRecord(player: Player, hero: HeroState, outfit?: Outfit): Hero_GameDef_S2C {
  const attributes = attributesOf(player, hero, outfit);
  return new Hero_GameDef_S2C({
    ...hero,
    starLevel: HeroLO.get(hero.code)!.initStar,
    pos: rosterOf(player).formation.indexOf(hero.uuid) + 1,
    fightCap: heroPower(player, hero, outfit),
    attr: Object.entries(attributes).map(([key, value]) => ({ key: Number(key), value })),
    skillList: heroSkillIds(hero).map((code) => ({ code })),
  });
}

/** Who stands in the main formation, in the order of the places. */
export function formationHeroes(player: Player): HeroState[] {
  return rosterOf(player).formation.flatMap((uuid) => heroesOf(player).get(uuid) ?? []);
}

/** Ready for a battle, with all that he wears. */
export function heroInBattle(player: Player, hero: HeroState, outfit?: Outfit): Contender {
  const skillIds = [...heroSkillIds(hero), ...learnedSkills(player, hero.uuid, outfit)];
  return { ...hero, attributes: attributesOf(player, hero, outfit), skillIds };
}

/** The main formation, ready for a battle. */
export function campaignTeam(player: Player): Readonly<Record<number, Contender>> {
  const { formation } = rosterOf(player);
  return Object.fromEntries(formationHeroes(player).map((hero) => [formation.indexOf(hero.uuid) + 1, heroInBattle(player, hero)]));
}
