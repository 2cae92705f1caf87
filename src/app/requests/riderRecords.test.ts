import { startStandIn } from '../../../test/standIn';
import { deleteRider } from './riderRecords';

test('an account counts as deleted when the platform no longer knows the rider, not before', async () => {
  const platform = await startStandIn();
  await platform.signIn();
  const failNext = (effect: object) =>
    platform.control('POST', 'faults', {
      method: 'DELETE',
      path: 'users/me/rider',
      times: 1,
      effect,
    });

  await failNext({ refuse: true });
  await expect(deleteRider()).rejects.toBeDefined();
  await failNext({ lose: true });
  await expect(deleteRider()).resolves.toBe(true);
  await platform.close();
});
