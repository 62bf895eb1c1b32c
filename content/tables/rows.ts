import type { RowOf, TableClass } from '#client/config/Table';

/** The rows of one table, as the content gives them. */
export type TableRows = { readonly table: TableClass; readonly rows: readonly object[] };

/** The rows of one table in a group. */
export const rowsIn = <T extends TableClass>(group: readonly TableRows[], table: T): readonly RowOf<T>[] =>
  group.filter((each) => each.table === table).flatMap(({ rows }) => rows as readonly RowOf<T>[]);

/** `rowsOf(HeroLO, [{ code: 41000101, name: '…' }])`; `content/tables/index.ts` lists every table of the game so. */
export function rowsOf<T extends TableClass>(table: T, rows: readonly RowOf<T>[]): TableRows {
  return { table, rows };
}
