import type { Request } from '@/domain/records/Request';
import { DateTime } from '@/domain/time/DateTime';
import { chooseStation } from './chooseStation';
import { takeAndroidPhone } from './takeAndroidPhone';

const TIMEZONE = 'Asia/Tokyo';

const taken = takeAndroidPhone({ seed: 'calm' });

test("a ride for tomorrow is booked for the moment chosen on the agency's clock", async () => {
  await taken.control('PUT', 'scenarios/timezone', { timezone: TIMEZONE });
  const tomorrow = DateTime().tz(TIMEZONE).add(1, 'day').format('YYYY-MM-DD');
  const app = await taken.signIn();
  // The phone has found the rider, who goes from there.
  await app.see('Center map on current location');
  await chooseStation(app);
  await app.press('Confirm Location');
  await app.press('Schedule A Ride');
  await app.press('Leave at');
  await app.press('Date');
  await app.answer('Date', tomorrow);
  await app.press('Time');
  await app.answer('Time', null);
  await app.press('Time');
  await app.answer('Time', '10:30');
  await app.press('scheduleEstimateConfirm');
  await app.press(/^Select /);
  await app.press('Schedule Ride');
  await app.see('Your trip is scheduled');
  const rides = await taken.control<Request[]>('GET', 'records/requests');
  expect(rides.at(-1)!.requestedPickupTs).toBe(DateTime.tz(`${tomorrow} 10:30`, TIMEZONE).unix());
});
