/*
 * Makes the tables of the toys: a row for each toy at each star, the levels by colour, and the
 * break-throughs by toy and star. Names, colours and talents come from TOYS, the numbers from the
 * TOY curves, and `toyCode` ties the tables together, since rows and break-throughs ask it for the
 * same family and star. Skills are named by code alone, so those codes must exist among the
 * skills.
 */
import { HeroArtifactLO } from '#client/config/lo/HeroArtifactLO';
import { HeroArtifactSectionLO } from '#client/config/lo/HeroArtifactSectionLO';
import { HeroArtifactUpgradeLO } from '#client/config/lo/HeroArtifactUpgradeLO';
import type { AttrPair } from '#client/config/lo/shapes';
import type { RowOf } from '#client/config/Table';
import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';
import { EColorType_Common_Enum as Color } from '#client/proxy/proto/CommonProto';
import { at, TOY } from '#content/tables/curves';
import { TOYS, toyCode, type Toy } from '#content/tables/collections/toyRoster';
import { toySkillCode } from '#content/tables/skills/codes';
import { ITEM } from '#content/tables/items/codes';
import { item, steps, toy } from '#content/tables/values';
import { rowsOf } from '#content/tables/rows';

/**
 * Stars 1 and 2 have skill level 1, stars 3 and 4 level 2, stars 5 and 6 level 3. The last
 * break-through adds one, so a toy needs skills up to level 4.
 */
const STARS = 6;
/**
 * The levels of a toy are divided by this, so TOY.levels has to be a multiple of 5 for
 * break-throughs to fall on whole levels.
 */
const BREAK_THROUGHS = 5;
/**
 * Keep the lowest colour first: the costs of the break-throughs take `colors[0]` as their floor.
 */
const colors = [Color.EColorTypeBlue, Color.EColorTypePurple, Color.EColorTypeOrange, Color.EColorTypeRed];

/** Every second star, and the last break-through. */
const skillLevel = (star: number): number => Math.ceil(star / 2);

/** Whole percents, by colour. */
const shareOf = (color: Color): number => 100 * Math.floor(color / 2);

/** A toy gives attack, life and what it is known for. */
function attributes({ color, talent }: Toy, star: number): AttrPair[] {
  // One star already doubles the base, six make it seven times as much. Colour number 4 at star 3
  // gives 16 times TOY.attack, 160 times that as life, and 600 of its talent. Nothing is rounded
  // here.
  const attack = TOY.attack * color * (1 + star);
  return [[Attr.Atk, attack], [Attr.Life, attack * 10], [talent, shareOf(color) * star]];
}

/**
 * The lists go into the row as JSON strings. A toy without an owner gets an empty `exAttr`, but
 * keeps its skill.
 */
function starStage(known: Toy, star: number): RowOf<typeof HeroArtifactLO> {
  const { family, name, color, picture, desc, owner, talent } = known;
  const code = toyCode(family, star);
  // Ends the chain in two places: the last star has 0 as its next code and no costs.
  const isLast = star === STARS;
  return {
    code,
    name,
    subType: family,
    sectionLevel: star,
    sectionMax: STARS,
    icon: `toy_${picture}`,
    desc,
    color,
    nextCode: isLast ? 0 : toyCode(family, star + 1),
    // Besides the toy itself: two become one with a star more.
    costs: JSON.stringify(isLast ? [] : [toy(code, 1)]),
    baseAttr: JSON.stringify(attributes(known, star)),
    starPoint: color * star,
    exType: owner,
    exAttr: JSON.stringify(owner ? [[talent, 200 * star]] : []),
    exSkill: JSON.stringify([toySkillCode(family, skillLevel(star))]),
    exSkillDesc: '[]',
    iconBig: `largetoy_${picture}`,
    step: star,
    isShow: 1,
  };
}

/**
 * Depends on colour and level, not on the single toy. Level 0 gives nothing and costs nothing, and
 * ids leave room for levels up to 999.
 */
const upgrades = colors.flatMap((color) => steps(TOY.levels, 0).map((level) => {
  const attack = TOY.attack * TOY.levelShare * color * level;
  return {
    id: color * 1000 + level,
    color,
    level,
    attr: [[Attr.Atk, attack], [Attr.Life, attack * 10]] as AttrPair[],
    costs: level ? [item(ITEM.toyLevel, at(TOY.levelGears, level))] : [],
  };
}));

/**
 * Break-through 2 comes at two fifths of the levels. The price grows from 1 at id 0 to 6 at id 5.
 * `Math.max` keeps the lowest colour on its own kind, as `colors` has none below it.
 */
const breakThroughs = TOYS.flatMap(({ family, color }) => steps(STARS).flatMap((star) => steps(BREAK_THROUGHS, 0).map((id) => ({
  code: toyCode(family, star),
  id,
  level: (id * TOY.levels) / BREAK_THROUGHS,
  attr: [[Attr.Hurt, shareOf(color) * id], [Attr.FreeHurt, shareOf(color) * id]] as AttrPair[],
  // Whoever has finished a toy gets more out of it.
  exSkill: id === BREAK_THROUGHS ? [toySkillCode(family, skillLevel(star) + 1)] : [],
  // Of the finest there are never enough: they feed on those a colour below.
  costs: [[Math.max(color - 1, colors[0]!), 1, id + 1] as [number, number, number]],
}))));

export const toyTables = [
  rowsOf(HeroArtifactLO, TOYS.flatMap((known) => steps(STARS).map((star) => starStage(known, star)))),
  rowsOf(HeroArtifactUpgradeLO, upgrades),
  rowsOf(HeroArtifactSectionLO, breakThroughs),
];
