/** The keys of a table with a type of their own. */
export function keysOf<Key extends string>(table: Record<Key, unknown>): Key[] {
  return Object.keys(table).filter((name): name is Key => name in table);
}
