import { startStandIn } from '../../../test/standIn';
import { getGroupMemberships, joinGroup } from './groups';

jest.mock('@/device/appState', () => ({ isInForeground: () => false }));

test('who has joined without hearing of it learns so at the next try, and no wrong code passes', async () => {
  const platform = await startStandIn();
  await platform.signIn();
  const former = await getGroupMemberships();
  const fail = (path: string, effect: object) =>
    platform.control('POST', 'faults', { path, times: 1, effect });

  await fail('users/me/rider/group', { lose: true });
  await fail('groupMemberships', { refuse: true });
  await expect(joinGroup('CAMPUS', former)).rejects.toBeDefined();
  await expect(joinGroup('CAMPUS', former)).resolves.toMatchObject({
    group: { name: 'West Campus' },
  });

  const present = await getGroupMemberships();
  await expect(joinGroup('campus', present)).rejects.toMatchObject({ response: { status: 404 } });
  await platform.close();
});
