import type { Page } from 'playwright-core';
import { pullSheet } from './hands';
import { takePicture } from './Phone';
import { takePhone } from './takePhone';

const TEN_MINUTES = 600;
const POLL = { timeout: 12_000 };
/** The height of a small phone. */
const HEIGHT = 640;

const phone = takePhone();

let page: Page;
let rideId: string;
beforeEach(async () => {
  // Without drivers the search goes on until a test ends it.
  const ride = { scenario: 'noDrivers' };
  rideId = (await phone.control<{ id: string }>('POST', 'rides', ride)).id;
  const context = await phone.installSignedIn({ width: 360, height: HEIGHT });
  page = await phone.open(context);
});

const setStatus = (status: string, details = {}) =>
  phone.control('POST', `requests/${rideId}/status`, { status, ...details });
const followRide = async () => {
  await page.getByTestId('activeRequestInfoBar').click();
  await page.getByTestId('requestView').waitFor();
};
const seeTitle = (title: string | RegExp) =>
  page.getByTestId('requestCard').getByText(title).waitFor(POLL);
const seePlate = async () =>
  page.waitForFunction(
    (element) => {
      const { top, bottom } = element!.getBoundingClientRect();
      return top > window.innerHeight / 2 && bottom < window.innerHeight;
    },
    await page.getByText('HT 4071').elementHandle(),
  );

test('from the search for a vehicle to the thumbs after the ride', async () => {
  await followRide();
  await page.getByText(/Finding a ride • [01]:\d\d/).waitFor();
  await takePicture(page, 'following-1-search');

  await setStatus('accepted');
  await seeTitle(/Driver arrives in \d min/);
  for (const fact of ['Amara', 'Blue Tallberg City 8', 'HT 4071', /^Walk \d min to$/]) {
    await page.getByText(fact).waitFor();
  }
  // All of it can be read without opening the sheet, once that has slid in.
  await seePlate();
  await takePicture(page, 'following-2-accepted');
  await pullSheet(page.getByTestId('requestCard'), 60);
  await page.getByTestId('requestCancelAction').scrollIntoViewIfNeeded();
  await pullSheet(page.getByTestId('requestCard'), HEIGHT - 20);
  await seePlate();

  await setStatus('arriving');
  await seeTitle('Driver is arriving');
  await takePicture(page, 'following-3-arriving');

  await setStatus('inProgress');
  await seeTitle(/Dropoff in \d min/);
  await page.getByTestId('requestCancelAction').waitFor({ state: 'detached' });
  await takePicture(page, 'following-4-under-way');

  await setStatus('completed');
  await page.getByText('How was your ride?').waitFor(POLL);
  await takePicture(page, 'following-5-completed');
});

test('a ride that the other side cancels leads home, and says so', async () => {
  await setStatus('accepted');
  await followRide();
  await seeTitle(/Driver arrives/);
  await setStatus('cancelled', { cancelledBy: 'driver', reason: 'noShow' });
  await page.getByText(/because the driver marked you as late/).waitFor(POLL);
  await page.getByTestId('homeScreen').waitFor();
  await takePicture(page, 'following-cancelled');
});

test('a ride without a driver leads home, and says so', async () => {
  await followRide();
  await setStatus('noDriversAvailable');
  await page.getByText('No Drivers Available').waitFor(POLL);
  await page.getByTestId('homeScreen').waitFor();
  await takePicture(page, 'following-no-drivers');
});

test('ten minutes of tunnel keep the ride in sight, and afterwards it goes on', async () => {
  await setStatus('inProgress');
  await phone.control('PUT', 'scenarios/delayed', { seconds: 2 * TEN_MINUTES });
  const isLost = { path: 'vehicles/*', times: 1, effect: { refuse: true } };
  await phone.control('POST', 'faults', isLost);
  await page.clock.install();
  // The app takes all its timers from the same clock only when it starts with it.
  await page.reload();
  await followRide();
  await seeTitle(/Dropoff in 2\d min/);
  await page.getByText('HT 4071').waitFor(POLL);

  await phone.control('PUT', 'scenarios/offline');
  await page.getByText('No connection').waitFor(POLL);
  await phone.control('POST', 'clock/advance', { seconds: TEN_MINUTES });
  await page.clock.fastForward(TEN_MINUTES * 1000);
  await seeTitle(/Dropoff in 1\d min/);
  await takePicture(page, 'following-tunnel');

  await phone.control('DELETE', 'scenarios/offline');
  await page.getByText('No connection').waitFor({ state: 'detached', ...POLL });
  await seeTitle(/Dropoff in 1\d min/);
  await setStatus('completed');
  await page.getByText('How was your ride?').waitFor(POLL);
});
