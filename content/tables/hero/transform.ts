import { HeroTransformLO } from '#client/config/lo/HeroTransformLO';
import type { AttrPair } from '#client/config/lo/shapes';
import type { RowOf } from '#client/config/Table';
import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';
import { STEPS_OF_A_STAGE } from '#client/rules/heroTransform';
import { at, TRANSFORM } from '#content/tables/curves';
import { ITEM } from '#content/tables/items/codes';
import { TRANSFORM_BUFFS, transformBuffCode } from '#content/tables/skills/transformBuffs';
import { item, steps } from '#content/tables/values';
import { rowsOf } from '#content/tables/rows';

/** What each part of the body is good for, once it is rebuilt: head, trunk, limbs, tail and genes. */
const TALENTS: AttrPair[] = [[Attr.Crit, 500], [Attr.FreeHurt, 200], [Attr.Speed, 600], [Attr.Miss, 200], [Attr.Hurt, 300]];

/** For a step of each stage. The further, the dearer: whoever plays every day has almost all of it for his team after a month. */
const BATTERIES = [1, 4, 14, 34, 60];

function step(level: number): RowOf<typeof HeroTransformLO> {
  const section = Math.ceil(level / STEPS_OF_A_STAGE);
  const isBreakThrough = level % STEPS_OF_A_STAGE === 0;
  const attack = at(TRANSFORM.attack, level);
  return {
    level,
    section,
    costs: isBreakThrough ? [] : [item(ITEM.transform, BATTERIES[section - 1]!)],
    chips: isBreakThrough ? TRANSFORM.chips * (section + 1) : 0,
    time: isBreakThrough ? TRANSFORM.minutes[section - 1]! * 60 : 0,
    attr: [
      [Attr.Atk, attack], [Attr.Life, attack * 20], [Attr.Defence, attack],
      ...TALENTS.slice(0, Math.floor(level / STEPS_OF_A_STAGE)),
    ],
    buffs: isBreakThrough ? TRANSFORM_BUFFS[section - 1]!.map((_, choice) => transformBuffCode(section, choice)) : [],
  };
}

export const transformTables = [rowsOf(HeroTransformLO, steps(TALENTS.length * STEPS_OF_A_STAGE).map(step))];
