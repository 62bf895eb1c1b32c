import { RuneLO } from '#client/config/lo/RuneLO';
import { RuneUnlockLO } from '#client/config/lo/RuneUnlockLO';
import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';
import { EColorType_Common_Enum as Color, EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import type { RewardTriple } from '#client/config/RewardList';
import { RuneSuitLO } from '#client/config/lo/RuneSuitLO';
import { runeSuitSkillCode } from '#content/tables/skills/codes';
import { RUNE_SUITS } from '#content/tables/skills/runeSuits';
import { gold, steps } from '#content/tables/values';
import { rowsOf } from '#content/tables/rows';

type Kind = [sign: string, name: string, attribute: Attr, value: number];

/** Red, green, blue; the value is that of the first level. */
const TYPES: { color: string; kinds: Kind[] }[] = [
  {
    color: 'red',
    kinds: [['broadsword', '利爪', Attr.Atk, 2000], ['bullseye', '鹰眼', Attr.Crit, 30], ['flame', '怒火', Attr.CritHurt, 60]],
  },
  {
    color: 'green',
    kinds: [['hearts', '热血', Attr.Life, 20000], ['sprout', '新芽', Attr.BeCrue, 40], ['fangs', '尖牙', Attr.SockBlood, 15]],
  },
  {
    color: 'blue',
    kinds: [['shield', '硬壳', Attr.Defence, 1000], ['barrier', '铁栅', Attr.Parry, 30], ['snowflake-1', '冷静', Attr.Tough, 30]],
  },
];
const LEVELS = 5;
/** From level to level: three of a rune make one of the next. Shares grow slower, or 27 slots would pass 100 %. */
const growth = (attribute: Attr): number => (attribute <= Attr.Anger ? 3.2 : 1.8);
const SLOTS = 27;
const GOLD_OF_A_RUNE = 20000;
const FIRST_SLOT_SECTION = 50;
const SECTIONS_BETWEEN_SLOTS = 8;

/** The first number is the type, the last the level. */
function runeCode(type: number, kind: number, level: number): number {
  return 52_000_000 + type * 1000 + kind * 10 + level;
}

const runes = TYPES.flatMap(({ color, kinds }, typeIndex) => kinds.flatMap(([sign, name, attribute, value], kind) =>
  steps(LEVELS).map((level) => {
    const type = typeIndex + 1;
    return {
      code: runeCode(type, kind + 1, level),
      type,
      level,
      attr: JSON.stringify([[attribute, Math.round(value * growth(attribute) ** (level - 1))]]),
      chipReward: JSON.stringify([level > 1 ? [Entity.EEntityTypeRune, runeCode(type, kind + 1, level - 1), 2] : gold(GOLD_OF_A_RUNE)]),
      icon: `rune_${sign}_${color}`,
      name: `${name}符文`,
      color: (level + 1) as Color,
    };
  })));

/** A hero who wears nine of a colour, or some of each, fights under a good star. */
const suits = steps(LEVELS).flatMap((level) => RUNE_SUITS.map(({ suit }, index) => ({
  level, suit: JSON.stringify(suit), skill: JSON.stringify([runeSuitSkillCode(index, level)]),
})));

/** From here on nearly everything else has been found: each fifth section pays a finer rune, a new one every time. */
const FINER_AFTER = 200;

/** The rune that a passed section pays: all kinds in turn, later ones of higher levels. */
export function runeOfSection(section: number): RewardTriple | null {
  if (section < FIRST_SLOT_SECTION) return null;
  const turn = section % (TYPES.length * 3);
  const level = Math.min(3, 1 + Math.floor((section - FIRST_SLOT_SECTION) / 100));
  const finer = section > FINER_AFTER && section % 5 === 0 ? 1 : 0;
  return [Entity.EEntityTypeRune, runeCode((turn % TYPES.length) + 1, Math.floor(turn / TYPES.length) + 1, level + finer), 1];
}

export const runeTables = [
  rowsOf(RuneSuitLO, suits),
  rowsOf(RuneLO, runes),
  rowsOf(RuneUnlockLO, steps(SLOTS).map((slot) => ({
    slot, condition: FIRST_SLOT_SECTION + (slot - 1) * SECTIONS_BETWEEN_SLOTS,
  }))),
];
