/*
 * Each family of the roster is spread out into one row for each star stage, one entry in the hand
 * book and, if it has the skills for it, four steps of awakening. Codes, attributes and skills
 * come from helpers shared with other tables, so rows refer to each other by calculated numbers.
 * The lists are built once, while the module loads.
 */
import { HeroAwakeLO } from '#client/config/lo/HeroAwakeLO';
import { HeroHandbookLO } from '#client/config/lo/HeroHandbookLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import type { AttrPair } from '#client/config/lo/shapes';
import type { RowOf } from '#client/config/Table';
import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';
import { EColorType_Common_Enum as Color } from '#client/proxy/proto/CommonProto';
import { HERO } from '#content/tables/curves';
import { arrivalOf } from '#content/tables/hero/arrivals';
import { heroChip, heroCode, heroLook } from '#content/tables/hero/codes';
import { attributes } from '#content/tables/hero/creature';
import { HEROES, type HeroFamily } from '#content/tables/hero/roster';
import { ITEM } from '#content/tables/items/codes';
import { awakenedSkills, heroSkills } from '#content/tables/skills/codes';
import { item, steps } from '#content/tables/values';
import { rowsOf } from '#content/tables/rows';

/** The section that unlocks the skill of each position. */
const SKILL_SECTIONS = [0, 0, 1, 3, 5];
/** The tags of the hand book: 1 legendary, 2 elite, 3 rare. */
const TIERS: Partial<Record<Color, number>> = {
  [Color.EColorTypeRed]: 1, [Color.EColorTypeOrange]: 2, [Color.EColorTypePurple]: 3,
};
/**
 * The chips are those of the hero's own family, and the number is the same for every star and
 * quality.
 */
const CHIPS_OF_A_SECOND_HERO = 30;

/**
 * Star 1 has the rate 10000, each further star adds HERO.starGrowth. Family 12 at star 5 gets the
 * code 41001205. The quality counts as a number in starPoint, so a higher colour brings more
 * points for the same star.
 */
function starStage(hero: HeroFamily, star: number): RowOf<typeof HeroLO> {
  const { family, name, quality, profession, race } = hero;
  return {
    code: heroCode(family, star),
    subType: family,
    name,
    race,
    profession,
    initStar: star,
    maxLevel: HERO.sections * HERO.levelsOfSection,
    ...attributes(hero, 10000 + HERO.starGrowth * (star - 1)),
    color: quality,
    ...heroSkills(hero, star),
    skillUnlock: JSON.stringify(SKILL_SECTIONS),
    initEnergy: 50,
    maxEnergy: 100,
    isShow: 1,
    isStar: 1,
    tier: TIERS[quality] ?? 0,
    quality,
    starPoint: quality * star,
    chipRewards: JSON.stringify([item(heroChip(family), CHIPS_OF_A_SECOND_HERO)]),
    avatarCode: heroLook(family),
  };
}

/** Heroes with a skill for each of the four steps can awaken. */
const AWAKENING = HEROES.filter((hero) => awakenedSkills(hero).posSkill3 !== 0);
/**
 * The values of the first step. They are multiplied by the step, so the fourth gives 1200, 1200
 * and 2000.
 */
const AWAKE_ATTRIBUTES: AttrPair[] = [[Attr.Hurt, 300], [Attr.FreeHurt, 300], [Attr.CritHurt, 500]];

/**
 * Four rows for one family, with ids like 123 for family 12 at step 3. The step takes the last
 * digit, which is enough for four.
 */
function awakening(hero: HeroFamily): RowOf<typeof HeroAwakeLO>[] {
  // Awakening builds on the skills of the highest star. This object is changed from step to step
  // below.
  const skills = heroSkills(hero, HERO.stars);
  const awakened = awakenedSkills(hero);
  return (['actSkill', 'posSkill1', 'posSkill2', 'posSkill3'] as const).map((slot, index) => {
    // Replacements add up: step 1 has a new actSkill, step 2 keeps it and adds posSkill1, and so
    // on; normalSkill stays. This has to happen before the spread below, which copies the state of
    // the moment into the row.
    skills[slot] = awakened[slot];
    const step = index + 1;
    return {
      id: hero.family * 10 + step,
      subType: hero.family,
      awakeLevel: step,
      cost: [item(ITEM.awakening, HERO.awakenFeathers * step * hero.quality)],
      attr: AWAKE_ATTRIBUTES.map(([type, value]) => [type, value * step] as const),
      ...skills,
    };
  });
}

/**
 * The hand book shows a family at star 1, the default of heroCode, with the section that brings
 * it: 2 for family 40, 55 for family 10, 0 for family 1.
 */
export const heroTables = [
  rowsOf(HeroLO, HEROES.flatMap((hero) => steps(HERO.stars).map((star) => starStage(hero, star)))),
  rowsOf(HeroHandbookLO, HEROES.map(({ family }) => ({ subType: family, code: heroCode(family), section: arrivalOf(family) }))),
  rowsOf(HeroAwakeLO, AWAKENING.flatMap(awakening)),
];
