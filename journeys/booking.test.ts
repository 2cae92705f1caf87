import { isDeepStrictEqual } from 'node:util';
import type { Page } from 'playwright-core';
import type { Charge } from '@/domain/records/Charge';
import type { Organization } from '@/domain/records/Organization';
import type { Request } from '@/domain/records/Request';
import type { Rider } from '@/domain/records/Rider';
import type { Service } from '@/domain/records/Service';
import { DateTime } from '@/domain/time/DateTime';
import { dismiss, press, pullSheet, SMALL_WITH_LARGE_TEXTS, type, USUAL } from './hands';
import { takePicture } from './Phone';
import { takePhone } from './takePhone';

const HEADING = 'Choose a ride option';

const phone = takePhone();

const getRides = () => phone.control<Request[]>('GET', 'records/requests');
const getCharges = () => phone.control<Charge[]>('GET', 'records/charges');

async function openRideOptions(look = USUAL): Promise<Page> {
  const page = await phone.openHome(look);
  await findRideOptions(page);
  return page;
}

/** From home. */
async function findRideOptions(page: Page): Promise<void> {
  await page.getByTestId('searchBar').click();
  await page.getByTestId('Set location on map').waitFor();
  await type(page, 'cent');
  await page.getByTestId('Central Station').click();
  await press(page, 'Confirm Location');
}

async function openConfirmCard(): Promise<Page> {
  const page = await openRideOptions();
  await press(page, /^Select /);
  await page.getByTestId('createRequestButton').waitFor();
  return page;
}

test.each([USUAL, SMALL_WITH_LARGE_TEXTS])(
  'a ride for two, one in a wheelchair, driven by another company, at $width points and text size $fontScale',
  async (look) => {
    await letCompanyDrive();
    const page = await openRideOptions(look);
    const show = (name: string) => takePicture(page, `booking-${look.width}-${name}`);
    await page.getByText('Maybe Later').waitFor();
    await show('1-company');
    await press(page, 'Agree and Continue');
    await page.getByText('$4.00').waitFor();
    await show('2-one-rider');

    // With large texts it opens at the top by itself.
    if (look === USUAL) await pullSheet(page.getByText(HEADING), 100);
    const sheet = await measureSheet(page);
    await press(page, 'Payment Method');
    await press(page, 'Back Button');
    expect(await measureSheet(page)).toEqual(sheet);

    await press(page, 'Number of Riders');
    await page.getByTestId('adult').getByTestId('increaseButton').click();
    await show('3-riders');
    await press(page, 'Confirm Riders');
    await page.getByTestId('ridersIconAction').getByText('2 Riders').waitFor();
    expect(await measureSheet(page)).toEqual(sheet);

    await press(page, 'Filter Services');
    await page.getByTestId('wheelchair').getByTestId('increaseButton').click();
    await show('4-needs');
    await press(page, 'Confirm Accessibility');
    await page.getByTestId('accessibilityIconAction').getByText('1 Requirement').waitFor();
    await page.getByRole('radio', { name: /\$8\.00/, checked: true }).waitFor();
    await show('5-two-riders');

    await press(page, /^Select /);
    await page.getByTestId('createRequestButton').waitFor();
    await show('6-confirm');
    await page.keyboard.press('Escape');
    await page.getByRole('radio', { name: /\$8\.00/, checked: true }).waitFor();
    expect(await measureSheet(page)).toEqual(sheet);
    await press(page, /^Select /);
    await press(page, 'Request Ride');
    await page.getByText(/^Finding a ride/).waitFor();
    expect(await getRides()).toMatchObject([{ numRiders: 2, fare: { total: 800 } }]);
    expect(await phone.control('GET', 'records/userFleetAgreements')).toMatchObject([
      { agreed: true },
    ]);
  },
);

/** Where the sheet and the button on its edge have come to rest. */
async function measureSheet(page: Page): Promise<number[]> {
  const back = page.getByTestId('rideOptions').getByRole('button', { name: 'Back Button' });
  // The button first: to reach for the heading of a sheet that still rises would scroll its content.
  const parts = [back, page.getByText(HEADING)];
  for (const part of parts) await part.hover();

  // On a crowded machine a sheet that still rises may stand still for some frames.
  let places: number[] = [];
  for (;;) {
    const boxes = await Promise.all(parts.map((part) => part.boundingBox()));
    const next = boxes.map((box) => Math.round(box!.y));
    if (isDeepStrictEqual(next, places)) return places;
    places = next;
    await page.waitForTimeout(300);
  }
}

/** Every service then has the company that drives for one of them. */
async function letCompanyDrive(): Promise<void> {
  const services = await phone.control<Service[]>('GET', 'records/services');
  const linkedFleets = services.flatMap((service) => service.linkedFleets).slice(0, 1);
  for (const { id } of services) {
    await phone.control('PATCH', `records/services/${id}`, { linkedFleets });
  }
}

test('whoever comes when nothing drives learns when something does', async () => {
  await phone.control('PUT', 'scenarios/closedService');
  const page = await openRideOptions();
  await page.getByText('Outside of service hours', { exact: true }).waitFor();
  await takePicture(page, 'options-closed');
});

test.each([
  { option: 'Leave at', told: 'Leave tomorrow at 10:30', button: 'Schedule Ride', end: 'Pickup' },
  { option: 'Arrive by', told: 'Arrive tomorrow at 10:30', button: 'Request Ride', end: 'Dropoff' },
])('a ride for tomorrow: $option', async ({ option, told, button, end }) => {
  const page = await openRideOptions();
  const ts = await chooseTomorrow(page, '10:30', option);
  await takePicture(page, `options-time-${end}`);
  await page.getByTestId('scheduleEstimateConfirm').click();
  await page.getByTestId('scheduleRequestIconAction').getByText(told).waitFor();
  await takePicture(page, `options-tomorrow-${end}`);
  await press(page, /^Select /);
  await page.getByText('Pickup tomorrow').waitFor();
  await takePicture(page, `booking-tomorrow-${end}`);
  await press(page, button);
  await page.getByText('Your trip is scheduled').waitFor();
  expect(await getRides()).toMatchObject([{ [`requested${end}Ts`]: ts }]);
});

/** On the screen for the time, which it opens. Answers the moment. */
async function chooseTomorrow(page: Page, time: string, option = 'Leave at'): Promise<number> {
  const [organization] = await phone.control<Organization[]>('GET', 'records/organizations');
  const { timezone } = organization!;
  const tomorrow = DateTime().tz(timezone).add(1, 'day').format('YYYY-MM-DD');
  await press(page, 'Schedule A Ride');
  await page.getByRole('radio', { name: option }).click();
  for (const [row, value] of [
    ['Date', tomorrow],
    ['Time', time],
  ] as const) {
    await press(page, row);
    await page.getByTestId(`${row.toLowerCase()}Picker`).fill(value);
    await press(page, 'OK');
  }
  return DateTime.tz(`${tomorrow} ${time}`, timezone).unix();
}

test('the agency’s questions are asked, and their answers booked', async () => {
  await phone.control('PUT', 'scenarios/formsRequired');
  const [rider] = await phone.control<Rider[]>('GET', 'records/riders');
  const usualAnswers = {
    remarks: 'None',
    bags: 1,
    hasConsent: true,
    purpose: 'work',
    interests: ['work'],
    birthday: '1990-01-31',
    appointment: 1_800_000_000,
    postalAddress: {
      country: 'CA',
      firstName: 'Kim',
      lastName: 'Roy',
      address1: '1 Main Street',
      city: 'Vancouver',
      province: 'BC',
      zip: 'V5K 0A1',
    },
    certificate: { id: 'file', name: 'card.pdf', format: 'pdf', size: 1 },
  };
  await phone.control('PATCH', `records/riders/${rider!.id}`, {
    defaultRequestMetadata: usualAnswers,
  });
  const page = await openRideOptions();
  // The check finds the questions, and then they don't load.
  await phone.control('POST', 'faults', {
    path: 'customSchemas/*',
    skip: 1,
    times: 1,
    effect: { refuse: true },
  });
  await press(page, /^Select /);
  await press(page, 'Retry');
  await press(page, 'Confirm');
  await page.getByTestId('errorSummary').getByText('Who travels with you?').waitFor();
  await takePicture(page, 'booking-questions');
  await page.getByRole('textbox', { name: /Who travels/ }).fill('Ada');
  await press(page, 'Confirm');

  // Whoever goes back finds their answers.
  await page.getByTestId('createRequestButton').waitFor();
  await page.keyboard.press('Escape');
  expect(await page.getByRole('textbox', { name: /Who travels/ }).inputValue()).toBe('Ada');
  await press(page, 'Confirm');
  await press(page, 'Request Ride');
  await page.getByText(/^Finding a ride/).waitFor();
  expect(await getRides()).toMatchObject([{ metadata: { ...usualAnswers, companion: 'Ada' } }]);
});

test('a fare paid by card, whose price changes before the press', async () => {
  await phone.control('POST', 'reset', { seed: 'full' });
  for (const kind of ['announcements', 'requests']) await phone.removeAll(kind);
  const page = await openConfirmCard();
  await phone.control('PUT', 'scenarios/priceChange');
  await press(page, 'Request Ride');
  await dismiss(page, 'Purchase price has changed, please re-confirm payment.');
  await page.getByText('$4.80').waitFor();
  await press(page, 'Request Ride');
  await page.getByText(/^Finding a ride/).waitFor();

  const rides = await getRides();
  expect(rides).toMatchObject([{ fare: { total: 480 } }]);
  const charges = await getCharges();
  expect(charges.find(({ id }) => id === rides[0]?.chargeId)).toMatchObject({ amount: 480 });
});

test('a connection lost at the press, once before and once after the server booked: one ride', async () => {
  const page = await openConfirmCard();
  await phone.failNext('POST', 'requests', { refuse: true });
  await press(page, 'Request Ride');
  await dismiss(page, 'Cannot reach network. Please try again.');
  expect(await getRides()).toHaveLength(0);

  await phone.failNext('POST', 'requests', { lose: true });
  await press(page, 'Request Ride');
  await page.getByText(/^Finding a ride/).waitFor();
  expect(await getRides()).toHaveLength(1);
});

test('a refused booking is read before the news that an older ride was cancelled', async () => {
  const { id } = await phone.control<Request>('POST', 'rides');
  const page = await openConfirmCard();
  const answer = await phone.holdNext('POST', 'requests', { status: 400, message: 'No seats.' });
  await press(page, 'Request Ride');
  await phone.control('POST', `requests/${id}/status`, { status: 'cancelled' });
  await answer();
  await page.getByText('No seats.').waitFor();
  await page.waitForTimeout(POLL_MS);
  await dismiss(page, 'No seats.');
  await dismiss(page, /^Your ride today .* was cancelled/);
  expect(await page.getByTestId('alert').count()).toBe(0);
});

const POLL_MS = 6000;

describe('a ride paid by card whose booking nobody heard of', () => {
  beforeEach(async () => {
    await phone.control('POST', 'reset', { seed: 'full' });
    for (const kind of ['announcements', 'requests', 'charges']) await phone.removeAll(kind);
  });

  const findRide = async (page: Page, pickupTime?: string) => {
    await findRideOptions(page);
    if (pickupTime) {
      await chooseTomorrow(page, pickupTime);
      await page.getByTestId('scheduleEstimateConfirm').click();
    }
    await press(page, /^Select /);
    await page.getByTestId('createRequestButton').waitFor();
  };
  const book = (page: Page) => page.getByTestId('createRequestButton').click();

  /** The platform books and takes the money, no answer gets through, and the rider closes the app. */
  const loseRide = async (pickupTime?: string) => {
    const page = await phone.openHome();
    await findRide(page, pickupTime);
    await phone.failNext('POST', 'requests', { lose: true });
    const look = { method: 'GET', path: 'requests', effect: { refuse: true } };
    const { id } = await phone.control<{ id: string }>('POST', 'faults', look);
    await book(page);
    await dismiss(page, /you won’t be charged twice/);
    await phone.control('DELETE', `faults/${id}`);
    await page.reload();
    return page;
  };

  test('is found by the next try, also at another price', async () => {
    const page = await loseRide();
    await phone.control('PUT', 'scenarios/priceChange');
    await findRide(page);
    await book(page);
    // A vehicle may have been found meanwhile.
    await page.getByTestId('requestView').waitFor();
    expect(await getRides()).toHaveLength(1);
    expect(await getCharges()).toHaveLength(1);
  });

  test('is told to whoever takes another time by then', async () => {
    const page = await loseRide('10:30');
    await findRide(page, '10:45');
    await book(page);
    await page.getByText('Your earlier booking went through').waitFor();
    await takePicture(page, 'booking-earlier');
    await dismiss(page, /^You already have a trip: tomorrow 10:30/);
    expect(await getRides()).toHaveLength(1);
    expect(await getCharges()).toHaveLength(1);

    await book(page);
    await page.getByText('Your trip is scheduled').waitFor();
    expect(await getRides()).toHaveLength(2);
    expect(await getCharges()).toHaveLength(2);
  });

  test('pays for no other ride once it is over', async () => {
    const page = await loseRide();
    await page.getByTestId('activeRequestInfoBar').waitFor();
    const [lost] = await getRides();
    // First, or the app might open the review in between.
    await phone.control('PATCH', `records/requests/${lost!.id}`, { shouldRiderReview: false });
    await phone.control('POST', `requests/${lost!.id}/status`, { status: 'completed' });
    await page.getByTestId('activeRequestInfoBar').waitFor({ state: 'detached' });

    await phone.control('DELETE', 'calls');
    await findRide(page);
    await book(page);
    await page.getByText(/^Finding a ride/).waitFor();
    const calls = await phone.control<{ method: string; path: string }[]>('GET', 'calls');
    const bookings = calls.filter(
      ({ method, path }) => method === 'POST' && /requests$/.test(path),
    );
    expect(bookings).toHaveLength(1);
    expect(new Set((await getRides()).map(({ chargeId }) => chargeId)).size).toBe(2);
  });
});
