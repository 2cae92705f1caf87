import type { Page } from 'playwright-core';
import { takePhone } from './takePhone';

const phone = takePhone();

/** The search for a vehicle goes on until a test ends it, however long the app takes to start. */
const bookRide = () => phone.control<{ id: string }>('POST', 'rides', { scenario: 'noDrivers' });
const setStatus = (id: string, status: string) =>
  phone.control('POST', `requests/${id}/status`, { status });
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

test('a sign-in that is no longer good leads to the login and says so once', async () => {
  await bookRide();
  const context = await phone.installSignedIn();
  const page = await phone.open(context);
  await seeRide(page, 'processing');

  await phone.control('PUT', 'scenarios/expiredToken');
  await page.getByText('You are no longer logged in').waitFor();
  await page.getByText('OK', { exact: true }).click();
  await page.waitForTimeout(6000);
  expect(await page.getByText('You are no longer logged in').count()).toBe(0);
  expect(await page.getByTestId('homeRoot').count()).toBe(0);
});
