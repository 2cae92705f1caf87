/*
 * Checks `deleteRider` both ways: a refused call rejects, while a lost answer resolves to true
 * because reading the rider then fails with 401.
 */
import { shareStandIn } from '../../../test/standIn';
import { deleteRider } from './riderRecords';

const platform = shareStandIn();

test('an account counts as deleted when the platform no longer knows the rider, not before', async () => {
  await platform.signIn();
  await platform.disturb('DELETE', 'users/me/rider', { refuse: true });
  await expect(deleteRider()).rejects.toBeDefined();
  await platform.disturb('DELETE', 'users/me/rider', { lose: true });
  await expect(deleteRider()).resolves.toBe(true);
});
