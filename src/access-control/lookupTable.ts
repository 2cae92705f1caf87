/**
 * A table that stays as it is, with the lists in it: whoever changed one would change it for all. It has
 * no prototype, so that looking up a text such as "constructor" finds nothing.
 */
export function lookupTable<Table extends object>(...entries: Table[]): Table {
  const table: Table = Object.assign(Object.create(null), ...entries);
  Object.values(table).forEach(Object.freeze);
  return Object.freeze(table);
}
