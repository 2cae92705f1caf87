/*
 * Plays a rider in a real page to book trips that join a ride with a bus, or that are a walk
 * alone, and checks the outcome on the screen and in the records. All tests share one phone, whose
 * control calls read records, switch scenarios and plant faults. Most begin with openRideOptions,
 * which opens home and hands it a link, and go on with bookMixed, which picks the mixed option and
 * books it. Scenarios and faults are set before the page opens, so that they are in force by the
 * time of booking.
 */
import type { Locator, Page } from 'playwright-core';
import type { CustomFieldDefinition } from '@/domain/records/CustomFieldDefinition';
import type { Journey } from '@/domain/records/Journey';
import type { Request } from '@/domain/records/Request';
import { press, pullSheet, SMALL_WITH_LARGE_TEXTS, until, USUAL } from './hands';
import { takePicture } from './Phone';
import { takePhone } from './takePhone';

/** Too far to walk: by a ride and a bus, or by bus alone. */
const LIBRARY = { latitude: 49.27, longitude: -123.08 };
/**
 * About 240 metres from the pickup that openTrip sends: 0.0014 degrees of latitude are some 156
 * metres, and 0.0025 degrees of longitude some 181 metres up here. LIBRARY lies about 2.7
 * kilometres from the same pickup.
 */
const NEXT_CORNER = { latitude: 49.2772, longitude: -123.1116 };

const phone = takePhone({ options: ['--flags', 'multimodal'] });

test.each([USUAL, SMALL_WITH_LARGE_TEXTS])(
  'a ride and a bus are one trip, booked with one press and followed to the bus, at $width points',
  async (look) => {
    const page = await openRideOptions(LIBRARY, look);
    // Width and font scale are part of the name, so that the two runs don't write over each
    // other's pictures.
    const show = (name: string) =>
      takePicture(page, `journeys-${look.width}-${look.fontScale}x-${name}`);
    // A route catches only requests that start after it is set, so the question has to be in place
    // before booking asks for it.
    await askForPurpose(page);

    await chooseMixed(page);
    await show('1-options');
    await page.getByRole('button', { name: 'Select Trip' }).click();
    await page.getByRole('button', { name: 'Book Your Trip' }).waitFor();
    await show('2-chosen');
    await page.getByRole('button', { name: 'Book Your Trip' }).click();
    await page.getByRole('textbox').fill('School');
    await show('3-question');
    await page.getByRole('button', { name: 'Confirm' }).click();

    await page.getByTestId('activeJourney').waitFor();
    const [journey] = await getJourneys();
    expect(journey?.legs[0]).toMatchObject({ mode: 'onDemand', purpose: 'School' });
    const [requestId] = journey?.requestIds ?? [];
    // Time is counted in seconds here, as in the records' timestamps.
    await phone.advance([page], 20);
    await page
      .getByText(/Driver arrives in \d+ min/)
      .first()
      .waitFor();
    await page.getByTestId('vehicle-marker').waitFor();
    await show('4-driver-comes');
    // How many steps this takes isn't fixed: the ride's record is read before each one, and
    // decides.
    while ((await readRide(requestId!)).status !== 'inProgress') await phone.advance([page], 20);
    await page
      .getByText(/Dropoff in \d+ min/)
      .first()
      .waitFor();
    await show('5-aboard');
    // The ride is ended through its record and not by moving the clock on, so the bus still lies
    // ahead when the card turns to it.
    await setStatus(requestId!, 'completed');
    await page.getByTestId('activeOnDemandLeg').waitFor({ state: 'detached' });
    // The card opens by itself where the bus is, and stays low once the rider has pulled it down.
    const busSign = page.getByTestId('activeJourney').getByText('Hospital');
    // Being visible isn't enough for Playwright to tell: an element below the window's lower edge
    // counts as visible too. Hence the check against the window.
    await seeInWindow(busSign);
    await show('6-next');
    await pullSheet(page.getByTestId('activeJourney').getByText(/^To /).first(), look.height - 20);
    // A card that opened again by itself would do so within this time. Without the wait, the next
    // check would only see where the finger left it.
    await page.waitForTimeout(POLL_MS);
    // The box is measured from the top of the window, so a top edge beyond its height means that
    // the whole sign lies below.
    expect((await busSign.boundingBox())!.y).toBeGreaterThan(look.height);
    // Not back to the button that would book it once more.
    await page.keyboard.press('Escape');
    // How the ride was is asked once the bus has come, too.
    await page.getByTestId('completedRequestInfoBar').waitFor();
    await show('7-between');
    // Whoever comes back to the trip also finds the bus at once.
    await page.getByTestId('activeJourneyInfoBar').click();
    await busSign.waitFor();
    await seeInWindow(busSign);
    // Moves on by the whole planned span, from the scheduled start to the latest end, although the
    // ride's part of it is over already.
    await phone.advance([page], journey!.scheduledMaxEndTs - journey!.scheduledStartTs);
    await page.getByRole('button', { name: 'Send Feedback' }).waitFor();
    await page.context().close();
  },
);

test('a booked trip is cancelled with its ride', async () => {
  const page = await openRideOptions(LIBRARY);
  await bookMixed(page);
  const cancel = page.getByRole('button', { name: 'Cancel Trip' });
  // A card that finds its height only now lets go of the finger, and is pulled again.
  await until(async () => {
    await pullSheet(page.getByTestId('activeJourney').getByText(/^To /).first(), 100);
    // The button is within reach once its top edge lies above the window's lower edge. Until then
    // the sheet is pulled again.
    return (await cancel.boundingBox())!.y < USUAL.height;
  });
  await cancel.click();
  await page.getByText('Plans Changed').click();
  await takePicture(page, 'journeys-cancel');
  await page.getByTestId('cancellationConfirm').click();
  await page.getByTestId('homeScreen').waitFor();
  const [journey] = await getJourneys();
  expect(journey?.cancelledTs).toBeTruthy();
  // The trip and its ride are separate records. Cancelling the one on the screen has to show in
  // both.
  expect((await readRide(journey!.requestIds![0]!)).status).toBe('cancelled');
});

test('a trip for tomorrow that is cancelled from the list isn’t told as scheduled any more', async () => {
  const page = await phone.openHome(USUAL);
  // The time is asked of the phone's control and not of the machine, because tests move that
  // clock. A day is 24 * 3600 = 86400 seconds.
  const { now } = await phone.control<{ now: number }>('GET', 'clock');
  await openTrip(page, LIBRARY, { requestedPickupTs: String(now + 24 * 3600) });
  await chooseMixed(page);
  await page.getByRole('button', { name: 'Select Trip' }).click();
  await page.getByRole('button', { name: 'Book Your Trip' }).click();
  await page.getByText('Your trip is scheduled').waitFor();
  await page.getByText('View all Scheduled Trips').click();
  await page
    .getByText(/Arrival at/)
    .first()
    .click();
  await press(page, 'Cancel Trip');
  await page.getByText('Plans Changed').click();
  await page.getByTestId('cancellationConfirm').click();
  await page.getByText('Scheduled Trips', { exact: true }).waitFor();
  await page.keyboard.press('Escape');
  // Home showed this message right after booking, so its absence has to be waited for: home may
  // still show it for a moment.
  await page.getByText('Your trip is scheduled').waitFor({ state: 'detached' });
  await page.getByTestId('homeScreen').waitFor();
});

// Each row gives the scenario, the seconds until it strikes, the title of the message and the
// wording on the card. Title and wording differ in nothing but capitals, so they are looked up
// with exact, which minds the case.
test.each([
  {
    scenario: 'cancelledByOrganization',
    after: 60,
    title: 'Ride Cancelled',
    state: 'Ride cancelled',
  },
  {
    scenario: 'noDrivers',
    after: 130,
    title: 'No Drivers Available',
    state: 'No drivers available',
  },
])('whoever follows a trip hears once that its ride fails: $title', async (row) => {
  await phone.control('PUT', `scenarios/${row.scenario}`);
  const page = await openRideOptions(LIBRARY);
  await bookMixed(page);
  await page.getByTestId('activeJourney').waitFor();
  await phone.advance([page], row.after);
  await page.getByText(row.title, { exact: true }).waitFor();
  await takePicture(page, `journeys-${row.scenario}`);
  await press(page, 'OK');
  // The card promises neither the ride nor an arrival any more.
  const card = page.getByTestId('activeJourney');
  await card.getByText(row.state, { exact: true }).first().waitFor();
  // Counting doesn't wait. It comes after the new state has appeared, when the old arrival should
  // be gone.
  expect(await card.getByText(/^Arrival at/).count()).toBe(0);
  await takePicture(page, `journeys-${row.scenario}-2`);

  // Neither home nor a new start tells it again.
  await page.keyboard.press('Escape');
  await page.getByTestId('homeScreen').waitFor();
  await page.reload();
  await page.getByTestId('activeJourneyInfoBar').waitFor();
  // A message that must not come can't be waited for, so it gets a second in which it could.
  await page.waitForTimeout(1000);
  expect(await page.getByText(row.title, { exact: true }).count()).toBe(0);
});

test('a walk alone has nothing to book, and is still chosen on the way back', async () => {
  const page = await openRideOptions(NEXT_CORNER);
  await pullSheet(page.getByText('Choose a ride option'), 100);
  // The name has to end with the walk, as in "Something. Walk for 4 min". An option that goes on
  // after its walk doesn't match.
  await page.getByRole('radio', { name: /\. Walk for \d+ min$/ }).click();
  await page.getByRole('button', { name: 'Select Walk' }).click();
  await page.getByText(/^Walk • \d+ min$/).waitFor();
  await takePicture(page, 'journeys-walk');
  // Looked up only once the walk is on the screen. Any earlier, a count of zero would prove
  // nothing.
  expect(await page.getByRole('button', { name: 'Book Your Trip' }).count()).toBe(0);
  await page.keyboard.press('Escape');
  await page.getByRole('radio', { name: /\. Walk for \d+ min$/, checked: true }).waitFor();
});

test('a refused trip is told and leaves nothing behind', async () => {
  await phone.control('POST', 'faults', {
    method: 'POST',
    path: 'journeys',
    effect: { status: 400, message: 'This bus is full.' },
  });
  const page = await openRideOptions(LIBRARY);
  await bookMixed(page);
  await page.getByText('This bus is full.').waitFor();
  expect(await getJourneys()).toEqual([]);
});

test('a trip whose booking got no answer is not booked again by the next try', async () => {
  // The path comes first and the fault is spread over it, so each call names only what differs.
  const fail = (fault: object) => phone.control('POST', 'faults', { path: 'journeys', ...fault });
  // Each of the two faults is meant for one call, so the second press can get through.
  await fail({ method: 'POST', times: 1, effect: { lose: true } });
  await fail({ method: 'GET', times: 1, effect: { refuse: true } });
  const page = await openRideOptions(LIBRARY);
  await bookMixed(page);
  await page.getByText('OK', { exact: true }).click();
  await page.getByRole('button', { name: 'Book Your Trip' }).click();
  await page.getByTestId('activeJourney').waitFor();
  // The button was pressed twice, yet there is one record.
  expect(await getJourneys()).toHaveLength(1);
});

/**
 * Used only inside test bodies, which run once the whole module is evaluated, so it may stand
 * below them.
 */
const POLL_MS = 6000;

/**
 * Waits until the lower edge of the element is inside the window: at a height of 640, a bottom of
 * 600 passes and one of 700 is waited on. The function runs in the page, so the element goes in as
 * a handle.
 */
const seeInWindow = async (locator: Locator) =>
  locator
    .page()
    .waitForFunction(
      (element) => element!.getBoundingClientRect().bottom < window.innerHeight,
      await locator.elementHandle(),
    );

const getJourneys = () => phone.control<Journey[]>('GET', 'records/journeys');
const readRide = (id: string) => phone.control<Request>('GET', `records/requests/${id}`);
const setStatus = (id: string, status: string) =>
  phone.control('POST', `requests/${id}/status`, { status });

type Place = typeof LIBRARY;

async function openRideOptions(to: Place, look = USUAL): Promise<Page> {
  const page = await phone.openHome(look);
  await openTrip(page, to);
  return page;
}

/** From where the phone is, by a link, which only home hears. */
async function openTrip(page: Page, to: Place, when = {}): Promise<void> {
  await page.getByTestId('homeScreen').waitFor();
  // The pickup is fixed, and when can add a time. The values are strings, as the type asks.
  const trip = new URLSearchParams({
    requestedPickupLatitude: '49.2786',
    requestedPickupLongitude: '-123.1141',
    requestedDropoffLatitude: String(to.latitude),
    requestedDropoffLongitude: String(to.longitude),
    ...when,
  });
  // The hash is emptied first, because setting it to what it already is raises no event. The
  // trip's link is encoded as a whole, so that its own question mark and ampersands stay within
  // the one parameter.
  await page.evaluate((link) => {
    window.location.hash = '';
    window.location.hash = `https://go.pelimo.example/?link=${encodeURIComponent(link)}`;
  }, `https://rider/estimate?${trip}`);
  await page.getByTestId('rideOptionsButton').waitFor();
}

async function chooseMixed(page: Page): Promise<void> {
  await pullSheet(page.getByText('Choose a ride option'), 100);
  await page.getByRole('radio', { name: /On Demand, then/ }).click();
}

/**
 * Returns right after the last press without waiting for an outcome, because callers expect
 * different ones: the card, a refusal or no answer.
 */
async function bookMixed(page: Page): Promise<void> {
  await chooseMixed(page);
  await page.getByRole('button', { name: 'Select Trip' }).click();
  await page.getByRole('button', { name: 'Book Your Trip' }).click();
}

/** The organisation asks one question about each ride. */
async function askForPurpose(page: Page): Promise<void> {
  // The key decides where the answer ends up: "School" is found as purpose on the ride's leg.
  const question: CustomFieldDefinition = {
    key: 'purpose',
    label: 'Purpose of your trip',
    hint: null,
    type: 'text',
    textType: 'singleLine',
    choices: null,
    isRequired: true,
    status: 'active',
    riderInterfaceVisibility: 'edit',
  };
  // The browser's preflight goes on to the server, and every other request gets the one question.
  // The header is needed because the page reads this answer from another origin.
  await page.route('**/customSchemas/nativeObjectExtensions*', (route) =>
    route.request().method() === 'OPTIONS'
      ? route.continue()
      : route.fulfill({
          json: { request: { fields: [question] } },
          headers: { 'Access-Control-Allow-Origin': '*' },
        }),
  );
}
