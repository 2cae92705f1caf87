import type { Charge } from '@/domain/records/Charge';
import type { Request } from '@/domain/records/Request';
import { until } from '../hands';
import { chooseStation } from './chooseStation';
import { callProvider } from './phone/payments';
import { takeAndroidPhone } from './takeAndroidPhone';

const BANK = 'bankid:///?autostarttoken=1';

const taken = takeAndroidPhone({ seed: 'calm' });

const readNewest = async <T>(kind: string) =>
  (await taken.control<T[]>('GET', `records/${kind}`)).at(-1)!;
const readCharge = () => readNewest<Charge>('charges');
const readRide = () => readNewest<Request>('requests');
const setStatus = async (status: string) =>
  taken.control('POST', `requests/${(await readRide()).id}/status`, { status });

test('a ride paid with a card that the bank wants confirmed in its own app, up to the review', async () => {
  let app = await taken.signIn();
  // The phone has found the rider, who goes from there.
  await app.see('Center map on current location');
  await app.press('searchBar');
  await app.type('searchDestination', 'lib');
  await app.press('City Library');
  await app.press('Confirm Location');
  await app.press(/^Payment/);
  await app.press('Visa • 3155');
  await app.press('Confirm Payment Method');
  await app.press(/^Select /);
  await app.press('Request Ride');

  const page = await app.seePage();
  let clientSecret = '';
  // The card provider's script puts the bank's page over the app's own, and waits.
  const confirmCardPayment = async (secret: string) => {
    clientSecret = secret;
    await until(async () => (await readCharge()).status === 'succeeded');
    return {};
  };
  const payment = page.run({ Stripe: () => ({ confirmCardPayment }) });
  await page.follow(BANK);
  await app.visit(BANK, () => callProvider(taken.phone, `confirm?clientSecret=${clientSecret}`));
  await payment;
  await app.see(/^Finding a ride/);

  await setStatus('arriving');
  app = await taken.phone.reopenApp();
  await app.see('Driver is arriving');
  await setStatus('completed');
  await app.press('Thumbs up');
  await app.press('Send Feedback');
  await app.press('No Tip');
  await app.press('Done');
  await app.see('searchBar');
  expect(await readRide()).toMatchObject({
    status: 'completed',
    chargeId: (await readCharge()).id,
    shouldRiderReview: false,
  });
});

test('a rider who presses again and again books and pays one ride', async () => {
  const app = await taken.signIn();
  await app.see('Center map on current location');
  await chooseStation(app);
  await app.press('Confirm Location');
  await app.press(/^Select /);
  const before = (await taken.control<Request[]>('GET', 'records/requests')).length;
  await app.pressUntilGone('createRequestButton');
  await app.see(/^(Finding a ride|Driver)/);
  expect(await taken.control('GET', 'records/requests')).toHaveLength(before + 1);
  expect(await taken.control('GET', 'records/charges')).toHaveLength(1);
});
