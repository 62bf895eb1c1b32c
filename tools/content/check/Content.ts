import type { RowOf, TableClass } from '#client/config/Table';
import type { TableRows } from '#content/tables/rows';

export type Cell = { table: TableClass; row: number; column: string; value: unknown };

/** All rows of the game's tables, for looking things up. */
export class Content {
  readonly #rows = new Map<TableClass, object[]>();
  readonly #keys = new Map<TableClass, Set<unknown>>();

  constructor(tables: readonly TableRows[]) {
    for (const { table, rows } of tables) this.#rows.set(table, [...(this.#rows.get(table) ?? []), ...rows]);
  }

  get tables(): TableClass[] {
    return [...this.#rows.keys()];
  }

  rows<T extends TableClass>(table: T): RowOf<T>[] {
    return (this.#rows.get(table) ?? []) as RowOf<T>[];
  }

  /** Whether the table has a row with this in its first column. */
  has(table: TableClass, key: unknown): boolean {
    let keys = this.#keys.get(table);
    if (!keys) {
      keys = new Set(this.rows(table).map((row: object) => keyOf(table, row)));
      this.#keys.set(table, keys);
    }
    return keys.has(key);
  }

  *cells(): Generator<Cell> {
    for (const table of this.tables) {
      for (const [row, values] of this.rows(table).entries()) {
        for (const [column, value] of Object.entries(values)) yield { table, row, column, value };
      }
    }
  }
}

export function keyOf(table: TableClass, row: object): unknown {
  const firstColumn = table.layout.slice(0, table.layout.indexOf(':'));
  return (row as Record<string, unknown>)[firstColumn];
}

/** Where designers find it: the table, the row by its first value, the column. */
export function place(content: Content, { table, row, column }: Omit<Cell, 'value'>): string {
  return `${table.name} ${keyOf(table, content.rows(table)[row] as object)}, ${column}`;
}
