import type { Device } from '@/domain/records/Device';
import { until } from '../hands';
import { takeAndroidPhone } from './takeAndroidPhone';

const taken = takeAndroidPhone({ seed: 'calm' });
const readDevices = () => taken.control<Device[]>('GET', 'records/devices');

test('a rider who allows notifications can be sent some', async () => {
  taken.phone.permissions.notifications = 'undetermined';
  const app = await taken.signIn();
  await app.answer(/^Allow .+ to use your notifications\?$/, 'Allow');
  await until(async () => (await readDevices()).length > 0);
  expect(await readDevices()).toMatchObject([
    { status: 'active', deviceOS: 'android', expoToken: 'ExponentPushToken[the-phone]' },
  ]);
});

test('a build without the agency’s services file does without them', async () => {
  taken.phone.hasServicesFile = false;
  await taken.signIn();
  const app = await taken.phone.reopenApp();
  await app.press('Where to?');
  await app.see('Set location on map');
  expect(await readDevices()).toEqual([]);
});
