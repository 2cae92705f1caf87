import type { Page } from 'playwright-core';
import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import type { Request } from '@/domain/records/Request';
import { dismiss, press, pullSheet, until } from './hands';
import { takePicture } from './Phone';
import { takePhone } from './takePhone';

const phone = takePhone({ seed: 'full', without: ['announcements', 'requests', 'journeys'] });

const setStatus = (id: string, status: string) =>
  phone.control<Request>('POST', `requests/${id}/status`, { status });
const readRide = (id: string) => phone.control<Request>('GET', `records/requests/${id}`);
const readCalls = async (method: string, path: string) =>
  (await phone.control<{ method: string; path: string; body: object }[]>('GET', 'calls')).filter(
    (call) => call.method === method && call.path.includes(path),
  );

/** A matched ride that a card pays for, and the home screen that tells of it. */
async function startRide(): Promise<{ page: Page; ride: Request }> {
  const { id } = await phone.control<Request>('POST', 'rides');
  const methods = await phone.control<PaymentMethod[]>('GET', 'records/paymentMethods');
  const visa = methods.find(({ last4Digits }) => last4Digits === '4242')!;
  await phone.control('PATCH', `records/requests/${id}`, { paymentMethodId: visa.id });
  const ride = await setStatus(id, 'accepted');
  const context = await phone.installSignedIn();
  const page = await phone.open(context);
  await page.getByTestId('activeRequestInfoBar').waitFor();
  return { page, ride };
}

test('a ride is cancelled with a reason, once the platform agrees', async () => {
  const { page, ride } = await startRide();
  await page.getByTestId('activeRequestInfoBar').click();
  await pullSheet(page.getByTestId('requestCard'), 60);
  await page.getByTestId('requestCancelAction').click();
  await page.getByTestId('cancellationConfirm').click();
  await dismiss(page, 'You must select a reason in order to cancel your trip.');

  await page.getByRole('radio', { name: 'Plans Changed' }).click();
  await page.getByRole('textbox', { name: 'Text input' }).fill('It stopped raining.');
  await takePicture(page, 'ending-1-cancellation');
  await phone.failNext('POST', 'requests/*/cancellation', { refuse: true });
  await page.getByTestId('cancellationConfirm').click();
  await dismiss(page, 'Cannot reach network. Please try again.');
  await page.getByTestId('cancellationConfirm').click();
  await page.getByText('Ride Cancelled').waitFor();
  await takePicture(page, 'ending-2-cancelled');
  await page.getByTestId('brandInfoBar').waitFor();
  await page.getByTestId('cancellationConfirm').waitFor({ state: 'detached' });

  const { status, cancellationDetails } = await readRide(ride.id);
  expect(status).toBe('cancelled');
  expect(cancellationDetails).toMatchObject({
    cancelledBy: 'rider',
    reason: 'scheduleChange',
    notes: 'It stopped raining.',
  });
});

test('a cancellation that takes long leaves a rider alone who looks for the next trip', async () => {
  const { id } = await phone.control<Request>('POST', 'rides');
  await setStatus(id, 'accepted');
  const page = await phone.openHome();
  await page.getByTestId('activeRequestInfoBar').click();
  await pullSheet(page.getByTestId('requestCard'), 60);
  await page.getByTestId('requestCancelAction').click();
  await page.getByRole('radio', { name: 'Plans Changed' }).click();
  const answer = await phone.holdNext('POST', 'requests/*/cancellation');
  await page.getByTestId('cancellationConfirm').click();
  await page.keyboard.press('Escape');
  await page.getByTestId('cancellationConfirm').waitFor({ state: 'detached' });
  await page.keyboard.press('Escape');
  await page.getByTestId('searchBar').click();
  await page.getByTestId('searchView').waitFor();
  await answer();
  await page.getByText('Ride Cancelled').waitFor();
  await page.getByText('Ride Cancelled').waitFor({ state: 'detached' });
  expect(await page.getByTestId('searchView').count()).toBe(1);
});

test('one more rider comes along, and the whole new fare is paid', async () => {
  const { page, ride } = await startRide();
  await page.getByTestId('activeRequestInfoBar').click();
  await pullSheet(page.getByTestId('requestCard'), 60);
  await page.getByRole('link', { name: 'Edit Riders' }).click();
  const adults = page.getByTestId('adult');
  await adults.getByTestId('increaseButton').click();
  await page.getByText(/You'll be charged .* more/).waitFor();
  await takePicture(page, 'ending-3-riders');

  await phone.control('PUT', 'scenarios/fullVehicle');
  await adults.getByTestId('increaseButton').click();
  await dismiss(page, 'The vehicle cannot support the change you requested.');
  await phone.control('DELETE', 'scenarios/fullVehicle');
  await adults.getByTestId('counterValue').getByText('2').waitFor();

  await press(page, 'Confirm Riders');
  await page.getByText('2 adults').waitFor();
  const changed = await readRide(ride.id);
  expect(changed.riders).toEqual([{ type: 'adult', count: 2 }]);
  expect(changed.fare.total).toBeGreaterThan(ride.fare.total);
  const [charge] = await readCalls('POST', 'charges');
  expect(charge!.body).toMatchObject({ amount: changed.fare.total });
});

test('a change that was made in a tunnel can be confirmed again, and isn’t paid for twice', async () => {
  const { page, ride } = await startRide();
  await page.getByTestId('activeRequestInfoBar').click();
  await pullSheet(page.getByTestId('requestCard'), 60);
  await page.getByRole('link', { name: 'Edit Riders' }).click();
  await page.getByTestId('adult').getByTestId('increaseButton').click();
  await page.getByText(/You'll be charged .* more/).waitFor();

  await phone.failNext('PATCH', 'requests/*', { lose: true, hold: true });
  await press(page, 'Confirm Riders');
  // The tunnel begins once the platform has made the change.
  await until(async () => (await readRide(ride.id)).numRiders === 2);
  await phone.control('PUT', 'scenarios/offline');
  await phone.control('DELETE', 'faults');
  await dismiss(page, 'Cannot reach network. Please try again.');
  await phone.control('DELETE', 'scenarios/offline');
  await page.waitForResponse((answer) => answer.url().endsWith(`requests/${ride.id}`));

  await press(page, 'Confirm Riders');
  await page.getByText('Your earlier change went through').waitFor();
  await takePicture(page, 'ending-4-changed-earlier');
  await dismiss(page, 'Nothing more was charged.');
  await page.getByText('2 adults').waitFor();
  expect(await readCalls('POST', 'charges')).toHaveLength(1);
});

test('a change ends with its ride, and the rider reads only that it was cancelled', async () => {
  const { page, ride } = await startRide();
  await page.getByTestId('activeRequestInfoBar').click();
  await pullSheet(page.getByTestId('requestCard'), 60);
  await page.getByRole('link', { name: 'Edit Riders' }).click();
  const refuse = await phone.holdNext('POST', 'requests/*/fareEstimate', { status: 409 });
  await page.getByTestId('adult').getByTestId('increaseButton').click();
  await setStatus(ride.id, 'cancelled');
  await page.getByText('Ride Cancelled').waitFor();
  await page.getByText('How many seats do you need?').waitFor({ state: 'detached' });
  const refusal = page.waitForResponse(/fareEstimate/);
  await refuse();
  await refusal;
  await page.waitForTimeout(500);
  await dismiss(page, /^Your ride today .* was cancelled/);
  await page.getByTestId('homeScreen').waitFor();
});

test('a completed ride gets its thumb, its tags and a tip; whoever can’t send them may leave', async () => {
  const { page, ride } = await startRide();
  await setStatus(ride.id, 'completed');
  await press(page, 'Send Feedback');
  await page.getByText('Review not complete').waitFor();
  await press(page, 'Confirm');
  await press(page, 'Thumbs down');
  await page.getByRole('checkbox', { name: 'Traffic' }).click();
  await press(page, 'Thumbs up');
  await page.getByRole('checkbox', { name: 'Driving' }).click();
  await page.getByRole('checkbox', { name: 'On Time' }).click();
  await page.getByTestId('review-text-input').fill('Thank you!');
  await takePicture(page, 'ending-5-review');

  await page.keyboard.press('Escape');
  await expect(page.getByRole('button', { name: 'Back Button' }).count()).resolves.toBe(0);
  await phone.failNext('POST', 'reviews/', { status: 503, message: 'We are closed for repairs.' });
  await press(page, 'Send Feedback');
  await dismiss(page, 'We are closed for repairs.');
  await page.getByRole('button', { name: 'Back Button' }).waitFor();
  await press(page, 'Send Feedback');

  await page.getByText('Show your appreciation').waitFor();
  await takePicture(page, 'ending-6-tip');
  const [, review] = await readCalls('POST', 'reviews');
  expect(review!.body).toMatchObject({
    rating: 1,
    tags: ['driving', 'onTime'],
    comment: 'Thank you!',
  });

  await page.getByText('or enter custom amount').click();
  await page.getByTestId('tipInput').fill('0.2');
  await page.getByText('Tip cannot be less than $0.50').waitFor();
  await takePicture(page, 'ending-7-small-tip');
  await page.getByTestId('tipInput').fill('2,5');
  await press(page, 'Add Tip');
  await page.getByText('$2.50').waitFor();
  await takePicture(page, 'ending-8-own-tip');
  await phone.failNext('POST', 'requests/*/tip', {
    status: 400,
    message: 'Your card was declined.',
  });
  await press(page, 'Done');
  await dismiss(page, 'Your card was declined.');
  await page.getByRole('button', { name: 'Back Button' }).waitFor();
  await phone.failNext('POST', 'requests/*/tip', { status: 503, message: '' });
  await press(page, 'Done');
  await dismiss(page, 'whether your tip went through');
  await press(page, 'Done');
  await page.getByText('Thank you for your feedback and tip!').waitFor();
  await page.getByTestId('homeScreen').waitFor();
  const tips = await readCalls('POST', '/tip');
  expect(tips.at(-1)!.body).toEqual({ amount: 250, currency: 'cad' });
});
