import { HeroLO } from '#client/config/lo/HeroLO';
import { chapters } from '#content/tables/campaign/chapters';
import { sectionTables } from '#content/tables/campaign/sections';
import { creepHeroRows, creepTables } from '#content/tables/creeps/creeps';
import { errorCodes } from '#content/tables/errorCodes';
import { growthTables } from '#content/tables/heroes/growth';
import { heroRows, heroTables } from '#content/tables/heroes/heroes';
import { currencies } from '#content/tables/items/currencies';
import { itemTables } from '#content/tables/items/items';
import { lookTables } from '#content/tables/looks';
import { rowsOf, type TableRows } from '#tools/content/rows';

/** Every table of the game with its rows; a group of tables is one module beside this one. */
export const tables: readonly TableRows[] = [
  errorCodes,
  rowsOf(HeroLO, [...heroRows, ...creepHeroRows]), ...heroTables, ...growthTables, ...creepTables, ...lookTables,
  ...itemTables, currencies,
  chapters, ...sectionTables,
];
