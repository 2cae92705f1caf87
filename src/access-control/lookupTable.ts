/** A table without a prototype, so that looking up a text such as "constructor" finds nothing. */
export function lookupTable<Table extends object>(...entries: Table[]): Table {
  return Object.assign(Object.create(null), ...entries);
}
