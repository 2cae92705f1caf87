/*
 * Checks that the pool respects its limit, keeps the order of the items and stops after a failure.
 */
import { asyncPool } from './asyncPool';
import { delay } from './time/delay';

test.each([1, 2])('runs at most %i at once, in order', async (limit) => {
  const started: number[] = [];
  let running = 0;
  let most = 0;
  await asyncPool(
    [30, 10, 20, 0],
    async (duration) => {
      started.push(duration);
      // Counts this worker in before comparing, so `most` ends as the highest number running
      // together.
      most = Math.max(most, ++running);
      await delay(duration);
      running--;
    },
    limit,
  );
  expect(started).toEqual([30, 10, 20, 0]);
  expect({ most, running }).toEqual({ most: limit, running: 0 });
});

test('nothing is started after a failure', async () => {
  const worker = jest.fn((item: number) =>
    item === 2 ? Promise.reject(new Error('No')) : delay(0),
  );
  await expect(asyncPool([1, 2, 3], worker, 1)).rejects.toThrow('No');
  // Items 1 and 2 were started; 3 never was.
  expect(worker).toHaveBeenCalledTimes(2);
});
