import type { Page } from 'playwright-core';
import type { FarePass } from '@/domain/records/FarePass';
import type { TicketInstance } from '@/domain/records/TicketInstance';
import { dismiss, press, waitForStored } from './hands';
import { takePicture } from './Phone';
import { takePhone } from './takePhone';

const phone = takePhone({ seed: 'full', without: ['announcements', 'requests'] });

async function openAccount(row: string, fontScale = 1): Promise<Page> {
  const isSmall = fontScale > 1;
  const context = await phone.installSignedIn(isSmall ? { width: 360, height: 640 } : {});
  const page = await phone.open(context, { fontScale });
  await press(page, 'Account Settings');
  await press(page, row);
  return page;
}

const getTickets = () => phone.control<TicketInstance[]>('GET', 'records/ticketInstances');

/** A sheet slides in: only a button that has come to rest can be pressed. */
const waitForSheet = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).click({ trial: true });

test('three tickets are bought, one of them without an answer, and one is shown to the driver', async () => {
  const heldCount = (await getTickets()).length;
  const page = await openAccount('Tickets');
  await page.getByText('Tap to activate').waitFor();
  await takePicture(page, 'tickets-1-list');

  await press(page, 'Buy Tickets');
  await press(page, 'Type');
  await page.getByTestId('radioButton-City').waitFor();
  await takePicture(page, 'tickets-2-type');
  await page.getByTestId('radioButton-City').click();
  await press(page, 'Fare');
  await page.getByTestId('radioButton-Day').click();
  await press(page, 'Rider');
  const more = page.getByTestId('increaseButton');
  await more.first().click();
  await more.first().click();
  await more.last().click();
  await takePicture(page, 'tickets-3-riders');
  await press(page, 'Apply');
  await press(page, /Buy 3 Tickets/);
  await waitForSheet(page, /^Pay/);
  await takePicture(page, 'tickets-4-confirm');
  // The back button leaves the cards first, and not the sheet beneath them.
  await press(page, 'Visa • 4242');
  await page.getByText('Mastercard • 0002').waitFor();
  await page.keyboard.press('Escape');
  await page.getByText('Mastercard • 0002').waitFor({ state: 'hidden' });
  // Behind the sheet, the rider can still change the order.
  await press(page, /^Fare/);
  await page.getByTestId('radioButton-Day').click();
  await press(page, /Buy 3 Tickets/);

  // The order stays while nothing was bought.
  await phone.failNext('GET', 'ticketInstances', { refuse: true });
  await press(page, /^Pay/);
  await dismiss(page, 'Cannot reach network. Please try again.');
  await phone.failNext('POST', 'ticketInstances', { status: 402, message: 'Your card is empty.' });
  await press(page, /^Pay/);
  await dismiss(page, 'Your card is empty.');
  await phone.failNext('POST', 'ticketInstances', { lose: true });
  // A slow phone hands over both presses of an impatient rider at once.
  await page.getByRole('button', { name: /^Pay/ }).evaluate((button: HTMLElement) => {
    button.click();
    button.click();
  });
  await page.getByText('Success').waitFor();
  await page.getByText('Tap to activate').nth(3).waitFor();
  const tickets = await getTickets();
  expect(tickets.slice(heldCount).map(({ riderOption }) => riderOption.name)).toEqual([
    'Adult',
    'Adult',
    'Reduced',
  ]);

  await page.getByRole('button', { name: /Reduced/ }).click();
  await waitForSheet(page, 'Activate Ticket');
  await takePicture(page, 'tickets-5-activate');
  // The ticket runs, though the phone is cut off from then on.
  await phone.failNext('GET', 'ticketInstances/*', { refuse: true });
  await phone.failNext('GET', 'ticketInstances', { refuse: true });
  await press(page, 'Activate Ticket');
  await page.getByText('Show the Driver Your Ticket').waitFor();
  await page
    .getByText(/^Expires/)
    .last()
    .waitFor();
  await takePicture(page, 'tickets-6-face');
  await press(page, 'Go Back');
  await page.getByRole('button', { name: /Reduced.*Expires/ }).waitFor();
});

test('an order that fails halfway tells how many tickets were bought', async () => {
  const page = await openAccount('Tickets', 2);
  await page.getByText('Tap to activate').waitFor();
  await takePicture(page, 'tickets-7-large-list');
  await page.getByRole('button', { name: /Tap to activate/ }).click();
  await waitForSheet(page, 'Activate Ticket');
  await takePicture(page, 'tickets-8-large-activate');
  await press(page, 'Ride Later');
  await page.getByRole('button', { name: /Expires/ }).click();
  await page.getByText('Show the Driver Your Ticket').waitFor();
  await takePicture(page, 'tickets-9-large-face');
  await press(page, 'Go Back');

  await press(page, 'Buy Tickets');
  await press(page, 'Type');
  await page.getByTestId('radioButton-Region').click();
  await press(page, 'Fare');
  await page.getByTestId('radioButton-90 minutes').click();
  await press(page, 'Rider');
  await page.getByTestId('increaseButton').first().click();
  await page.getByTestId('increaseButton').last().click();
  await takePicture(page, 'tickets-10-large-riders');
  await press(page, 'Apply');
  await press(page, /Buy 2 Tickets/);
  await waitForSheet(page, /^Pay/);
  await takePicture(page, 'tickets-11-large-confirm');
  await phone.control('POST', 'faults', {
    method: 'POST',
    path: 'ticketInstances',
    effect: { status: 402, message: 'Your card was declined.' },
    skip: 1,
    times: 1,
  });
  await press(page, /^Pay/);
  await dismiss(page, '1 ticket was bought.');
  await page.getByText('Region').waitFor();
});

test('a pass whose price has changed is bought at the new price', async () => {
  const page = await openAccount('Fare Passes');
  await page.getByTestId('farePassesView').waitFor();
  await takePicture(page, 'passes-1-list');
  await page.getByRole('button', { name: /Seven days/ }).click();
  await takePicture(page, 'passes-2-pass');
  await waitForStored(page, 'PaymentMethodStore', '4242');
  await press(page, 'Purchase Pass');
  await phone.control('PUT', 'scenarios/priceChange', { percent: 20 });
  await page.getByTestId('confirmPurchase').click();
  await dismiss(page, 'Purchase price has changed, please re-confirm payment.');
  await page.getByText('$30.00').last().waitFor();
  await takePicture(page, 'passes-3-new-price');

  // The answer of the second try gets lost; the pass is found and not paid for again.
  await phone.failNext('POST', 'farePassAllocations', { lose: true });
  await page.getByTestId('confirmPurchase').click();
  await page.getByText('Fare Pass Purchased').waitFor();
  await page.getByText('Fare Pass Purchased').waitFor({ state: 'hidden' });
  await page.getByText('Time Remaining').waitFor();
  await takePicture(page, 'passes-4-bought');
  const { length } = (
    await phone.control<{ farePass: FarePass; status: string }[]>(
      'GET',
      'records/farePassAllocations',
    )
  ).filter(({ farePass, status }) => farePass.name === 'Seven days' && status === 'active');
  expect(length).toBe(1);

  await press(page, 'Back Button');
  await page.getByRole('button', { name: /Seven days.*Expires/ }).waitFor();
  await page.getByRole('link', { name: 'History' }).click();
  await page.getByText('Depleted').waitFor();
  await takePicture(page, 'passes-5-history');
});
