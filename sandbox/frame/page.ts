/*
 * Cuts one page out of a list in a fixed order of steps: read and check the numbers, filter by ids
 * and creation time, sort, then slice. Bad paging or ordering parameters end in a ValidationError.
 */
import { Failure } from './Failure';
import type { Query } from './Query';

export type Page<T> = { data: T[]; total: number; limit: number; skip: number };

/** The part of a list that the query asks for. Rows keep their order unless the query names one. */
export function page<T extends { id: string; createdAt: number }>(
  query: Query,
  rows: T[],
): Page<T> {
  const limit = wholeWithin(query, 'limit', 1, 50) ?? 10;
  const skip = wholeWithin(query, 'skip', 0, Infinity) ?? 0;
  const ids = query.texts('ids');
  const from = query.number('fromCreatedAt') ?? -Infinity;
  const to = query.number('toCreatedAt') ?? Infinity;

  // Both time bounds are inclusive, and a query without ids lets each id pass.
  const wanted = rows.filter(
    ({ id, createdAt }) => (ids?.includes(id) ?? true) && createdAt >= from && createdAt <= to,
  );
  const data = ordered(query, wanted).slice(skip, skip + limit);
  // The total counts the rows that passed the filter, before skip and limit cut them.
  return { data, total: wanted.length, limit, skip };
}

function wholeWithin(query: Query, name: string, from: number, to: number): number | undefined {
  const value = query.number(name);
  if (value !== undefined && !(Number.isInteger(value) && value >= from && value <= to)) {
    const range = to === Infinity ? `of ${from} or more` : `from ${from} to ${to}`;
    throw new Failure('ValidationError', `${name} must be a whole number ${range}.`);
  }
  return value;
}

function ordered<T extends object>(query: Query, rows: T[]): T[] {
  const orderBy = query.text('orderBy');
  const direction = query.text('orderDirection');
  if (!orderBy && !direction) return rows;
  if (!orderBy || (direction !== 'ASC' && direction !== 'DESC')) {
    throw new Failure('ValidationError', 'orderBy and orderDirection (ASC or DESC) go together.');
  }

  const keyOf = (row: T): unknown => Reflect.get(row, orderBy);
  const isKey = (key: unknown) => typeof key === 'number' || typeof key === 'string';
  // One row with a usable key is enough, since others may hold null there. With no rows left there
  // is nothing to judge by, so even an unknown member gives an empty page.
  if (rows.length > 0 && !rows.some((row) => isKey(keyOf(row)))) {
    throw new Failure('ValidationError', `Records can't be ordered by ${orderBy}.`);
  }
  const sign = direction === 'ASC' ? 1 : -1;
  // Sorts a copy, because `sort` would reorder the caller's array. Rows with equal keys keep their
  // order.
  return [...rows].sort((a, b) => compare(keyOf(a), keyOf(b), sign));
}

/** Records without the member come last in both directions. */
function compare(a: unknown, b: unknown, sign: number): number {
  if (typeof a === 'number' && typeof b === 'number') return sign * (a - b);
  if (typeof a === 'string' && typeof b === 'string') return a === b ? 0 : a < b ? -sign : sign;
  // The sign is left out on purpose of the order: null against a value gives 1 and value against
  // null gives -1, in either direction.
  return Number(a === null || a === undefined) - Number(b === null || b === undefined);
}
