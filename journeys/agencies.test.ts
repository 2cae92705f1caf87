import { readBrand } from '../scripts/brand.cjs';
import { Phone, takePicture } from './Phone';

test.each(['pelimo', 'brinvale'])('%s starts with its own name, host and logo', async (brand) => {
  const { displayName, configuration } = readBrand(brand);
  const phone = await Phone.start({ brand });
  try {
    const page = await phone.open(await phone.install());
    await page.getByText('Harbour Transit').waitFor();
    expect(await page.title()).toBe(displayName);
    expect(await page.locator(`img[src*="brands/${brand}/"]`).count()).toBeGreaterThan(0);
    const { API_HOST, APP_NAME } =
      await page.evaluate<Record<string, string>>('globalThis.APP_CONFIG');
    expect(API_HOST).toBe(phone.hosts.global);
    expect(APP_NAME).toBe(configuration.APP_NAME);
    await takePicture(page, `agency-${brand}`);
  } finally {
    await phone.close();
  }
});

test('an alert is drawn where the phone would show its own', async () => {
  const phone = await Phone.start();
  try {
    const page = await phone.open(await phone.install(), { path: '/?gallery=messages' });
    await page.getByText('Ask something').click();
    await page.getByRole('alertdialog').getByText('Leave the group?').waitFor();
    await takePicture(page, 'alert');
    await page.keyboard.press('Escape');
    await page.getByRole('alertdialog').waitFor({ state: 'detached' });
  } finally {
    await phone.close();
  }
});
