import type { Organization } from '@/domain/records/Organization';
import { takeAndroidPhone } from './takeAndroidPhone';

const taken = takeAndroidPhone();

test('a card is added on the provider’s own sheet', async () => {
  const [organization] = await taken.control<Organization[]>('GET', 'records/organizations');
  await taken.control('PUT', `organizations/${organization!.id}/flags`, {
    on: ['riderStripePaymentSDK'],
  });
  const app = await taken.signIn();
  await app.press('Account Settings');
  await app.press('Payments');
  await app.press('Add Payment Method');
  await app.press('Card');
  await app.answer('Payment sheet', null);
  await app.press('Card');
  await app.answer('Payment sheet', 'Add');
  await app.see('Payment Method Added');
  expect(await taken.control('GET', 'records/paymentMethods')).toMatchObject([{ default: true }]);
});
