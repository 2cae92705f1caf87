import type { Page } from 'playwright-core';
import type { Request } from '@/domain/records/Request';
import { Phone, takePicture } from './Phone';

const LARGE = { width: 412, height: 915, fontScale: 1 };

let phone: Phone;
beforeAll(async () => {
  phone = await Phone.start();
});
afterAll(() => phone.close());

test('the way back from a scheduled ride is booked, and the ride cancelled', async () => {
  await phone.control('POST', 'reset', { seed: 'calm' });
  const page = await openHome(LARGE);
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

  await page.getByText('View all Scheduled Trips').click();
  await openFirstTrip();
  await page.getByTestId('requestCancelAction').click();
  await page.getByTestId('cancellationReason-other').click();
  await page.getByTestId('cancellationConfirm').click();
  await page.getByText('Scheduled Trips', { exact: true }).waitFor();
  expect((await getScheduledRides()).map(({ id }) => id)).not.toContain(first!.id);
  await page.context().close();
});

async function openHome(look: typeof LARGE): Promise<Page> {
  const context = await phone.install(look, {
    ...(await phone.signInDocument()),
    OnboardingStore: JSON.stringify({ showFirstOnboarding: false }),
  });
  return phone.open(context, look);
}

const getScheduledRides = async () =>
  (await phone.control<Request[]>('GET', 'records/requests'))
    .filter(({ status, estimateId }) => estimateId && ['accepted', 'processing'].includes(status))
    .sort((one, other) => one.requestedPickupTs - other.requestedPickupTs);

const show = (page: Page, { width, fontScale }: typeof LARGE, name: string) =>
  takePicture(page, `trips-${width}-${fontScale}x-${name}`);
