import type { Page } from 'playwright-core';
import { Phone, takePicture } from './Phone';

let phone: Phone;
beforeAll(async () => {
  phone = await Phone.start();
});
afterAll(() => phone.close());

test('a first start shows the agency and its organisations', async () => {
  const page = await phone.open(await phone.install());
  await page.getByText('Vancouver').waitFor();
  await takePicture(page, 'first-start');
});
