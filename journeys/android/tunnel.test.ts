import type { Request } from '@/domain/records/Request';
import type { Rider } from '@/domain/records/Rider';
import { takeAndroidPhone } from './takeAndroidPhone';

const taken = takeAndroidPhone();

test('a ride home goes on through a tunnel', async () => {
  const { id } = await taken.control<Request>('POST', 'rides', { scenario: 'noDrivers' });
  await taken.control('POST', `requests/${id}/status`, { status: 'inProgress' });
  const app = await taken.signIn();
  await app.see('Dropoff in 2 min');

  taken.phone.signal = 'silent';
  await app.see('No connection');
  await app.see('Dropoff in 2 min');
  await taken.control('PUT', 'scenarios/delayed', { seconds: 600 });

  taken.phone.signal = 'good';
  await app.see(/^Dropoff in 1\d min$/);
  await app.seeNo('No connection');
});

test.each(['silent', 'none'] as const)(
  'a change fails in a tunnel, the rider hears of it, and the next try works (network: %s)',
  async (signal) => {
    const app = await taken.signIn();
    await app.press('Account Settings');
    await app.press('editProfileBtn');
    await app.type('lastName', 'Berg');

    taken.phone.signal = signal;
    await app.press('customFieldBtn');
    await app.answer('Cannot reach network. Please try again.', 'OK');

    taken.phone.signal = 'good';
    await app.press('customFieldBtn');
    await app.see('Profile Updated');
    const [rider] = await taken.control<Rider[]>('GET', 'records/riders');
    expect(rider?.lastName).toBe('Berg');
  },
);
