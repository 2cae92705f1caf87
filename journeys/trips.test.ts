import type { Page } from 'playwright-core';
import type { Request } from '@/domain/records/Request';
import { takePicture } from './Phone';
import { takePhone } from './takePhone';

const LARGE = { width: 412, height: 915, fontScale: 1 };

type Call = { path: string; query: Record<string, string> };

const phone = takePhone();

test('the way back from a scheduled ride is booked, and both are cancelled', async () => {
  await phone.control('POST', 'reset', { seed: 'calm' });
  const page = await phone.openHome(LARGE);
  const openFirstTrip = async () => {
    await page
      .getByText(/Arrival at/)
      .first()
      .click();
    await page.getByRole('button', { name: 'Book a Return Trip' }).waitFor();
  };
  await page.getByTestId('scheduledTripsButton').click();
  await openFirstTrip();
  await show(page, LARGE, 'scheduled-ride');
  const [first] = await getScheduledRides();
  await page.getByRole('button', { name: 'Book a Return Trip' }).click();
  await page.getByTestId('confirmOrigin').getByRole('button', { name: 'Confirm Location' }).click();
  await page.getByText('Agree and Continue').click();
  await page.getByTestId('rideOptionsButton').click();
  await page.getByTestId('createRequestButton').click();
  await page.getByText('Your trip is scheduled').waitFor();
  await page.getByTestId('end-marker').waitFor();
  await show(page, LARGE, 'booked');
  const wayBack = (await getScheduledRides()).find(
    ({ requestedDropoffAddress }) => requestedDropoffAddress === first!.requestedPickupAddress,
  );
  expect(wayBack?.requestedPickupTs).toBe(first!.estimatedDropoffTime.ts + 3600);

  const cancelFirstTrip = async () => {
    await page.getByText('View all Scheduled Trips').click();
    await openFirstTrip();
    await page.getByTestId('requestCancelAction').click();
    await page.getByTestId('cancellationReason-other').click();
    await page.getByTestId('cancellationConfirm').click();
    await page.getByText('Scheduled Trips', { exact: true }).waitFor();
    await page.keyboard.press('Escape');
    await page.getByTestId('scheduledTripsList').waitFor({ state: 'detached' });
  };
  await cancelFirstTrip();
  await page.getByText('Your trip is scheduled').waitFor();
  // Now the way back comes first.
  await cancelFirstTrip();
  await page.getByText('Your trip is scheduled').waitFor({ state: 'detached' });
  await page.getByTestId('homeScreen').waitFor();
  const ids = (await getScheduledRides()).map(({ id }) => id);
  expect(ids.filter((id) => [first!.id, wayBack!.id].includes(id))).toEqual([]);
});

test('a cancellation that takes long leaves a rider who went back where they are', async () => {
  await phone.control('POST', 'reset', { seed: 'calm' });
  const page = await phone.openHome(LARGE);
  await page.getByTestId('scheduledTripsButton').click();
  await page
    .getByText(/Arrival at/)
    .first()
    .click();
  await page.getByTestId('requestCancelAction').click();
  await page.getByTestId('cancellationReason-other').click();
  const answer = await phone.holdNext('POST', 'requests/*/cancellation');
  await page.getByTestId('cancellationConfirm').click();
  await page.keyboard.press('Escape');
  await page.getByTestId('cancellationConfirm').waitFor({ state: 'detached' });
  await page.keyboard.press('Escape');
  await page.getByTestId('requestCancelAction').waitFor({ state: 'detached' });
  await answer();
  const list = page.getByTestId('scheduledTripsList');
  await list.getByText('Cancelled').waitFor();
  await page.getByText('Ride Cancelled').waitFor({ state: 'detached' });
  expect(await list.isVisible()).toBe(true);
});

test.each([
  {
    trips: 'past',
    locale: 'de-DE',
    way: ['Kontoeinstellungen', 'Fahrtenverlauf'],
    date: /^[A-Z][a-z]\., \d+\. /,
    orderDirection: 'DESC',
  },
  {
    trips: 'coming',
    locale: 'en-US',
    way: ['Account Settings', 'Scheduled Trips'],
    date: /^[A-Z][a-z]{2}, [A-Z][a-z]+ \d+, /,
    orderDirection: 'ASC',
  },
])('a list of hundreds of $trips trips is read page by page', async (list) => {
  const { locale, way, date, orderDirection } = list;
  await phone.control('POST', 'reset', { seed: 'large' });
  await phone.uncoverHome();
  const page = await phone.openHome({ ...LARGE, locale });
  for (const name of way) await page.getByRole('button', { name }).click();
  await page.getByText(date).first().waitFor();
  const getSkips = async () =>
    (await phone.control<Call[]>('GET', 'calls'))
      .filter(({ path }) => path === '/v1/requests')
      .filter(({ query }) => query.skip && query.orderDirection === orderDirection)
      .map(({ query }) => Number(query.skip));

  let skips: number[] = [];
  while (skips.length < 6) {
    await page
      .getByText(/Arrival at/)
      .last()
      .hover();
    await page.mouse.wheel(0, 10_000);
    skips = await getSkips();
  }
  expect(skips).toEqual(skips.map((_skip, at) => 10 * at));
});

/** Those of the phone's organisation: the other cities have rides of their own. */
const getScheduledRides = async () =>
  (await phone.control<Request[]>('GET', 'records/requests'))
    .filter(({ requestedPickupAddress }) => requestedPickupAddress.endsWith('Vancouver'))
    .filter(({ status, estimateId }) => estimateId && ['accepted', 'processing'].includes(status))
    .sort((one, other) => one.requestedPickupTs - other.requestedPickupTs);

const show = (page: Page, { width, fontScale }: typeof LARGE, name: string) =>
  takePicture(page, `trips-${width}-${fontScale}x-${name}`);
