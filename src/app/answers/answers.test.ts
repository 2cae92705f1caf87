import { keepUnchanged } from './keepUnchanged';
import { keepUnchangedEntries } from './keepUnchangedEntries';

const stop = (id: string, code: string, longitude = 10) => ({
  id,
  code,
  location: { type: 'Point', coordinates: [longitude, 59.9] },
});
const known = [stop('a', '1'), stop('b', '2')];

test.each([
  { what: 'the same', fresh: [stop('a', '1'), stop('b', '2')], same: true },
  { what: 'another order', fresh: [stop('b', '2'), stop('a', '1')], same: false },
  { what: 'a place that moved', fresh: [stop('a', '1'), stop('b', '2', 11)], same: false },
  { what: 'one less', fresh: [stop('a', '1')], same: false },
  { what: 'one more', fresh: [...known, stop('c', '3')], same: false },
])('$what: the known list stays $same', ({ fresh, same }) => {
  const kept = keepUnchanged(known, fresh);
  expect(kept).toEqual(fresh);
  expect(kept === known).toBe(same);
  expect(kept.find(({ id }) => id === 'a')).toBe(known[0]);
});

test.each([
  { what: 'the same', fresh: { a: [1], b: null }, same: true },
  { what: 'another value', fresh: { a: [1], b: [] }, same: false },
  { what: 'another key', fresh: { a: [1], c: null }, same: false },
  { what: 'one less', fresh: { a: [1] }, same: false },
])('$what: the known map stays $same', ({ fresh, same }) => {
  const before = new Map(Object.entries({ a: [1], b: null }));
  const kept = keepUnchangedEntries<number[] | null>(before, new Map(Object.entries(fresh)));
  expect(Object.fromEntries(kept)).toEqual(fresh);
  expect(kept === before).toBe(same);
  expect(kept.get('a')).toBe(before.get('a'));
});
