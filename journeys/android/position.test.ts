import { chooseStation } from './chooseStation';
import type { App } from './phone/App';
import { takeAndroidPhone } from './takeAndroidPhone';

const ELSEWHERE = { latitude: 49.2786, longitude: -123.1141, accuracy: 5 };

const taken = takeAndroidPhone({ seed: 'calm' });

/** Goes on to the ride options, and gives where the platform is to pick the rider up. */
async function confirmPickup(app: App): Promise<unknown> {
  await app.press('Confirm Location');
  await app.see('Choose a ride option');
  const calls = await taken.control<{ path: string; query: object }[]>('GET', 'calls');
  return calls.findLast(({ path }) => path.endsWith('bookingOptions'))!.query;
}

test('a rider who keeps their position to themselves says where to pick them up', async () => {
  taken.phone.permissions.location = 'undetermined';
  const app = await taken.signIn();
  await app.press('enableLocationBtn');
  await app.answer(/^Allow .+ to use your location\?$/, 'Don’t allow');
  await app.answer('No Location Access', 'OK');

  await app.press('Where to?');
  await app.type('searchStart', 'city l');
  await app.press('City Library');
  await app.type('searchDestination', 'cent');
  await app.press('Central Station');
  expect(await confirmPickup(app)).toMatchObject({ requestedPickupLatitude: '49.27602' });
});

test('without Google’s Location Accuracy a rider is found all the same, and asked nothing', async () => {
  taken.phone.hasLocationAccuracy = false;
  const app = await taken.signIn();
  await app.see('Center map on current location');
  await chooseStation(app);
  expect(await confirmPickup(app)).toMatchObject({ requestedPickupLatitude: '49.2827' });
  expect(taken.phone.alerts).toEqual([]);
});

test.each([
  { way: 'a saved place', choose: (app: App) => app.press('Home') },
  { way: 'a search', choose: chooseStation },
])('a ride to $way starts where the rider is, though the phone finds them late', async (row) => {
  await (await taken.signIn()).see('Center map on current location');
  Object.assign(taken.phone, { position: ELSEWHERE, seekingMs: 1500 });
  const app = await taken.phone.reopenApp();
  await row.choose(app);
  expect(await confirmPickup(app)).toMatchObject({ requestedPickupLatitude: '49.2786' });
});

test('a moment in another app takes no start from a rider whom the phone can’t find again', async () => {
  const app = await taken.signIn();
  await app.see('Center map on current location');
  taken.phone.position = null;
  taken.phone.cover('messages');
  taken.phone.cover(null);
  await app.press('Home');
  expect(await confirmPickup(app)).toMatchObject({ requestedPickupLatitude: '49.2827' });
});

test.each([
  { finds: 'nobody', position: null },
  { finds: 'roughly the town', position: { ...ELSEWHERE, accuracy: 2000 } },
])('where the phone finds $finds, the rider reads so and says where to start', async (row) => {
  await taken.signIn();
  taken.phone.position = row.position;
  const app = await taken.phone.reopenApp();
  await app.press('Home');
  await app.see(/^Your location can't be found/);
  await app.type('searchStart', 'city l');
  await app.press('City Library');
  expect(await confirmPickup(app)).toMatchObject({ requestedPickupLatitude: '49.27602' });
});
