/*
 * Builds the equipment tables from two lists, SLOTS and SUITS. A slot says which attributes a
 * level gives, while a suit stands for a section and supplies its name, colour and pictures. The
 * number of suits therefore also sets the number of levels, and adding a suit lengthens the level
 * and section tables together.
 */
import { EquipLO } from '#client/config/lo/EquipLO';
import { EquipSuitLO } from '#client/config/lo/EquipSuitLO';
import { EquipUpgradeCostsLO } from '#client/config/lo/EquipUpgradeCostsLO';
import { EquipUpsectionCostsLO } from '#client/config/lo/EquipUpsectionCostsLO';
import type { AttrPair } from '#client/config/lo/shapes';
import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';
import { SUITS } from '#content/tables/collections/suits';
import { at, EQUIPMENT } from '#content/tables/curves';
import { ITEM } from '#content/tables/items/codes';
import { equipSuitSkillCode } from '#content/tables/skills/codes';
import { item, steps } from '#content/tables/values';
import { rowsOf } from '#content/tables/rows';

/**
 * The attributes are a function of the level because shoes give two of them, and their speed rises
 * by a fixed step instead of along the attack curve.
 */
type Slot = { name: string; attributes(level: number): AttrPair[] };

/**
 * Rounded after multiplying, so half of an odd attack is still a whole number: 25 times 0.5
 * becomes 13.
 */
const attack = (level: number, times: number): number => Math.round(at(EQUIPMENT.attack, level) * times);

/** In the order in which every suit lists its pieces. */
const SLOTS: Slot[] = [
  { name: '武器', attributes: (level) => [[Attr.Atk, attack(level, 1)]] },
  { name: '帽子', attributes: (level) => [[Attr.Defence, attack(level, 0.5)]] },
  { name: '衣服', attributes: (level) => [[Attr.Life, attack(level, 10)]] },
  { name: '鞋子', attributes: (level) => [[Attr.Speed, 100 + EQUIPMENT.speed * level], [Attr.Life, attack(level, 5)]] },
];

/**
 * The last suit ends at `SUITS.length * levelsOfSection`, which is also the highest level in the
 * upgrade table.
 */
const { levelsOfSection } = EQUIPMENT;
/**
 * Nothing comes after this section, so its cost is left empty.
 */
const lastSection = SUITS.length - 1;
/**
 * Slots count from 1 while the lists count from 0, hence `index + 1` in the calls; clothes are
 * 53_000_003.
 */
const code = (slot: number): number => 53_000_000 + slot;

/**
 * The place of a suit in SUITS is its section, so reordering suits changes plans, level limits and
 * suit values. The hat in section 2 has id 202 and ends at three times `levelsOfSection`. A suit
 * without a skill gets no suit row, yet the ones after it keep their section numbers. Each suit
 * must list a piece for each slot, in the order of SLOTS.
 */
export const equipmentTables = [
  rowsOf(EquipLO, SLOTS.map(({ name }, index) => ({
    code: code(index + 1), slot: index + 1, name, icon: `item_${SUITS[0]!.pieces[index]![0]}`,
  }))),
  rowsOf(EquipUpgradeCostsLO, SLOTS.flatMap(({ attributes }, index) => steps(SUITS.length * levelsOfSection).map((level) => ({
    id: (index + 1) * 1000 + level,
    code: code(index + 1),
    level,
    attr: attributes(level),
    cost: level > 1 ? [item(ITEM.equipLevel, at(EQUIPMENT.levelScrews, level))] : [],
  })))),
  rowsOf(EquipUpsectionCostsLO, SLOTS.flatMap((_, index) => SUITS.map(({ name, color, pieces }, section) => ({
    id: (index + 1) * 100 + section,
    code: code(index + 1),
    section,
    name: `${name}${pieces[index]![1]}`,
    icon: `item_${pieces[index]![0]}`,
    color,
    maxLevel: (section + 1) * levelsOfSection,
    cost: section < lastSection ? [item(ITEM.equipSection, at(EQUIPMENT.sectionPlans, section))] : [],
  })))),
  rowsOf(EquipSuitLO, SUITS.flatMap(({ name, skill }, section) => (skill ? [{
    section,
    name: `${name}套装`,
    attr: [[Attr.Hurt, 100 * section], [Attr.FreeHurt, 100 * section]] as AttrPair[],
    skill: equipSuitSkillCode(section),
  }] : []))),
];
