import { ChangeOnce } from './ChangeOnce';

test('a change that came late is not made again, though a list was shown before it came', async () => {
  const rows = [{ id: 'old' }];
  const changes = new ChangeOnce<object>();
  const lost = Object.assign(new Error('timeout'), { request: {} });
  const send = jest.fn<Promise<object>, []>().mockRejectedValueOnce(lost).mockResolvedValue({});
  const make = () => changes.make({ purpose: 1000, list: async () => [...rows], send });

  await expect(make()).rejects.toBe(lost);
  changes.noteShown(() => rows);
  rows.push({ id: 'late' });
  await expect(make()).resolves.toEqual({ id: 'late' });
  expect(send).toHaveBeenCalledTimes(1);

  await make();
  expect(send).toHaveBeenCalledTimes(2);
});

test('another change that goes through leaves the lost one in mind', async () => {
  const changes = new ChangeOnce<object>();
  const rows: { id: string }[] = [];
  const lost = Object.assign(new Error('timeout'), { request: {} });
  const make = (purpose: number, send: () => Promise<object>) =>
    changes.make({ purpose, list: async () => (purpose === 1000 ? [...rows] : []), send });

  await expect(make(1000, () => Promise.reject(lost))).rejects.toBe(lost);
  await make(500, async () => ({}));
  rows.push({ id: 'late' });
  await expect(make(1000, async () => ({}))).resolves.toEqual({ id: 'late' });
});

test('a second press joins the change that still runs; another one is made', async () => {
  const changes = new ChangeOnce<object>();
  const send = jest.fn(async () => ({}));
  const make = (purpose: number) => changes.make({ purpose, list: async () => [], send });
  await Promise.all([make(1000), make(1000), make(500)]);
  expect(send).toHaveBeenCalledTimes(2);
});
