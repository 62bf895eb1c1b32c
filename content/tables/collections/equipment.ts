/*
 * Computes the tables of four pieces of equipment: the pieces, their levels, their sections and
 * the suits. The values come from the one attack curve in EQUIPMENT, multiplied for each piece,
 * and the costs from its curves for screws and plans. Row ids are built from piece and level or
 * section, so they stay the same as long as PIECES keeps its order.
 */
import { EquipLO } from '#client/config/lo/EquipLO';
import { EquipSuitLO } from '#client/config/lo/EquipSuitLO';
import { EquipUpgradeCostsLO } from '#client/config/lo/EquipUpgradeCostsLO';
import { EquipUpsectionCostsLO } from '#client/config/lo/EquipUpsectionCostsLO';
import type { AttrPair } from '#client/config/lo/shapes';
import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';
import { at, EQUIPMENT } from '#content/tables/curves';
import { ITEM } from '#content/tables/items/codes';
import { item, steps } from '#content/tables/values';
import { rowsOf } from '#tools/content/rows';

/**
 * With `times` at 10, a coat gives as many points of life as ten weapons of its level give attack.
 */
type Piece = { name: string; picture: string; attribute: Attr; /** Compared with the attack of a weapon. */ times: number };

/**
 * The place in this list is the slot, counted from 1, and goes into codes and ids. Put a new piece
 * at the end.
 */
const PIECES: Piece[] = [
  { name: '短剑', picture: 'dagger', attribute: Attr.Atk, times: 1 },
  { name: '帽子', picture: 'rescue-workers-helmet', attribute: Attr.Defence, times: 0.5 },
  { name: '外套', picture: 'safety-vest', attribute: Attr.Life, times: 10 },
  { name: '靴子', picture: 'hiking-boot', attribute: Attr.Life, times: 6 },
];
/** What a section makes of a piece, and its colour. */
const MAKES = ['纸糊', '竹编', '棉布', '皮革', '铜扣', '铁匠', '银线', '星铁', '龙鳞', '灯王'];
/**
 * Two sections share a colour after the first: 0 gives 1, 1 and 2 give 2, 3 and 4 give 3. From
 * section 9 on it stays at 6.
 */
const colorOf = (section: number): number => Math.min(1 + Math.ceil(section / 2), 6);

/**
 * MAKES needs a name for each of these `sections`, or the word undefined ends up in the name of a
 * piece.
 */
const { levelsOfSection, sections } = EQUIPMENT;
const code = (slot: number): number => 53_000_000 + slot;
const attack = (level: number): number => at(EQUIPMENT.attack, level);

/**
 * The hat at level 35 has id 2035, and in section 3 id 203, so levels must stay below 1000 and
 * sections below 100. Level 1 costs nothing because one starts there, and the last section costs
 * nothing because none follows. Section 0 ends at `levelsOfSection`, section 1 at twice that. The
 * suit of section 3 gives 300 to both its attributes.
 */
export const equipmentTables = [
  rowsOf(EquipLO, PIECES.map(({ name, picture }, index) => ({
    code: code(index + 1), slot: index + 1, name, icon: `item_${picture}`,
  }))),
  rowsOf(EquipUpgradeCostsLO, PIECES.flatMap(({ attribute, times }, index) => steps(sections * levelsOfSection).map((level) => ({
    id: (index + 1) * 1000 + level,
    code: code(index + 1),
    level,
    attr: [[attribute, Math.round(attack(level) * times)]] as AttrPair[],
    cost: level > 1 ? [item(ITEM.equipLevel, at(EQUIPMENT.levelScrews, level))] : [],
  })))),
  rowsOf(EquipUpsectionCostsLO, PIECES.flatMap(({ name }, index) => steps(sections - 1, 0).map((section) => ({
    id: (index + 1) * 100 + section,
    code: code(index + 1),
    section,
    name: `${MAKES[section]}${name}`,
    color: colorOf(section),
    maxLevel: (section + 1) * levelsOfSection,
    cost: section < sections - 1 ? [item(ITEM.equipSection, at(EQUIPMENT.sectionPlans, section))] : [],
  })))),
  rowsOf(EquipSuitLO, steps(sections - 1).map((section) => ({
    section, name: `${MAKES[section]}套装`, attr: [[Attr.Hurt, 100 * section], [Attr.FreeHurt, 100 * section]] as AttrPair[],
  }))),
];
