import { Time } from '@/domain/time/Time';
import { computeWaitInfo } from './computeWaitInfo';

const now = 1_770_000_000;
jest.spyOn(Time, 'getNowTs').mockReturnValue(now);

test.each([
  { remaining: 601, timeText: expect.stringMatching(/^\d{1,2}:\d{2} [AP]M$/), showTimer: false },
  { remaining: 600, timeText: '10:00', showTimer: true },
  { remaining: 65, timeText: '1:05', showTimer: true },
  { remaining: -30, timeText: '0:00', showTimer: true },
])('$remaining seconds before the cut-off', ({ remaining, ...info }) => {
  expect(computeWaitInfo(now + remaining)).toEqual(info);
});
