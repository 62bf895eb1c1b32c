import { HeroArtifactLO } from '#client/config/lo/HeroArtifactLO';
import { HeroArtifactSectionLO } from '#client/config/lo/HeroArtifactSectionLO';
import { HeroArtifactUpgradeLO } from '#client/config/lo/HeroArtifactUpgradeLO';
import type { AttrPair } from '#client/config/lo/shapes';
import type { RowOf } from '#client/config/Table';
import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';
import { EColorType_Common_Enum as Color } from '#client/proxy/proto/CommonProto';
import { at, TOY } from '#content/tables/curves';
import { TOYS, toyCode, type Toy } from '#content/tables/collections/toyRoster';
import { ITEM } from '#content/tables/items/codes';
import { item, steps, toy } from '#content/tables/values';
import { rowsOf } from '#tools/content/rows';

const STARS = 6;
const BREAK_THROUGHS = 5;
const colors = [Color.EColorTypeBlue, Color.EColorTypePurple, Color.EColorTypeOrange, Color.EColorTypeRed];

/** A toy gives attack, life and what it is known for. */
function attributes({ color, talent }: Toy, star: number): AttrPair[] {
  const attack = TOY.attack * color * (1 + star);
  return [[Attr.Atk, attack], [Attr.Life, attack * 10], [talent, 50 * color * star]];
}

function starStage(known: Toy, star: number): RowOf<typeof HeroArtifactLO> {
  const { family, name, color, picture, desc, owner, talent } = known;
  const code = toyCode(family, star);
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
    exSkill: '[]',
    exSkillDesc: '[]',
    iconBig: `toy_${picture}`,
    step: star,
    isShow: 1,
  };
}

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

const breakThroughs = TOYS.flatMap(({ family, color }) => steps(STARS).flatMap((star) => steps(BREAK_THROUGHS, 0).map((id) => ({
  code: toyCode(family, star),
  id,
  level: (id * TOY.levels) / BREAK_THROUGHS,
  attr: [[Attr.Hurt, 50 * color * id], [Attr.FreeHurt, 50 * color * id]] as AttrPair[],
  exSkill: [],
  costs: [[color, 1, id + 1] as [number, number, number]],
}))));

export const toyTables = [
  rowsOf(HeroArtifactLO, TOYS.flatMap((known) => steps(STARS).map((star) => starStage(known, star)))),
  rowsOf(HeroArtifactUpgradeLO, upgrades),
  rowsOf(HeroArtifactSectionLO, breakThroughs),
];
