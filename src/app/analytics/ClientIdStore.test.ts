import { keyValueStore } from '@/device/keyValueStore';
import { ClientIdStoreClass } from './ClientIdStore';

test('callers that come at once share one new identifier, and later starts find it', async () => {
  const store = new ClientIdStoreClass();
  const [first, second] = await Promise.all([store.getId(), store.getId()]);

  expect(first).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[0-9a-f]{4}-[0-9a-f]{12}$/);
  expect(second).toBe(first);
  expect(await keyValueStore.read('client-id')).toBe(first);
  expect(await new ClientIdStoreClass().getId()).toBe(first);
});

test('after a failure the next caller tries again', async () => {
  const store = new ClientIdStoreClass();
  jest.spyOn(keyValueStore, 'read').mockRejectedValueOnce(new Error('Storage is locked'));

  await expect(store.getId()).rejects.toThrow('Storage is locked');
  await expect(store.getId()).resolves.toHaveLength(36);
});
