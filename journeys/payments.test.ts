/*
 * Adds, links, changes and removes ways to pay, and buys passes with them, by pressing through the
 * app and the provider's frames inside it. Failures are planted with failNext just before the
 * press that should meet them, and the same press is then repeated to show that the app recovers.
 * Most tests enter through openPayments, which returns once the seeded default card is listed. The
 * digits of a new card aren't known beforehand, so getNewestMethod reads them from the records
 * after the app has shown that the card was added.
 */
import type { Page } from 'playwright-core';
import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import { dismiss, press, type, waitForStored } from './hands';
import { takePicture } from './Phone';
import { takePhone } from './takePhone';

/**
 * With the seed's requests left out, the ride booked below is the only one to count.
 */
const phone = takePhone({ seed: 'full', without: ['announcements', 'requests'] });

/**
 * A screen further down can hold an item of the same name, so the last one in the page is taken. A
 * string matches any part of the name: "1234 Default" finds "Visa • 1234 Default".
 */
const openMethod = (page: Page, name: string | RegExp) =>
  page.getByRole('menuitem', { name }).last().click();
async function openPayments(organizationId?: string): Promise<Page> {
  const context = await phone.installSignedIn({}, { organizationId });
  const page = await phone.open(context);
  await press(page, 'Account Settings');
  await press(page, 'Payments');
  await page.getByRole('menuitem', { name: 'Visa • 4242 Default' }).waitFor();
  return page;
}

const getOrganizations = () =>
  phone.control<{ id: string; currency: string }[]>('GET', 'records/organizations');

async function getNewestMethod(): Promise<PaymentMethod> {
  const methods = await phone.control<PaymentMethod[]>('GET', 'records/paymentMethods');
  // Needs at least one method, as reduce without a start value throws on an empty list. Of two
  // with the same time the earlier in the list stays: 5, 9, 9 gives the second.
  return methods.reduce((newest, each) => (each.createdAt > newest.createdAt ? each : newest));
}

test('a card is added on the provider’s page, made the default, and removed', async () => {
  const page = await openPayments();
  await takePicture(page, 'payments-1-list');
  await press(page, 'Add Payment Method');
  // Without a usable session the provider's page can't open. The rider goes back, and the same
  // press has to work the next time.
  await phone.failNext('POST', 'connectedAccounts/stripe/session', { body: 'record' });
  await press(page, 'Card');
  await page.getByText('There was an unexpected error').waitFor();
  await takePicture(page, 'payments-7-no-session');
  await press(page, 'Back Button');
  await press(page, 'Card');
  // A frame locator is looked up anew at each use, so this one serves both the visit that is
  // cancelled and the one that adds the card.
  const provider = page.frameLocator('iframe[title="Card provider"]');
  await provider.getByRole('button', { name: 'Cancel' }).click();
  await press(page, 'Card');
  await provider.getByRole('button', { name: 'Add' }).click();
  // Whoever dismisses the question finds the ways to add one behind it.
  await page.getByText('SEPA Direct Debit').waitFor();
  await takePicture(page, 'payments-2-question');
  await press(page, 'Set as default');

  await page.getByText('Payment Method Added').waitFor();
  // Read only after the app has said that the method was added, when its record exists.
  const { last4Digits } = await getNewestMethod();
  await openMethod(page, `${last4Digits} Default`);
  await takePicture(page, 'payments-3-card');

  // Only the platform's yes removes it.
  await phone.failNext('DELETE', 'paymentMethods/*', {
    status: 400,
    message: 'This card pays for a ride.',
  });
  // Removed in three tries: the platform refuses, the network fails, and then it works. That the
  // button can be pressed again shows that the card was kept each time.
  await press(page, 'Remove');
  await dismiss(page, 'This card pays for a ride.');
  await phone.failNext('DELETE', 'paymentMethods/*', { refuse: true });
  await press(page, 'Remove');
  await dismiss(page, 'Cannot reach network. Please try again.');
  await press(page, 'Remove');
  await page.getByText('Payment Method Deleted').waitFor();
  // The removed card was the default, so another method has to take its place, and cash does.
  await page.getByRole('menuitem', { name: 'Cash Default' }).waitFor();
  await page.getByRole('menuitem', { name: last4Digits }).waitFor({ state: 'detached' });

  await openMethod(page, 'Mastercard • 0002');
  // The default is kept with the rider and not with the card, so this is the call that has to
  // fail.
  await phone.failNext('PATCH', 'users/me/rider', { refuse: true });
  await press(page, 'Set as Default Payment Method');
  await dismiss(page, 'Cannot reach network. Please try again.');
  await press(page, 'Set as Default Payment Method');
  await page.getByText('Payment Method set as default').waitFor();
  await page.getByRole('menuitem', { name: 'Mastercard • 0002 Default' }).waitFor();
});

test('a pass that was paid for but not bought is paid for once, whatever comes between', async () => {
  const buyPass = async (page: Page) => {
    // The card has to have reached the app's store first, since the purchase is paid with it.
    await waitForStored(page, 'PaymentMethodStore', '4242');
    await press(page, 'Account Settings');
    await press(page, 'Fare Passes');
    await page.getByRole('button', { name: /Seven days/ }).click();
    await press(page, 'Purchase Pass');
    await page.getByTestId('confirmPurchase').click();
  };
  const first = await phone.openHome();
  // Only the call that hands out the pass fails. The charge is a call of its own and goes through,
  // which leaves money paid and no pass.
  await phone.failNext('POST', 'farePassAllocations', { status: 503 });
  await buyPass(first);
  await first.getByText('you won’t be charged twice').waitFor();
  await takePicture(first, 'payments-7-open-charge');
  await first.close();

  // A new page in the same context keeps what was stored and loses what was in memory, as when the
  // app is started again.
  const page = await phone.open(first.context());
  await page.getByTestId('searchBar').click();
  await page.getByTestId('Set location on map').waitFor();
  await type(page, 'cent');
  await page.getByTestId('Central Station').click();
  await press(page, 'Confirm Location');
  await press(page, /^Payment/);
  // A ride paid in cash makes no charge, so the count at the end speaks of the pass alone.
  await openMethod(page, /^Cash/);
  await press(page, 'Confirm Payment Method');
  await press(page, /^Select /);
  await press(page, 'Request Ride');
  await page.getByText(/^Finding a ride/).waitFor();
  await page.keyboard.press('Escape');
  await buyPass(page);
  await page.getByText('Fare Pass Purchased').waitFor();
  expect(await phone.control('GET', 'records/requests')).toHaveLength(1);
  // Two purchases were confirmed, and a ride came between them. One charge means that the second
  // purchase used the money already paid.
  expect(await phone.control('GET', 'records/charges')).toHaveLength(1);
});

test('a rider without a card adds one where they have to pay with it', async () => {
  const page = await openPayments();
  await press(page, 'Back Button');
  // Taken away after openPayments has seen the Visa in the list, so the app has to notice that
  // what it knew is gone.
  await phone.removeAll('paymentMethods');
  await press(page, 'Fare Passes');
  await page.getByRole('button', { name: /Seven days/ }).click();
  await press(page, 'Purchase Pass');
  await press(page, 'Change');
  await page.getByText('No payment methods found').waitFor();
  await press(page, 'Add Payment Method');
  await press(page, 'Card');
  const provider = page.frameLocator('iframe[title="Card provider"]');
  await provider.getByRole('button', { name: 'Add' }).click();
  // Any Visa will do at first: it shows that the new card has arrived, so that its record can be
  // read and the digits compared.
  await page.getByText(/^Visa • /).waitFor();
  const { last4Digits } = await getNewestMethod();
  await page.getByText(`Visa • ${last4Digits}`).waitFor();
  await press(page, 'Buy');
  await page.getByText('Fare Pass Purchased').waitFor();
});

test('the provider’s sheet takes a card, asks for the bank’s step, and tells of a refusal', async () => {
  const [organization] = await getOrganizations();
  // Set before the page opens, so that the app starts with the provider's sheet instead of its
  // page.
  await phone.control('PUT', `organizations/${organization!.id}/flags`, {
    on: ['riderStripePaymentSDK'],
  });
  const page = await openPayments();
  const sheet = page.frameLocator('iframe[title="Payment sheet"]');
  // Opens the sheet and presses the named buttons in turn. The names are exact, because "Add"
  // would otherwise match "Add a card that is declined" as well.
  const answerSheet = async (...names: string[]) => {
    await press(page, 'Card');
    for (const name of names) await sheet.getByRole('button', { name, exact: true }).click();
  };
  await press(page, 'Add Payment Method');
  await answerSheet('Close');
  // The page lists this way to add one when the flag is off. Here it must be missing.
  await expect(page.getByText('SEPA Direct Debit').count()).resolves.toBe(0);
  await answerSheet('Add a card that is declined');
  await dismiss(page, 'Your card was declined.');
  await phone.failNext('POST', 'connectedAccounts/stripe/setupIntent', { refuse: true });
  // The sheet needs the intent that was just refused and doesn't open, so answerSheet can't be
  // used.
  await press(page, 'Card');
  await dismiss(page, 'Cannot reach network. Please try again.');

  await press(page, 'Card');
  await sheet.getByRole('button', { name: 'Close' }).waitFor();
  await takePicture(page, 'payments-4-sheet');
  // Planted while the sheet is already open, so that it strikes the refresh after adding and no
  // earlier reading of the list.
  await phone.failNext('GET', 'paymentMethods', { refuse: true });
  await sheet.getByRole('button', { name: 'Add', exact: true }).click();
  await dismiss(page, "We couldn't refresh your list of payment methods");

  // The bank's step is a second button in the same sheet, pressed after the card is chosen.
  await answerSheet('Add a card whose bank asks', 'Confirm');
  await press(page, 'Keep previous default');
  await page.getByText('Payment Method Added').waitFor();
  await page.getByRole('menuitem', { name: 'Visa • 4242 Default' }).waitFor();
  const { last4Digits } = await getNewestMethod();
  await page.getByRole('menuitem', { name: `Visa • ${last4Digits}` }).waitFor();

  // Secrets of the provider stay between it and the app.
  const calls = await phone.control<{ path: string; query: unknown }[]>('GET', 'calls');
  // Events travel as base64 in the query, so they are decoded before anything is searched in them.
  const events = calls
    .filter(({ path }) => path.startsWith('/track'))
    .map(({ query }) => Buffer.from((query as { data: string }).data, 'base64').toString());
  // Shows that events were really caught and decoded. With an empty list the check for secrets
  // below would pass for nothing.
  expect(events.join()).toContain('AddPaymentMethodError');
  // Cookies and local storage of the whole context, written out as one text.
  const stored = JSON.stringify(await page.context().storageState());
  expect(events.join() + stored).not.toContain('setup_');
});

test('a transit card is linked by its number', async () => {
  // The transit card is tried with the organization that charges in yen.
  const organization = (await getOrganizations()).find(({ currency }) => currency === 'jpy');
  const page = await openPayments(organization!.id);
  await press(page, 'Add Payment Method');
  await press(page, 'kavelo');
  // Fourteen digits, one too few. The next try has fifteen.
  await page.getByTestId('addKavelo').fill('98765432101234');
  await press(page, 'Add Card');
  await page.getByRole('alert').getByText('kavelo ID must be 15 characters').waitFor();
  await takePicture(page, 'payments-5-transit-card');
  await page.getByTestId('addKavelo').fill('987654321012345');
  await press(page, 'Add Card');
  await press(page, 'Keep previous default');
  await page.getByText('Payment Method Added').waitFor();

  // The list shows the last four digits: 987654321012345 ends in 2345. The card's own screen shows
  // the whole number with NR before it.
  await openMethod(page, 'kavelo • 2345');
  await page.getByText('NR987654321012345').waitFor();
  await takePicture(page, 'payments-6-linked');
});
