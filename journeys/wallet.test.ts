import type { Page } from 'playwright-core';
import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import { dismiss, press, until } from './hands';
import { takePicture } from './Phone';
import { takePhone } from './takePhone';

const phone = takePhone({ seed: 'full', without: ['announcements', 'requests'] });

const waitForError = (page: Page, text: string) =>
  page.getByRole('alert').getByText(text).waitFor();

async function openAccount(row: string, fontScale = 1): Promise<Page> {
  const isSmall = fontScale > 1;
  const context = await phone.installSignedIn(isSmall ? { width: 360, height: 640 } : {});
  const page = await phone.open(context, { fontScale });
  await press(page, 'Account Settings');
  await press(page, row);
  return page;
}

async function openWallet(fontScale?: number): Promise<Page> {
  const page = await openAccount('Payments', fontScale);
  await page.getByRole('menuitem', { name: 'Travel wallet' }).click();
  await page.getByText('Activity').waitFor();
  return page;
}

async function getWallet(): Promise<PaymentMethod> {
  const methods = await phone.control<PaymentMethod[]>('GET', 'records/paymentMethods');
  return methods.find(({ connectedAccountType }) => connectedAccountType === 'wallet')!;
}

test('a wallet is topped up within its limits, and once when the answer gets lost', async () => {
  const { balance = 0 } = await getWallet();
  const page = await openWallet();
  await takePicture(page, 'wallet-1-balance');
  await press(page, '+ Add Balance');
  await takePicture(page, 'wallet-2-top-up');

  const amount = page.getByTestId('addBalance');
  await amount.fill('4.99');
  await press(page, 'Add $4.99');
  await waitForError(page, 'This field must be greater than $5.00');
  await amount.fill('$1000');
  await press(page, 'Add $1,000.00');
  await waitForError(page, 'This field must be less than');
  await takePicture(page, 'wallet-3-too-much');

  await press(page, '$15');
  await expect(amount.inputValue()).resolves.toBe('15');
  await phone.failNext('POST', 'paymentMethods/wallet/addBalance', { refuse: true });
  await press(page, 'Add $15.00');
  await dismiss(page, 'Cannot reach network. Please try again.');
  await phone.failNext('POST', 'paymentMethods/wallet/addBalance', { lose: true });
  await press(page, 'Add $15.00');
  await page.getByText('Success').waitFor();
  await page.getByRole('menuitem', { name: /Top Up.*\+\$15.00/ }).waitFor();
  await expect(getWallet()).resolves.toMatchObject({ balance: balance + 1500 });
  await takePicture(page, 'wallet-4-topped-up');
});

test('a second try after a tunnel adds nothing, and says what the first one added', async () => {
  const { balance = 0 } = await getWallet();
  const page = await openWallet();
  await press(page, '+ Add Balance');
  await press(page, '$15');
  const answer = await phone.holdNext('POST', 'paymentMethods/wallet/addBalance', { lose: true });
  await press(page, 'Add $15.00');
  await until(async () => (await getWallet()).balance === balance + 1500);
  await phone.failNext('GET', 'paymentMethods/*/walletTransactions', { refuse: true });
  await answer();
  await dismiss(page, 'We couldn’t confirm whether your payment went through.');
  await press(page, 'Add $15.00');
  await page.getByText('Your earlier top-up went through').waitFor();
  await takePicture(page, 'wallet-5-added-earlier');
  await dismiss(page, 'You weren’t charged again.');
  await page.getByText('Activity').waitFor();
  await expect(getWallet()).resolves.toMatchObject({ balance: balance + 1500 });
});

test('a first top-up after a tunnel isn’t made again because the new wallet is read behind it', async () => {
  await phone.control('DELETE', `records/paymentMethods/${(await getWallet()).id}`);
  const page = await openAccount('Payments');
  await page.getByRole('menuitem', { name: 'wallet' }).click();
  await press(page, '+ Add Balance');
  await press(page, '$15');
  await phone.failNext('POST', 'paymentMethods/wallet/addBalance', { lose: true });
  const look = { method: 'GET', path: 'paymentMethods', skip: 1, times: 1 };
  await phone.control('POST', 'faults', { ...look, effect: { refuse: true } });
  const activity = page.waitForResponse(/walletTransactions/);
  await press(page, 'Add $15.00');
  await activity;
  await dismiss(page, 'We couldn’t confirm whether your payment went through.');
  await press(page, 'Add $15.00');
  await page.getByText('Your earlier top-up went through').waitFor();
  await dismiss(page, /^Your balance is \$15\.00/);
});

test('a wallet fills itself until the rider stops it', async () => {
  const page = await openWallet(2);
  await takePicture(page, 'wallet-6-large');
  await press(page, '+ Add Balance');
  await takePicture(page, 'wallet-7-large-top-up');
  await press(page, 'Back Button');

  await press(page, 'Setup AutoLoad');
  await takePicture(page, 'wallet-8-large-auto-load');
  await page.getByTestId('topup').fill('20');
  await press(page, 'Enable AutoLoad');
  await waitForError(page, 'Agreement is required');
  await takePicture(page, 'wallet-9-large-agreement');
  await page.getByRole('checkbox').click();
  await press(page, 'Change');
  await page.getByRole('menuitem', { name: 'Mastercard' }).click();
  await press(page, 'Enable AutoLoad');
  await page.getByText('Success').waitFor();
  await expect(getWallet()).resolves.toMatchObject({
    walletAutoTopUp: { amount: 2000, triggerAmount: 1000, hasRiderAgreed: true },
  });

  await press(page, 'Setup AutoLoad');
  await page.getByText('Mastercard').last().waitFor();
  await expect(page.getByTestId('topup').inputValue()).resolves.toBe('20');
  await phone.failNext('DELETE', 'paymentMethods/wallet/autoTopUp/*', { lose: true });
  await press(page, 'Stop AutoLoad');
  await page.getByText('Success').waitFor();
  await expect(getWallet()).resolves.toMatchObject({ walletAutoTopUp: null });
});

test('a promo code is redeemed, also without an answer, and a wrong one isn’t', async () => {
  const page = await openAccount('Promos', 2);
  await page.getByText('Referral Code').waitFor();
  await takePicture(page, 'promos-1-list');
  await press(page, 'Enter promo code');
  const code = page.getByTestId('promocode');
  await code.fill('NOSUCH');
  await press(page, 'Confirm');
  await waitForError(page, 'Promotion Code is not valid');
  await takePicture(page, 'promos-2-wrong-code');

  await code.fill('WELCOME');
  await phone.failNext('POST', 'promoAllocations', { refuse: true });
  await press(page, 'Confirm');
  await dismiss(page, 'Cannot reach network. Please try again.');
  await expect(code.inputValue()).resolves.toBe('WELCOME');
  await phone.failNext('POST', 'promoAllocations', { lose: true });
  await press(page, 'Confirm');
  await page.getByText('Promo Code Applied').waitFor();
  await page.getByText('Welcome on board').waitFor();
  await takePicture(page, 'promos-3-redeemed');

  await press(page, 'Enter promo code');
  await code.fill('SNOWDAY');
  await press(page, 'Confirm');
  await page.getByText('Leave the car at home').waitFor();
});
