import { ConstLO } from '#client/config/ConstLO';
import { hostTables } from '#client/config/hostTables';
import { mainTables } from '#client/config/lo/mainTables';
import { readTables, writeTables } from '#client/config/TableFile';
import { tables } from '#content/tables/index';

/** Fills the program's tables from the content, as the configuration file would: for tools and tests. */
export function loadContent(): void {
  const all = { ...mainTables, ...hostTables, ConstLO };
  readTables(writeTables(all, (table) => tables.filter((one) => one.table === table).flatMap(({ rows }) => rows)), all);
}
