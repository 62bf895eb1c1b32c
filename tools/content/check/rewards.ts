/*
 * Checks that everything given or asked for exists and comes in a positive amount. Columns are
 * chosen by their names, across all tables but those set apart as having no things, and each cell
 * is taken to triples of type, code and number. The type decides where the code is looked up.
 */
import { EquipLO } from '#client/config/lo/EquipLO';
import { FishLO } from '#client/config/lo/FishLO';
import { FriendCansLO } from '#client/config/lo/FriendCansLO';
import { HeroArtifactLO } from '#client/config/lo/HeroArtifactLO';
import { HeroDermaLO } from '#client/config/lo/HeroDermaLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { ItemLO } from '#client/config/lo/ItemLO';
import { MagicalLO } from '#client/config/lo/MagicalLO';
import { PropertyColorLO } from '#client/config/lo/PropertyColorLO';
import { RuneLO } from '#client/config/lo/RuneLO';
import { SummonerDermaLO } from '#client/config/lo/SummonerDermaLO';
import type { TableClass } from '#client/config/Table';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import { COSTS, REWARDS, thingsIn, WITHOUT_THINGS } from '#content/tables/things';
import { place, type Content } from '#tools/content/check/Content';

/**
 * Types that have a table of their own. A type that isn't here is taken for a currency, so a new
 * kind of thing has to be added, or its codes will be reported as unknown.
 */
const THINGS: Partial<Record<number, TableClass>> = {
  [Entity.EEntityTypeHero]: HeroLO,
  [Entity.EEntityTypeItem]: ItemLO,
  [Entity.EEntityTypeEquip]: EquipLO,
  [Entity.EEntityTypeMagical]: MagicalLO,
  [Entity.EEntityTypeRune]: RuneLO,
  [Entity.EEntityTypeDerma]: HeroDermaLO,
  [Entity.EEntityTypeHeroArtifact]: HeroArtifactLO,
  [Entity.EEntityTypeSummonerDerma]: SummonerDermaLO,
  [Entity.EEntityTypeFish]: FishLO,
  [Entity.EEntityTypeCan]: FriendCansLO,
};

export function* impossibleRewards(content: Content): Generator<string> {
  // Currencies need type and code together, while Content looks up the first column alone; hence
  // the joined key, such as "1 2" for gold.
  const currencies = new Set(content.rows(PropertyColorLO).map(({ type, code }) => `${type} ${code}`));
  const exists = (type: number, code: number): boolean => THINGS[type] ? content.has(THINGS[type], code) : currencies.has(`${type} ${code}`);

  for (const cell of content.cells()) {
    if (!(REWARDS.test(cell.column) || COSTS.test(cell.column)) || WITHOUT_THINGS.has(cell.table)) continue;
    for (const [type, code, num] of thingsIn(cell.value)) {
      if (!exists(type, code)) yield `${place(content, cell)}: nothing has type ${type} and code ${code}`;
      // Written as a negation so that NaN and a missing number are reported too, along with 0 and
      // less.
      if (!(num > 0)) yield `${place(content, cell)}: ${num} of [${type}, ${code}]`;
    }
  }
}
