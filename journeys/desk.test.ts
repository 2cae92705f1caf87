import { Phone, takePicture } from './Phone';

let phone: Phone;
beforeAll(async () => {
  phone = await Phone.start({ options: ['--seed', 'calm'] });
});
afterAll(() => phone.close());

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

  await press('Book a ride');
  await app.getByText('connecting you with your ride').waitFor({ timeout: 5000 });
  await press('Let a minute pass');
  await page.getByText('reaches the pickup in 2 min').waitFor();
  await app.getByText('arrives in 2 min').waitFor({ timeout: 5000 });
  await takePicture(page, 'desk-4-ride');
  await turn('No network');
  await app.getByText('No connection').waitFor();
  await takePicture(page, 'desk-5-no-network');
  await turn('No network');
  await app.getByText('No connection').waitFor({ state: 'detached' });

  await press('Cancel it from the office');
  await page.getByText('The office has cancelled it').waitFor();
  await app.getByText('arrives in').waitFor({ state: 'detached' });
  await turn('Slow network');
  await page.getByRole('switch', { name: 'Slow network', checked: true }).waitFor();
  await press('Start over');
  await app.getByText('Harbour Transit').waitFor();
  await page.getByText('give this number').waitFor();
  expect(await page.getByRole('switch', { checked: true }).count()).toBe(0);
  await context.close();
});
