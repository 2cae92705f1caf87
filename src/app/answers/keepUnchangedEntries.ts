import { isSameAnswer } from './isSameAnswer';

/** As `keepUnchanged`, for a map by id. */
export function keepUnchangedEntries<T>(
  known: ReadonlyMap<string, T>,
  fresh: ReadonlyMap<string, T>,
): ReadonlyMap<string, T> {
  const kept = new Map<string, T>();
  let changes = Math.abs(known.size - fresh.size);
  for (const [id, value] of fresh) {
    const before = known.get(id);
    const isUnchanged = before !== undefined && isSameAnswer(before, value);
    kept.set(id, isUnchanged ? before : value);
    if (!isUnchanged) changes += 1;
  }
  return changes === 0 ? known : kept;
}
