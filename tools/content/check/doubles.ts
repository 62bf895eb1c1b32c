import { Dictionary } from '#client/extension/basecore/Dictionary';
import { keyOf, type Content } from '#tools/content/check/Content';

/** In a table that is looked up by key, the later of two rows with one key replaces the earlier without a word. */
export function* doubleKeys(content: Content): Generator<string> {
  for (const table of content.tables.filter(({ store }) => store instanceof Dictionary)) {
    const keys = new Set<unknown>();
    for (const row of content.rows(table) as object[]) {
      const key = keyOf(table, row);
      if (keys.has(key)) yield `${table.name}: two rows for ${key}`;
      keys.add(key);
    }
  }
}
