import { isSameAnswer } from './isSameAnswer';

/**
 * The fresh list, with the known record wherever it still says the same, and the known list itself
 * when nothing changed: then nobody who draws it has anything to do.
 */
export function keepUnchanged<T extends { id: string }>(
  known: readonly T[],
  fresh: readonly T[],
): readonly T[] {
  const knownById = new Map(known.map((record) => [record.id, record]));
  const kept = fresh.map((record) => {
    const before = knownById.get(record.id);
    return before && isSameAnswer(before, record) ? before : record;
  });
  const isUnchanged =
    kept.length === known.length && kept.every((record, at) => record === known[at]);
  return isUnchanged ? known : kept;
}
