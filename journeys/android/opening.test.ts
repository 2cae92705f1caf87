import { until } from '../hands';
import { takeAndroidPhone } from './takeAndroidPhone';

const taken = takeAndroidPhone({ seed: 'calm' });

test('an update that comes while someone books takes nothing from them', async () => {
  let arrive = () => {};
  taken.phone.update = new Promise((resolve) => (arrive = resolve));
  const app = await taken.signIn();
  await app.see('Center map on current location');
  await app.press('Where to?');
  await app.type('searchDestination', 'cent');
  arrive();
  await app.press('Central Station');
  await app.press('Confirm Location');
  await app.see('Choose a ride option');
});

test('an update that is there while the app still loads runs at once', async () => {
  await taken.signIn();
  await taken.control('POST', 'faults', { path: '*', effect: { delay: 500 }, times: 1 });
  taken.phone.update = Promise.resolve();
  await taken.phone.reopenApp();
  await until(async () => taken.phone.update === null);
});

test('a link to a trip opens the app at its ride options', async () => {
  await taken.signIn();
  const trip = new URLSearchParams({
    ...{ requestedPickupLatitude: '49.2786', requestedPickupLongitude: '-123.1141' },
    ...{ requestedDropoffLatitude: '49.27', requestedDropoffLongitude: '-123.1' },
  });
  const link = encodeURIComponent(`https://rider/estimate?${trip}`);
  taken.phone.openedBy = `https://go.pelimo.example/?link=${link}`;
  const app = await taken.phone.reopenApp();
  await app.see('Choose a ride option');
});
