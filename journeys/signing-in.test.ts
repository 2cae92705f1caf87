import type { Page } from 'playwright-core';
import brand from '@brand/brand.json';
import { type } from './hands';
import { takePicture } from './Phone';
import { takePhone } from './takePhone';

const NUMBER = '+16045550143';

const phone = takePhone();

const open = async (): Promise<Page> => {
  const context = await phone.install();
  return phone.open(context);
};

async function askForCode(page: Page) {
  await page.getByTestId('loginButton').click();
  await phone.enterNumber(page, NUMBER);
}

const seeHome = (page: Page) => page.getByTestId('homeRoot').waitFor();
const answerAlert = (page: Page, button = 'OK') =>
  page.getByTestId('alert').getByText(button, { exact: true }).click();

async function signOut(page: Page) {
  await page.getByRole('button', { name: 'Account Settings' }).click();
  await page.getByTestId('Sign Out').click();
  await page.getByTestId('accountScreen').waitFor({ state: 'detached' });
  await page.getByText('Harbour Transit').waitFor();
  await page.getByText('Logged in').waitFor({ state: 'detached' });
}

test.each([
  { width: 360, height: 640, fontScale: 1 },
  { width: 360, height: 640, fontScale: 2 },
  { width: 412, height: 915, fontScale: 1 },
  { width: 412, height: 915, fontScale: 2 },
])('a new rider signs in on $width × $height, text size $fontScale', async (look) => {
  const context = await phone.install(look);
  const page = await phone.open(context, look);
  const show = async (name: string) => {
    // Screens slide in.
    await page.waitForTimeout(500);
    await takePicture(page, `signing-in-${look.width}-${look.fontScale}x-${name}`);
  };

  await page.getByText('Harbour Transit').waitFor();
  await show('1-organizations');
  await page.getByText('Harbour Transit').click();
  await page.getByTestId('loginButton').waitFor();
  await show('2-login');
  await page.getByTestId('loginButton').click();
  // The field waits for the number: typing is all there is to do.
  await page.getByTestId('phoneTextField').waitFor();
  await type(page, '6045550199');
  await show('3-number');
  await page.getByTestId('phoneConfirmButton').click();
  await page.getByText('ending in 0199').waitFor();
  await show('4-code');
  await type(page, await phone.readCode('+16045550199'));
  await page.keyboard.press('Enter');
  await page.getByText('Update Your Profile').waitFor();
});

test('a wrong code stays to be corrected; the right one leads home', async () => {
  const page = await open();
  await page.getByText('Harbour Transit').click();
  await askForCode(page);
  await phone.enterCode(page, '0000');
  await page.getByText('Try entering it again').waitFor();
  await takePicture(page, 'signing-in-wrong-code');
  await answerAlert(page);
  await page.locator('[data-testid=confirmCode]:focus').waitFor();
  await expect(page.getByTestId('confirmCode').inputValue()).resolves.toBe('0000');

  await phone.enterCode(page, await phone.readCode(NUMBER));
  await seeHome(page);
});

test('a code that passes late leaves a rider alone who has chosen another organisation', async () => {
  const page = await open();
  await page.getByText('Harbour Transit').click();
  await askForCode(page);
  const answer = await phone.holdNext('POST', 'auth/rider/phone/verify');
  await phone.enterCode(page, await phone.readCode(NUMBER));
  // The first press only puts the keyboard away.
  await page.keyboard.press('Escape');
  for (const left of ['confirmCode', 'phoneTextField', 'loginScreen']) {
    await page.keyboard.press('Escape');
    await page.getByTestId(left).waitFor({ state: 'detached' });
  }
  await page.getByText('Fjordbuss').click();
  await askForCode(page);
  const isAnswered = page.waitForResponse(/phone\/verify$/);
  await answer();
  await isAnswered;
  await phone.enterCode(page, await phone.readCode(NUMBER));
  await seeHome(page);
  await page.getByRole('button', { name: 'Account Settings' }).click();
  await page.getByText('Riding with Fjordbuss').waitFor();
});

test('a cut network is told at each step, and the next try works', async () => {
  const page = await open();
  await page.getByText('Harbour Transit').click();
  await page.getByTestId('loginButton').click();
  await page.getByTestId('phoneTextField').fill(NUMBER);
  await phone.control('PUT', 'scenarios/offline');
  await page.getByTestId('phoneConfirmButton').click();
  await page.getByText('Please check your network').waitFor();
  await takePicture(page, 'signing-in-no-network');
  await answerAlert(page);

  await phone.control('DELETE', 'scenarios/offline');
  await page.getByTestId('phoneConfirmButton').click();
  await page.getByTestId('confirmCode').waitFor();

  // The code passes, and what comes after it fails.
  await phone.control('POST', 'faults', {
    path: 'users/me/permissions',
    times: 1,
    effect: { refuse: true },
  });
  await phone.enterCode(page, await phone.readCode(NUMBER));
  await page.getByText('Cannot reach network').waitFor();
  await answerAlert(page);
  await page.getByTestId('phoneVerifyButton').click();
  await seeHome(page);
});

test('without a connection the picker offers a retry', async () => {
  const page = await open();
  await page.getByText('Harbour Transit').click();
  await page.getByTestId('loginButton').waitFor();
  await page.getByRole('button', { name: 'Back Button' }).click();
  await phone.control('PUT', 'scenarios/offline', { host: 'global' });
  await page.getByText('Fjordbuss').click();
  const retry = page.getByTestId('retryButton');
  await retry.waitFor();
  await takePicture(page, 'signing-in-retry');
  await phone.control('DELETE', 'scenarios/offline');
  await retry.click();
  await page.getByTestId('loginButton').waitFor();
});

test('an app that is too old asks for its update', async () => {
  await phone.control('PUT', 'scenarios/unsupportedVersion');
  const page = await open();
  await page.getByText('Update Needed').waitFor();
  await takePicture(page, 'signing-in-update');

  const store = new Promise<string>((resolve) => {
    void page.context().route(/\/store\/apps/, async (route) => {
      resolve(route.request().url());
      await route.fulfill({ body: 'The app’s page in the store.' });
    });
  });
  await answerAlert(page, 'Update');
  await expect(store).resolves.toContain(brand.androidPackage);
});

test('a rider changes the organisation and returns without a code, until they sign out', async () => {
  const page = await open();
  await page.getByText('Harbour Transit').click();
  await askForCode(page);
  await phone.enterCode(page, await phone.readCode(NUMBER));
  await seeHome(page);

  await page.getByRole('button', { name: 'Account Settings' }).click();
  await page.getByText('Riding with Harbour Transit').click();
  await page.getByText('Logged in').waitFor();
  await takePicture(page, 'signing-in-logged-in');
  await page.getByText('Harbour Transit').click();
  await seeHome(page);

  await signOut(page);
  await page.getByText('Harbour Transit').click();
  await page.getByTestId('loginButton').waitFor();
});

test('a login of someone who never got home is not the next rider’s, and ends when they sign out', async () => {
  const page = await open();
  await page.getByText('Harbour Transit').click();
  await page.getByTestId('loginButton').click();
  await phone.enterNumber(page, '+16045550199');
  await phone.failNext('GET', 'users/me/permissions', { refuse: true });
  await phone.enterCode(page, await phone.readCode('+16045550199'));
  await answerAlert(page);
  await page.getByRole('button', { name: 'Back Button' }).last().click();
  await page.getByTestId('confirmCode').waitFor({ state: 'detached' });
  await phone.enterNumber(page, NUMBER);
  await phone.enterCode(page, await phone.readCode(NUMBER));
  await seeHome(page);

  await page.getByRole('button', { name: 'Account Settings' }).click();
  await page.getByText('Riding with Harbour Transit').click();
  await page.getByText('Logged in').waitFor();
  await page.getByText('Harbour Transit').click();
  await seeHome(page);
  await page.getByRole('button', { name: 'Account Settings' }).click();
  await page.getByText('Robin Lindqvist').waitFor();
  await page.keyboard.press('Escape');
  await signOut(page);
});

test('a login link opens the login of an organisation of the app, and of no other', async () => {
  const page = await open();
  await page.getByText('Fjordbuss').waitFor();
  const [, fjordbuss] = await phone.control<{ id: string }[]>('GET', 'records/organizations');
  const follow = (id: string) => {
    const action = `https://rider/login?id=${id}&apiHost=https://elsewhere.example`;
    return page.evaluate((link) => {
      window.location.hash = `https://go.pelimo.example/?link=${encodeURIComponent(link)}`;
    }, action);
  };
  await follow('unknown');
  await follow(fjordbuss!.id);
  await page.getByTestId('loginScreen').waitFor();
  await askForCode(page);
});
