import type { Page } from 'playwright-core';
import type { Request } from '@/domain/records/Request';
import { dismiss } from './hands';
import { takePhone } from './takePhone';

const phone = takePhone();

/** The search for a vehicle goes on until a test ends it, however long the app takes to start. */
const bookRide = () => phone.control<Request>('POST', 'rides', { scenario: 'noDrivers' });
const setStatus = (id: string, status: string) =>
  phone.control('POST', `requests/${id}/status`, { status });
const readNow = async () => (await phone.control<{ now: number }>('GET', 'clock')).now;
const seeRide = (page: Page, status: keyof typeof TEXTS) =>
  page.getByTestId('activeRequestInfoBar').getByText(TEXTS[status]).waitFor();
const TEXTS = {
  processing: 'connecting you with your ride',
  accepted: /Driver arrives in \d+ min/,
  arriving: 'Driver is arriving',
};

test('a ride is followed through a cut network and a restart to its end', async () => {
  const { id } = await bookRide();
  const context = await phone.installSignedIn();
  let page = await phone.open(context);
  await seeRide(page, 'processing');
  await setStatus(id, 'accepted');
  await seeRide(page, 'accepted');

  await phone.control('PUT', 'scenarios/offline');
  await page.getByText('No connection').waitFor();
  await seeRide(page, 'accepted');
  await setStatus(id, 'arriving');
  await phone.control('DELETE', 'scenarios/offline');
  await seeRide(page, 'arriving');
  await page.getByText('No connection').waitFor({ state: 'detached' });

  await page.close();
  page = await phone.open(context);
  await seeRide(page, 'arriving');
  await setStatus(id, 'completed');
  await page.getByTestId('activeRequestInfoBar').waitFor({ state: 'detached' });
});

test('a ride that is cancelled while the app is closed is told at the next start, and once', async () => {
  const { id } = await bookRide();
  const context = await phone.installSignedIn();
  let page = await phone.open(context);
  await seeRide(page, 'processing');
  await page.close();
  await setStatus(id, 'cancelled');

  page = await phone.open(context);
  await dismiss(page, /^Your ride today .* was cancelled/);
  await page.reload();
  await page.getByTestId('brandInfoBar').waitFor();
  expect(await page.getByText(/was cancelled/).count()).toBe(0);
});

test.each([
  ['slow', -86_400],
  ['fast', 86_400],
])('a phone that is a day %s shows ride, countdown and minutes as they are', async (_, off) => {
  const { id, matchCutoffTs } = await bookRide();
  const page = await phone.openHome({ secondsAhead: off });
  await seeRide(page, 'processing');
  await page.getByTestId('activeRequestInfoBar').click();
  const countdown = await page.getByText(/Finding a ride • \d+:\d\d/).innerText();
  const [minutes, seconds] = countdown.match(/\d+/g)!.map(Number);
  const left = matchCutoffTs! - (await readNow());
  expect(Math.abs(60 * minutes! + seconds! - left)).toBeLessThan(5);

  await setStatus(id, 'accepted');
  const { pickupEta } = await phone.control<Request>('GET', `records/requests/${id}`);
  const minutesToPickup = Math.floor((pickupEta! - (await readNow())) / 60);
  await page.getByText(`Driver arrives in ${minutesToPickup} min`).first().waitFor();
});

test('a refused sign-in leads to the login and says so once, and a new one works', async () => {
  await bookRide();
  const context = await phone.installSignedIn();
  const page = await phone.open(context);
  await seeRide(page, 'processing');

  await phone.control('PUT', 'scenarios/expiredToken');
  await page.getByText('You are no longer logged in').waitFor();
  await page.getByText('OK', { exact: true }).click();
  // A second alert would lie over the way back in.
  await page.getByText('Harbour Transit').click();
  await page.getByTestId('loginButton').click();
  await phone.enterNumber(page, '+16045550143');
  await phone.enterCode(page, await phone.readCode('+16045550143'));
  await seeRide(page, 'processing');
  expect(await page.getByText('You are no longer logged in').count()).toBe(0);
});
