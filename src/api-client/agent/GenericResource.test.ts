import { OrderDirection } from '@/domain/enumerations/OrderDirection';
import { type RecordingServer, startRecordingServer } from '../../../test/recordingServer';
import { GenericResource } from './GenericResource';
import { HttpAgentBuilder } from './HttpAgentBuilder';

/** How many records the list holds, and how many it claims to hold. */
let rows = 0;
let total = 0;
let server: RecordingServer;
let resource: GenericResource;

beforeAll(async () => {
  server = await startRecordingServer(({ url }) => {
    const skip = Number(new URL(url, 'http://host').searchParams.get('skip'));
    const data = Array.from({ length: rows }, (_, at) => at).slice(skip, skip + 10);
    return { body: JSON.stringify({ data, total, limit: 10, skip }) };
  });
  resource = new GenericResource('requests', HttpAgentBuilder.build({ host: server.host }));
});
beforeEach(() => (server.sent.length = 0));
afterAll(() => server.close());

const queries = () => server.sent.map(({ url }) => url.split('?')[1]);

test.each([
  { rows: 23, total: 23, skips: [0, 10, 20] },
  { rows: 0, total: 0, skips: [0] },
  { rows: 20, total: 20, skips: [0, 10] },
  // Records that vanish meanwhile leave an empty page, not an endless fetch.
  { rows: 12, total: 30, skips: [0, 10, 12] },
])('$rows of $total records are fetched from $skips on', async ({ skips, ...list }) => {
  ({ rows, total } = list);
  const page = await resource.buildList()({ skip: 40 }, true);
  expect(page).toMatchObject({ total: rows, limit: rows, skip: 0 });
  expect(page.data).toHaveLength(rows);
  expect(queries()).toEqual(
    skips.map((skip) => `orderBy=createdAt&orderDirection=ASC&skip=${skip}`),
  );
});

test('a fetch of all pages takes the caller’s order', async () => {
  rows = total = 1;
  const order = { orderBy: 'updatedAt', orderDirection: OrderDirection.Descending };
  await resource.buildList()({ ...order, limit: 50 }, true);
  expect(queries()).toEqual(['orderBy=updatedAt&orderDirection=DESC&limit=50&skip=0']);
});

test.each([
  [{ ids: [] }, false, { limit: 50, skip: 0 }],
  [{ ids: [], limit: 5, skip: 10 }, true, { limit: 5, skip: 10 }],
])('no ids, no request: %j', async (params, fetchAll, echoed) => {
  const page = await resource.buildList()(params, fetchAll);
  expect(page).toEqual({ data: [], total: 0, ...echoed });
  expect(server.sent).toEqual([]);
});

test('an id is one segment of the path, whatever it holds', async () => {
  await resource.buildGet()('abc');
  await resource.buildPatch()('a/../b?c=d#é', {});
  await resource.buildDel()('%2e%2e');
  expect(server.sent.map(({ method, url }) => `${method} ${url}`)).toEqual([
    'GET /v1/requests/abc',
    'PATCH /v1/requests/a%2F..%2Fb%3Fc%3Dd%23%C3%A9',
    'DELETE /v1/requests/%252e%252e',
  ]);
});

test.each(['', '.', '..'])('the id "%s" is refused before anything is sent', async (id) => {
  const calls = [resource.buildGet()(id), resource.buildPatch()(id, {}), resource.buildDel()(id)];
  for (const call of calls) await expect(call).rejects.toThrow('An identifier is missing');
  expect(server.sent).toEqual([]);
});
