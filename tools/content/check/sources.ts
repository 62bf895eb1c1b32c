import { ItemLO } from '#client/config/lo/ItemLO';
import { MainWayLO } from '#client/config/lo/MainWayLO';
import { PublicBuyCostLO } from '#client/config/lo/PublicBuyCostLO';
import { ShopLO } from '#client/config/lo/ShopLO';
import type { TableClass } from '#client/config/Table';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import { COSTS, thingsIn, WITHOUT_THINGS } from '#content/tables/things';
import { keyOf, type Content } from '#tools/content/check/Content';
import { isHosted } from '#tools/content/hosted';

/** What shops and ticket windows ask for is a choice; all other costs stand in a player's way. */
const CHOICES = new Set<TableClass>([ShopLO, PublicBuyCostLO, ...WITHOUT_THINGS]);

/** Steps that nobody can pay, since what they cost comes only from features that are still to come, or from none. */
export function* unpayableSteps(content: Content): Generator<string> {
  const itemWays = new Map(content.rows(ItemLO).map(({ id, name, ways }) => [id, { name, ways }]));
  const moneyWays = new Map(content.rows(MainWayLO).map(({ code, ways }) => [code, { name: `currency ${code}`, ways }]));
  const told = new Set<object>();
  for (const { table, row, column, value } of content.cells()) {
    if (!COSTS.test(column) || CHOICES.has(table)) continue;
    for (const [type, code] of thingsIn(value)) {
      const thing = type === Entity.EEntityTypeItem ? itemWays.get(code) : type === Entity.EEntityTypeMoney ? moneyWays.get(code) : null;
      if (!thing || told.has(thing) || thing.ways?.some(isHosted)) continue;
      told.add(thing);
      yield `${table.name} ${keyOf(table, content.rows(table)[row] as object)} costs ${thing.name}, which no feature gives yet`;
    }
  }
}
