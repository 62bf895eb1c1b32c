/*
 * Quality and profession are turned here into the attribute columns that a row carries as JSON
 * text. The first values from the curves are multiplied by a factor for each of the two, then by
 * the rate of the caller, which for heroes rises with the stars. What a level adds is derived from
 * that result, so a higher rate raises growth too.
 */
import type { HeroLO } from '#client/config/lo/HeroLO';
import type { AttrPair } from '#client/config/lo/shapes';
import type { RowOf } from '#client/config/Table';
import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';
import type { EColorType_Common_Enum } from '#client/proxy/proto/CommonProto';
import {
  HeroProfessionType_Hero_Enum as Profession, type HeroRaceType_Hero_Enum as Race,
} from '#client/proxy/proto/HeroProto';
import { CREATURE, HERO } from '#content/tables/curves';
import type { SkillColumns } from '#content/tables/skills/codes';

type HeroRow = RowOf<typeof HeroLO>;

/** What heroes and enemies have in common. */
export type Creature = {
  name: string;
  quality: EColorType_Common_Enum;
  profession: Profession;
  race: Race;
};

export const NO_SKILLS: SkillColumns = { normalSkill: 0, actSkill: 0, posSkill1: 0, posSkill2: 0, posSkill3: 0 };

/**
 * The order is shared with FIRST and with the factors of each profession in CREATURE: all are read
 * by the same index, so a change of order has to be made in all three.
 */
const AMOUNTS = [Attr.Atk, Attr.Life, Attr.Defence, Attr.Speed];
const FIRST = [CREATURE.atk, CREATURE.life, CREATURE.defence, CREATURE.speed];

/** In ten-thousandths. */
const TALENTS: Record<Profession, AttrPair[]> = {
  [Profession.Common]: [],
  [Profession.Warrior]: [[Attr.Crit, 1000], [Attr.SockBlood, 500]],
  [Profession.Enchanter]: [[Attr.Parry, 1500], [Attr.FreeHurt, 800]],
  [Profession.Assassinator]: [[Attr.Crit, 2500], [Attr.Miss, 500]],
  [Profession.Pastor]: [[Attr.Crit, 500], [Attr.SkillHurt, 1500]],
  [Profession.Assistor]: [[Attr.Crue, 1500], [Attr.Tenacity, 1000]],
  [Profession.Shooter]: [[Attr.Crit, 1500], [Attr.Precise, 1500]],
};
/**
 * Everybody gets this, even Common, which has no talents. Like the talents it ignores the rate.
 */
const CRITICAL_HURT: AttrPair = [Attr.CritHurt, 5000];

/** `rate`: ten-thousandths of the first values. Speed doesn't grow: who is first stays first. */
export function attributes({ quality, profession }: Creature, rate: number): Pick<HeroRow, 'baseAttr' | 'growAttr'> {
  // The divisor takes out the ten-thousandths of the rate and a further factor of 100. A rate of
  // 12000 gives 1.2 times the attack, life and defence of 10000, while speed is calculated with
  // 10000 whatever the rate.
  const amounts = AMOUNTS.map((type, index): AttrPair => {
    const first = FIRST[index]! * CREATURE.quality[quality]! * CREATURE.profession[profession]![index]!;
    return [type, Math.round((first * (type === Attr.Speed ? 10000 : rate)) / 1_000_000)];
  });
  // Growth starts from the amounts already rounded, so a very small amount can round to a growth
  // of 0. Talents aren't among them and stay the same at each level.
  const growth = amounts
    .filter(([type]) => type !== Attr.Speed)
    .map(([type, value]): AttrPair => [type, Math.round((value * HERO.levelGrowth) / 10000)]);
  return { baseAttr: JSON.stringify([...amounts, ...TALENTS[profession], CRITICAL_HURT]), growAttr: JSON.stringify(growth) };
}
