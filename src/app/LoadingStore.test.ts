import { autorun } from 'mobx';
import { LoadingStore } from './LoadingStore';

test('a key is busy until its operation settles, and says so to whoever reads it', async () => {
  const loading = new LoadingStore();
  const seen: (boolean | undefined)[] = [];
  autorun(() => seen.push(loading.isLoading('fare')));

  await expect(loading.execute(Promise.resolve('$5'), 'fare')).resolves.toBe('$5');
  expect(seen).toEqual([undefined, true, false]);
  expect(loading.isLoading()).toBeUndefined();
});

test('a failure ends the wait and reaches the caller', async () => {
  const loading = new LoadingStore();
  const failure = new Error('offline');

  const execution = loading.execute(Promise.reject(failure));
  expect(loading.isLoading()).toBe(true);
  await expect(execution).rejects.toBe(failure);
  expect(loading.isLoading()).toBe(false);
});
