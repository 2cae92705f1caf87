import type { Page } from 'playwright-core';
import { takePicture } from './Phone';
import { takePhone } from './takePhone';

const phone = takePhone({ brand: 'brinvale' });

async function openLogin(): Promise<Page> {
  const context = await phone.install();
  const page = await phone.open(context);
  await page.getByText('Fjordbuss').click();
  return page;
}

/** Presses the one button and hands over the identity provider's page. */
async function openProvider(page: Page): Promise<Page> {
  const provider = page.waitForEvent('popup');
  await page.getByTestId('ssoLoginButton').click();
  return provider;
}

test('whoever is known to the identity provider is home at once, after a closed page too', async () => {
  const page = await openLogin();
  await page.getByText('Log In with Brinvale ID').waitFor();
  await takePicture(page, 'single-sign-on-login');
  await (await openProvider(page)).close();
  await page.getByText('Log In with Brinvale ID').waitFor();
  await expect(page.getByTestId('alert').count()).resolves.toBe(0);

  await (await openProvider(page)).getByText('Robin Lindqvist').click();
  await page.getByTestId('homeRoot').waitFor();

  await page.getByRole('button', { name: 'Account Settings' }).click();
  await page.getByText('Riding with Fjordbuss').click();
  await page.getByTestId('accountScreen').waitFor({ state: 'detached' });
  await page.getByText('Fjordbuss').waitFor();
  await page.getByText('Logged in').waitFor({ state: 'detached' });
});

test('a rider without a phone number gives one, and is still signed in at the next start', async () => {
  const page = await openLogin();
  await (await openProvider(page)).getByText('Kim Aas').click();
  await page.getByText('Set Phone Number').waitFor();
  await phone.enterNumber(page, '+4791234567');
  await phone.enterCode(page, await phone.readCode('+4791234567'));
  await page.getByTestId('homeRoot').waitFor();

  await page.reload();
  await page.getByTestId('homeRoot').waitFor();
});

test('a sign-in that the provider breaks off is told', async () => {
  const page = await openLogin();
  await (await openProvider(page)).getByText('Cancel').click();
  await page.getByText('There was an issue getting your identity provider').waitFor();
});
