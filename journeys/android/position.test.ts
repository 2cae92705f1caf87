import type { App } from './phone/App';
import { takeAndroidPhone } from './takeAndroidPhone';

const taken = takeAndroidPhone({ seed: 'calm' });

/** Chooses the end of the trip, and gives where the platform is to pick the rider up. */
async function goToStation(app: App): Promise<unknown> {
  await app.type('searchDestination', 'cent');
  await app.press('Central Station');
  await app.press('Confirm Location');
  await app.see('Choose a ride option');
  const calls = await taken.control<{ path: string; query: object }[]>('GET', 'calls');
  return calls.findLast(({ path }) => path.endsWith('bookingOptions'))!.query;
}

test('a rider who keeps their position to themselves says where to pick them up', async () => {
  taken.phone.permissions.location = 'undetermined';
  const app = await taken.signIn();
  await app.press('enableLocationBtn');
  await app.answer('Allow Pelimo to use your location?', 'Don’t allow');
  await app.answer('No Location Access', 'OK');

  await app.press('Where to?');
  await app.type('searchStart', 'city l');
  await app.press('City Library');
  expect(await goToStation(app)).toMatchObject({ requestedPickupLatitude: '49.27602' });
});

test('without Google’s Location Accuracy a rider is found all the same, and asked nothing', async () => {
  taken.phone.hasLocationAccuracy = false;
  const app = await taken.signIn();
  await app.see('Center map on current location');
  await app.press('Where to?');
  expect(await goToStation(app)).toMatchObject({ requestedPickupLatitude: '49.2827' });
  expect(taken.phone.alerts).toEqual([]);
});
