import { takePicture } from './Phone';
import { takePhone } from './takePhone';

const phone = takePhone({ seed: 'calm' });

test('a newcomer signs in, follows a ride, cuts the network and starts over', async () => {
  // This browser's own position is unknown.
  const context = await phone.install({ width: 1280, height: 720, position: null });
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  const page = await phone.open(context, { path: '/desk' });
  const app = page.frameLocator('iframe');
  const press = (name: string | RegExp) => page.getByRole('button', { name }).click();
  const turn = (name: string) => page.getByRole('switch', { name }).click();
  const copyInto = async (field: string, name: string | RegExp) => {
    await press(name);
    await page.getByRole('button', { name: 'Copied' }).filter({ hasText: name }).waitFor();
    await app.getByTestId(field).fill(await page.evaluate(() => navigator.clipboard.readText()));
  };

  await app.getByText('Harbour Transit').click();
  await takePicture(page, 'desk-1-number');
  await app.getByTestId('loginButton').click();
  await copyInto('phoneTextField', '+1 604 555 0143');
  await app.getByTestId('phoneConfirmButton').click();
  await app.getByTestId('confirmCode').waitFor();
  await takePicture(page, 'desk-2-code');
  await copyInto('confirmCode', /^\d{6}/);
  await app.getByTestId('phoneVerifyButton').click();
  await page.getByText('You ride with Harbour Transit').waitFor();
  await app.getByText('Where to?').waitFor();
  await takePicture(page, 'desk-3-home');

  await press('A ride on its way');
  await app.getByText('arrives in').waitFor();
  await page.getByText('on its way and reaches').waitFor();
  await app.getByTestId('requestCard').waitFor();
  await takePicture(page, 'desk-4-ride');
  await turn('No network');
  await app.getByText('No connection').waitFor();
  await takePicture(page, 'desk-5-no-network');
  await turn('No network');
  await app.getByText('No connection').waitFor({ state: 'detached' });
  await press('A minute later');
  await page.getByText('reaches the pickup in 2 min').waitFor();
  await press('Cancel the ride');
  await page.getByText('The office has cancelled it').waitFor();
  await app.getByTestId('requestCard').waitFor({ state: 'detached' });
  await turn('Slow network');
  await page.getByRole('switch', { name: 'Slow network', checked: true }).waitFor();
  await press('Start over');
  await app.getByText('Harbour Transit').waitFor();
  await page.getByText('Choose an organization').waitFor();
  await page.getByRole('switch', { checked: true }).waitFor({ state: 'detached' });

  // A visitor who skips the sign-in is signed in by the way.
  await turn('No network');
  await app.getByText('No connection').waitFor();
  await turn('No network');
  await press('A trip for tomorrow');
  await app.getByText('Book a Return Trip').waitFor();
  await takePicture(page, 'desk-6-trip');
  await press('A ticket for the driver');
  await app.getByText('Show the Driver Your Ticket').waitFor();
  await takePicture(page, 'desk-7-ticket');
});

test('a ride that was cancelled or is over keeps no way from its aim', async () => {
  const page = await phone.open(await phone.install({ width: 1280, height: 720 }), {
    path: '/desk',
  });
  const app = page.frameLocator('iframe');
  const press = (name: string) => page.getByRole('button', { name }).click();

  await press('A ride on its way');
  await press('Cancel the ride');
  await press('A ticket for the driver');
  await app.getByText('Show the Driver Your Ticket').waitFor();
  await page.getByRole('button', { name: 'Cancel the ride', disabled: true }).waitFor();

  await press('A ride on its way');
  await app.getByText('arrives in').waitFor();
  // The desk still has a button to press there, and would look for it in vain after the ride.
  await page.locator('#ride[aria-busy=false]').waitFor();
  await phone.control('POST', 'clock/advance', { seconds: 3000 });
  await app.getByText('How was your ride?').waitFor();
  await press('A trip for tomorrow');
  await app.getByText('Book a Return Trip').waitFor();
});

test('in German, where passes are “Tickets”, the ticket is found, also when its row comes late', async () => {
  await phone.failNext('GET', 'paymentMethodTypes', { delay: 3000 });
  const context = await phone.install({ width: 1280, height: 720, locale: 'de-DE' });
  const page = await phone.open(context, { path: '/desk' });

  await page.getByRole('button', { name: 'A ticket for the driver' }).click();
  await page.frameLocator('iframe').getByText('Show the Driver Your Ticket').waitFor();
});
