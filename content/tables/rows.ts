import type { RowOf, TableClass } from '#client/config/Table';

/** The rows of one table, as the content gives them. */
export type TableRows = { readonly table: TableClass; readonly rows: readonly object[] };

/** `rowsOf(HeroLO, [{ code: 41000101, name: '…' }])`; `content/tables/index.ts` lists every table of the game so. */
export function rowsOf<T extends TableClass>(table: T, rows: readonly RowOf<T>[]): TableRows {
  return { table, rows };
}
