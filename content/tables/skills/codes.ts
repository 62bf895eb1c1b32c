/*
 * Works out the numbers under which skills are filed and which of them a hero or creep carries.
 * Kinds of owner have their own ranges of owner numbers, and `skillCode` packs owner, position and
 * level into one number. Position 0 is the normal skill, 1 the active one and 2 to 4 the passives.
 * The rows of skills have to be filed under the same codes, or a column points to nothing.
 */
import { EColorType_Common_Enum } from '#client/proxy/proto/CommonProto';
import type { HeroFamily } from '#content/tables/hero/roster';

/** A skill row's code says whose it is: 1, owner (4 digits), position, level. Effects and buffs append one digit each. */
export const SKILL_LEVELS = 4;
const AWAKENED = SKILL_LEVELS;
const FIRST_CREEP_OWNER = 5000;
const CREEP_CODES = 42_000_000;
/**
 * The ranges from here on must not run into each other. Rune suits start at 4100 and magicals at
 * 4200, so a suit index of 100 would take the code of the first magical.
 */
const SUMMONER_OWNER = 4000;
const SUIT_OWNER = 4100;
const MAGICAL_OWNER = 4200;
const EQUIP_SUIT_OWNER = 4400;
const TOY_OWNER = 4300;
const GIFT_OWNER = 4800;

/**
 * A 0 in a column means that there is no such skill.
 */
export type SkillColumns = {
  normalSkill: number;
  actSkill: number;
  posSkill1: number;
  posSkill2: number;
  posSkill3: number;
};

const {
  EColorTypeWhite: White, EColorTypeGreen: Green, EColorTypeBlue: Blue, EColorTypePurple: Purple,
} = EColorType_Common_Enum;

/**
 * Owner 4103, position 2, level 1 gives 1,000,000 + 410,300 + 20 + 1 = 1,410,321. Position and
 * level have one digit each; a 10 would spill over into the digit before it.
 */
export function skillCode(owner: number, position: number, level: number): number {
  return 1_000_000 + owner * 100 + position * 10 + level;
}

/**
 * Creep 42,000,012 becomes owner 5012. Only the last four digits can vary: from 42,005,000 on the
 * owner would have five.
 */
export function creepOwner(creepCode: number): number {
  return creepCode - CREEP_CODES + FIRST_CREEP_OWNER;
}

export function summonerSkillCode(index: number): number {
  return skillCode(SUMMONER_OWNER + index, 1, 1);
}

export function runeSuitSkillCode(index: number, level: number): number {
  return skillCode(SUIT_OWNER + index, 2, level);
}

export function magicalSkillCode(index: number, level: number): number {
  return skillCode(MAGICAL_OWNER + index, 2, level);
}

export function equipSuitSkillCode(section: number): number {
  return skillCode(EQUIP_SUIT_OWNER + section, 2, 1);
}

export function toySkillCode(family: number, level: number): number {
  return skillCode(TOY_OWNER + family, 2, level);
}

/** Of the canyon. */
export function giftSkillCode(gift: number): number {
  return skillCode(GIFT_OWNER + gift, 2, 1);
}

/**
 * Any quality not named here, and so also a newly added one, gets three.
 */
function passiveCount(quality: EColorType_Common_Enum): number {
  if (quality === White || quality === Green) return 1;
  return quality === Blue || quality === Purple ? 2 : 3;
}

/** Skills grow with the fifth and the tenth star. */
export function heroSkills({ family, quality }: HeroFamily, stars: number): SkillColumns {
  // Four stars give level 1, five to nine level 2, ten and more level 3. Level 4 is left to
  // awakened heroes.
  return skillColumns(family, passiveCount(quality), stars < 5 ? 1 : stars < 10 ? 2 : 3);
}

export function awakenedSkills({ family, quality }: HeroFamily): SkillColumns {
  return skillColumns(family, passiveCount(quality), AWAKENED);
}

/** Ordinary enemies have one passive skill, bosses three. */
export function creepSkills(creepCode: number, boss: boolean): SkillColumns {
  return skillColumns(creepOwner(creepCode), boss ? 3 : 1, 1);
}

/**
 * With one passive the limit is 3, so positions 0 to 2 get codes and posSkill2 and posSkill3 stay
 * 0.
 */
function skillColumns(owner: number, passives: number, level: number): SkillColumns {
  const code = (position: number): number => (position < 2 + passives ? skillCode(owner, position, level) : 0);
  return { normalSkill: code(0), actSkill: code(1), posSkill1: code(2), posSkill2: code(3), posSkill3: code(4) };
}
