import { shareStandIn } from '../../../test/standIn';
import { getGroupMemberships, joinGroup } from './groups';

jest.mock('@/device/appState', () => ({ isInForeground: () => false }));

const platform = shareStandIn();

test('whoever has joined without hearing of it learns so at the next try, and no wrong code passes', async () => {
  await platform.signIn();
  const former = await getGroupMemberships();
  await platform.disturb('POST', 'users/me/rider/group', { lose: true });
  await platform.disturb('GET', 'groupMemberships', { refuse: true });
  await expect(joinGroup('CAMPUS', former)).rejects.toBeDefined();
  await expect(joinGroup('CAMPUS', former)).resolves.toMatchObject({
    group: { name: 'West Campus' },
  });

  const present = await getGroupMemberships();
  await expect(joinGroup('campus', present)).rejects.toMatchObject({ response: { status: 404 } });
});
