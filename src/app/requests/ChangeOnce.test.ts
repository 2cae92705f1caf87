import { isText, recordWith } from '@/app/persistence/storedFields';
import { ChangeOnce } from './ChangeOnce';

const lost = Object.assign(new Error('timeout'), { request: {} });

test('a change that came late is not made again, though a list was shown before it came', async () => {
  const rows = [{ id: 'old' }];
  const changes = new ChangeOnce();
  const send = jest.fn().mockRejectedValueOnce(lost).mockResolvedValue({ id: 'new' });
  const make = () => changes.make({ purpose: 1000, list: async () => [...rows], send });

  await expect(make()).rejects.toBe(lost);
  changes.noteShown(() => rows);
  rows.push({ id: 'late' });
  await expect(make()).resolves.toEqual({ id: 'late' });
  expect(send).toHaveBeenCalledTimes(1);

  await make();
  expect(send).toHaveBeenCalledTimes(2);
});

test('what another change did is not taken for a lost one, which may still come', async () => {
  const changes = new ChangeOnce();
  const rows: { id: string }[] = [];
  const make = (purpose: string, send: () => Promise<{ id: string }>) =>
    changes.make({ purpose, list: async () => [...rows], send });
  const add = (id: string) => async () => {
    rows.push({ id });
    return { id };
  };

  await expect(make('one', () => Promise.reject(lost))).rejects.toBe(lost);
  await make('other', add('other'));
  await expect(make('one', () => Promise.reject(lost))).rejects.toBe(lost);
  await add('late')();
  await expect(make('one', add('twice'))).resolves.toEqual({ id: 'late' });
});

test('a late change that can’t be shown stays open until it can', async () => {
  const changes = new ChangeOnce<{ id: string; name?: string }>(recordWith({ name: isText }));
  const rows: { id: string; name?: string }[] = [];
  const send = jest.fn(async () => {
    rows.push({ id: 'late' });
    throw lost;
  });
  const make = () => changes.make({ purpose: 1000, list: async () => [...rows], send });
  await expect(make()).rejects.toThrow('lacks');
  await expect(make()).rejects.toThrow('lacks');
  rows[0]!.name = 'Late';
  await expect(make()).resolves.toEqual({ id: 'late', name: 'Late' });
  expect(send).toHaveBeenCalledTimes(1);
});

test('a second press joins the change that still runs; another one is made', async () => {
  const changes = new ChangeOnce();
  const send = jest.fn(async () => ({ id: 'new' }));
  const make = (purpose: number) => changes.make({ purpose, list: async () => [], send });
  await Promise.all([make(1000), make(1000), make(500)]);
  expect(send).toHaveBeenCalledTimes(2);
});

test('a yes without a record is looked up, and not told as a failure', async () => {
  const rows: { id: string }[] = [];
  const send = jest.fn(async () => {
    rows.push({ id: 'new' });
    return null as never;
  });
  const change = { purpose: 1000, list: async () => [...rows], send };
  await expect(new ChangeOnce().make(change)).resolves.toEqual({ id: 'new' });
  expect(send).toHaveBeenCalledTimes(1);
});
