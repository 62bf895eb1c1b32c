import { ItemLO } from '#client/config/lo/ItemLO';
import { MagicalPositionAttrLO } from '#client/config/lo/MagicalPositionAttrLO';
import { MagicalUpstarLO } from '#client/config/lo/MagicalUpstarLO';
import type { AttrPair } from '#client/config/lo/shapes';
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { List } from '#client/extension/basecore/List';
import type { Magical, MagicalEntryInfo } from '#client/module/magical/types/Magical';
import { starFood, unitsOf } from '#client/module/magical/utils/food';
import { EPropType_Prop_Enum } from '#client/proxy/proto/PropProto';

type Entry = Partial<MagicalEntryInfo>;
/** Of an entry that no table knows. */
const TOP_LEVEL = 5;

/** What the tables say about the stars of magicals. Screens ask again and again, so the rows are sorted once. */
export class MagicalUtil {
  static readonly #entries = new Dictionary<number, MagicalUpstarLO[]>();
  static readonly #positions = new Dictionary<number, MagicalPositionAttrLO[]>();
  static readonly #engravings = new List<number>();

  static clearCache(): void {
    MagicalUtil.#entries.clear();
    MagicalUtil.#positions.clear();
    MagicalUtil.#engravings.length = 0;
  }

  /** The rows of each entry by its level. */
  static get magicalAttrUpStarCfgMap(): Dictionary<number, MagicalUpstarLO[]> {
    return filled(MagicalUtil.#entries, MagicalUpstarLO.store, ({ id }) => id);
  }

  static getMagicalAttrUpStarCfg(id: number, level: number): MagicalUpstarLO | null {
    return MagicalUtil.magicalAttrUpStarCfgMap.getValue(id)?.[level] ?? null;
  }

  static getMagicalUpStarPosCfg(pos: number, level: number): MagicalPositionAttrLO | null {
    return filled(MagicalUtil.#positions, MagicalPositionAttrLO.store, (row) => row.pos).getValue(pos)?.[level] ?? null;
  }

  static getMagicalUpStarCostNum(pos: number, level: number): number {
    return MagicalUtil.getMagicalUpStarPosCfg(pos, level)?.entityCost ?? 0;
  }

  static getMagicalUpStarAttr(pos: number, level: number): AttrPair[] | null {
    return MagicalUtil.getMagicalUpStarPosCfg(pos, level)?.attr ?? null;
  }

  /** All positions together, in the order of the attribute types. */
  static getMagicalUpStarTotalAttrs({ entry }: Pick<Magical, 'entry'>): AttrPair[] {
    return entry.getValues().reduce<AttrPair[]>(
      (sums, { pos, level }) => GeneralConfig.AttrAddAttr(sums, MagicalUtil.getMagicalUpStarAttr(pos, level) ?? []),
      [],
    );
  }

  /** Codes of the items that engrave. */
  static get magicalSkillItemCodeList(): List<number> {
    const codes = MagicalUtil.#engravings;
    if (!codes.length) {
      for (const { id, type } of ItemLO.store.getValues()) if (type === EPropType_Prop_Enum.EPropTypeMagicalEngrave) codes.push(id);
    }
    return codes;
  }

  // --- raising an entry

  static getEntryMaxLevel(id: number): number {
    return (MagicalUtil.magicalAttrUpStarCfgMap.getValue(id)?.length ?? 1) - 1 || TOP_LEVEL;
  }

  static isMagicalCanUpStar({ starLevel = 0 }: Partial<Magical>, { level = 0 }: Entry): boolean {
    return level < starLevel + 1;
  }

  /** It is the entry's turn, and enough magicals lie in store. */
  static isMagicalEnoughUpStar(magical: Magical, { level = 0 }: Entry, pos: number): boolean {
    const cost = MagicalUtil.getMagicalUpStarCostNum(pos, level + 1);
    return level === (magical.starLevel ?? 0) && cost > 0 && unitsOf(starFood(magical)) >= cost;
  }
}

function filled<T>(cache: Dictionary<number, T[]>, rows: Iterable<T & { level: number }>, keyOf: (row: T) => number): Dictionary<number, T[]> {
  if (cache.length) return cache;
  for (const row of rows) {
    const key = keyOf(row);
    if (!cache.contains(key)) cache.add(key, []);
    cache.getValue(key)![row.level] = row;
  }
  return cache;
}
