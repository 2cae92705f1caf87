/*
 * Runs `page` with real query strings over three small rows and compares the joined ids, so one
 * short text shows both selection and order.
 */
import { page } from './page';
import { Query } from './Query';

/**
 * The codes are texts, so '10' sorts before '2'. The null rank shows that such a row stays last
 * even in descending order.
 */
const rows = [
  { id: 'a', createdAt: 30, code: '2', rank: 1 },
  { id: 'b', createdAt: 10, code: '10', rank: null },
  { id: 'c', createdAt: 20, code: '1', rank: 3 },
];
const idsOf = (search: string) =>
  page(new Query(search), rows)
    .data.map(({ id }) => id)
    .join('');

test.each([
  ['', 'abc'],
  ['ids=a,c', 'ac'],
  ['ids=a&ids=c', 'ac'],
  ['ids[]=a&ids[]=c', 'ac'],
  ['ids=null&limit=', 'abc'],
  ['fromCreatedAt=10&toCreatedAt=20', 'bc'],
  ['orderBy=createdAt&orderDirection=ASC', 'bca'],
  ['orderBy=code&orderDirection=DESC', 'abc'],
  ['orderBy=rank&orderDirection=DESC', 'cab'],
  ['orderBy=createdAt&orderDirection=ASC&limit=1&skip=1', 'c'],
  ['skip=5', ''],
])('the query "%s" finds "%s"', (search, ids) => {
  expect(idsOf(search)).toBe(ids);
});

// Covers limits out of range, an order without a direction, and a member that no row has.
test.each(['limit=51', 'limit=0', 'skip=-1', 'orderBy=code', 'orderBy=colour&orderDirection=ASC'])(
  'the query "%s" is refused',
  (search) => {
    expect(() => idsOf(search)).toThrow(
      expect.objectContaining({ failureName: 'ValidationError' }),
    );
  },
);

test('tells what applied', () => {
  expect(page(new Query('skip=2'), rows)).toMatchObject({ total: 3, limit: 10, skip: 2 });
});
