import type { ListPage } from './ListPage';

/** What a caller answers who needs no further page. */
export const NO_PAGE = { data: [], total: 0 };

/** Every record of a list, page after page. The caller fetches what comes after the first `skip`. */
export async function readAllPages<Row>(
  fetchPage: (skip: number) => Promise<Pick<ListPage<Row>, 'data' | 'total'>>,
): Promise<Row[]> {
  const rows: Row[] = [];
  for (;;) {
    const { data, total } = await fetchPage(rows.length);
    rows.push(...data);
    // Records may vanish while the pages come in: then the total is never reached.
    if (data.length === 0 || rows.length >= total) return rows;
  }
}
