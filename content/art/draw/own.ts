/** What a table itself holds under a name that comes from outside: `constructor` is no entry. */
export function own<T>(table: Partial<Record<string, T>>, name: string): T | undefined {
  return Object.hasOwn(table, name) ? table[name] : undefined;
}
