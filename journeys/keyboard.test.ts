/*
 * Takes one ride from the search to the tip with nothing but key presses, while the ride's
 * progress is set from outside. Controls are found by role and name, then reached with Tab. The
 * helpers build on each other: use is reach and a key, and reach ends with a check that the focus
 * has arrived. Rows of the search are the exception, as the focus stays in the text field there.
 * At the end the records and the calls made tell whether the money went where it should.
 */
import type { Locator, Page } from 'playwright-core';
import type { Charge } from '@/domain/records/Charge';
import type { Request } from '@/domain/records/Request';
import { takePhone } from './takePhone';

/**
 * The seed's own requests are left out, so the first request in the records is the one booked
 * here.
 */
const phone = takePhone({ seed: 'full', without: ['announcements', 'requests', 'journeys'] });

test('a ride is booked, paid, followed, reviewed and tipped by keyboard alone', async () => {
  // On a small phone more of a low sheet lies below the window.
  const page = await phone.openHome({ width: 360, height: 640 });
  await use(page, page.getByRole('button', { name: 'Begin booking a new trip' }));
  // Typing needs the focus alone, so nothing is pressed here.
  await reach(page, page.getByRole('combobox', { name: 'Where to?' }));
  await page.keyboard.type('cent');
  await choose(page, 'Central Station');
  await use(page, page.getByRole('button', { name: 'Confirm Location' }));

  await use(page, page.getByRole('button', { name: 'Payment Method' }));
  await use(page, page.getByRole('menuitem', { name: 'Visa • 4242' }));
  await use(page, page.getByRole('button', { name: 'Confirm Payment Method' }));
  await use(page, page.getByRole('button', { name: /^Select / }));

  const requestRide = page.getByRole('button', { name: 'Request Ride' });
  await phone.control('PUT', 'scenarios/declinedCard');
  await use(page, requestRide);
  await page.getByRole('alertdialog').getByText('Your card was declined.').waitFor();
  // The scenario is lifted before the message is closed, so the second try meets a card that
  // works.
  await phone.control('DELETE', 'scenarios/declinedCard');
  await use(page, page.getByRole('button', { name: 'OK' }));
  // The message has to give the focus back to the button it came from. The Enter that follows
  // relies on it and goes without a Tab.
  await isFocused(requestRide);
  await page.keyboard.press('Enter');
  await page.getByRole('heading', { name: /^Finding a ride/ }).waitFor();

  const [ride] = await phone.control<Request[]>('GET', 'records/requests');
  const setStatus = (status: string) =>
    phone.control('POST', `requests/${ride!.id}/status`, { status });
  await setStatus('accepted');
  await page.getByRole('heading', { name: /^Driver arrives/i }).waitFor();
  await reach(page, page.getByRole('button', { name: 'Cancel Ride' }));
  // A thumb that comes before this leads to no tip.
  const isTippable = page.waitForResponse(/tipPolicies/);
  // The wait for the tip policies begins before this step, because a response that came earlier
  // would be missed. What isTippable holds is a promise, not a yes or no.
  await setStatus('completed');
  await isTippable;

  await use(page, page.getByRole('button', { name: 'Thumbs up' }));
  // A native checkbox is switched with Space and not with Enter.
  await use(page, page.getByRole('checkbox', { name: 'Driving' }), 'Space');
  await use(page, page.getByRole('button', { name: 'Send Feedback' }));
  await use(page, page.getByRole('radio', { name: '$2.00' }));
  await use(page, page.getByRole('button', { name: 'Done' }));
  await page.getByRole('heading', { name: 'Thank you for your feedback and tip!' }).waitFor();

  const charges = await phone.control<Charge[]>('GET', 'records/charges');
  expect(charges.find(({ id }) => id === ride!.chargeId)).toMatchObject({ status: 'succeeded' });
  const calls = await phone.control<{ path: string; body: object }[]>('GET', 'calls');
  // The amount is in cents, so $2.00 is sent as 200. The last matching call counts.
  expect(calls.findLast(({ path }) => path.endsWith('/tip'))!.body).toMatchObject({ amount: 200 });
});

/** Goes to a control and presses it. */
async function use(page: Page, control: Locator, key = 'Enter'): Promise<void> {
  await reach(page, control);
  await page.keyboard.press(key);
}

/** Goes down the list below a text field to a row, and takes it. */
async function choose(page: Page, name: string): Promise<void> {
  const row = page.getByRole('button', { name });
  await row.waitFor();
  // The list marks its current row through aria-activedescendant of the focused field. Before the
  // first arrow there may be no such attribute; then no element is found, contains(null) is false,
  // and the loop goes on.
  const isReached = () =>
    row.evaluate((element) =>
      element.contains(
        document.getElementById(document.activeElement!.getAttribute('aria-activedescendant')!),
      ),
    );
  for (let steps = 0; steps < 9 && !(await isReached()); steps += 1) {
    await page.keyboard.press('ArrowDown');
  }
  await page.keyboard.press('Enter');
}

/** Goes on with Tab until the control has the focus. It is in sight then, and the page where it was. */
async function reach(page: Page, control: Locator): Promise<void> {
  await control.waitFor();
  // The focus is checked before each Tab, so a control that has it already gets none. After 60
  // steps the loop gives up, and the check below fails the test.
  for (let steps = 0; steps < 60 && !(await hasFocus(control)); steps += 1) {
    await page.keyboard.press('Tab');
  }
  await isFocused(control);
}

/**
 * The control itself must have the focus. An element inside it doesn't count.
 */
const hasFocus = (control: Locator) =>
  control.evaluate((element) => element === document.activeElement);
const isFocused = async (control: Locator) => expect(await hasFocus(control)).toBe(true);
