import { PagedList } from './PagedList';

test('a row that a new one has moved to the next page stays where it shows, once', async () => {
  const rows = ['c', 'b', 'a'].map((id) => ({ id }));
  const list = new PagedList(0, async (position) => ({
    rows: rows.slice(position, position + 2),
    next: position + 2 < rows.length ? position + 2 : null,
  }));
  await list.fetchMore();
  rows.unshift({ id: 'd' });
  await list.fetchMore();
  expect(list.data.map(({ id }) => id)).toEqual(['c', 'b', 'a']);
  expect(list.hasMoreData).toBe(false);
});
